import { memo, type RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import type { CategoryRecord } from '@/records/catalogue';
import type { PlpCell } from '@/rules/product-list/list-helpers';
import { Theme } from '@/ui/tokens/design-tokens';
import type { BrandEntry } from '../../grid-items/BrandCell';
import { CategoryFourItemView } from '../../grid-items/CategoryFourItemView';
import { Product } from '../../tile/Product';
import type { ProductListOrigin, ProductProps, TileProduct } from '../../types';
import { tabOrderOfLine } from './tab-order';

type Cell = PlpCell<TileProduct>;
/** One cell, or two side by side. */
export type Line = Cell[];

export function inLines(cells: Cell[], isRow: boolean): Line[] {
  const width = isRow ? 1 : 2;
  return Array.from({ length: Math.ceil(cells.length / width) }, (_, at) => cells.slice(at * width, (at + 1) * width));
}

/** What stands in a grid besides products, and how its tiles look. */
export interface GridContent extends Pick<ProductProps, 'isAlgolia' | 'isDisableHeartIcon'> {
  /** Brands of the category, among its products. */
  hotBrands?: BrandEntry[];
  /** Categories beside this one, before the products. */
  otherCategory?: CategoryRecord[];
}

export interface GridPresses {
  onOtherCategoryClick?: (category: CategoryRecord) => void;
  /** `index` counts the products from 0. */
  onPressItem?: (product: TileProduct, index: number) => void;
  onAddToCart?: (product: TileProduct, index: number) => void;
  onAddToWishList?: (product: TileProduct, index: number) => void;
}

interface Props extends GridContent {
  isRow: boolean;
  origin: ProductListOrigin;
  /** Read at the press, so that the parent's new callbacks don't render every tile again. */
  presses: RefObject<GridPresses>;
  onFlight: (product: TileProduct, x: number, y: number) => void;
  isBesideColours?: boolean;
}

/** Stays the same when a further page arrives. */
const GridTile = memo(function GridTile(props: Props & { product: TileProduct; index: number }) {
  const { product, index, presses } = props;
  return (
    <Product
      {...props.origin}
      productData={product}
      isAlgolia={props.isAlgolia}
      index={index}
      isRowMode={props.isRow}
      isDisableHeartIcon={props.isDisableHeartIcon}
      isShowSocialProofMessaging
      isBesideColours={props.isBesideColours}
      style={styles.tile}
      onPressItem={() => presses.current.onPressItem?.(product, index)}
      onAddToCart={() => presses.current.onAddToCart?.(product, index)}
      onPressHeart={(wasHeart) => !wasHeart && presses.current.onAddToWishList?.(product, index)}
      onCartClickAnimation={(x, y) => props.onFlight(product, x, y)}
    />
  );
});

function Content({ cell, ...props }: Props & { cell: Cell }) {
  switch (cell.kind) {
    case 'productCell':
      return <GridTile {...props} product={cell.product} index={cell.index} />;
    case 'leadCell':
      return (
        <CategoryFourItemView
          title={I18n.translate('plp_otherCategories')}
          categoryArray={props.otherCategory}
          onCategoryItemClick={(category) => props.presses.current.onOtherCategoryClick?.(category)}
        />
      );
    case 'insertCell':
      return <CategoryFourItemView title={I18n.translate('category_hot_brands')} brandArray={props.hotBrands} />;
    case 'skeletonCell':
      return <Product isRowMode={props.isRow} style={styles.tile} />;
  }
}

const hasColours = (cell?: Cell) =>
  cell?.kind === 'productCell' && Boolean(cell.product?.ovraColorVariantProductData?.length);

/** A grid consists of lines, not of single tiles, so that neighbours have the same height without being measured. */
export function GridLine({ line: [first, second], at, ...rest }: Props & { line: Line; at: number }) {
  const props = { ...rest, isBesideColours: hasColours(first) || hasColours(second) };
  return (
    <View style={styles.line} {...tabOrderOfLine(at)}>
      <View style={styles.cell}>{first && <Content {...props} cell={first} />}</View>
      {!props.isRow && <View style={styles.cell}>{second && <Content {...props} cell={second} />}</View>}
    </View>
  );
}

const { zeplinSize } = Theme;
const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: zeplinSize(8), paddingHorizontal: zeplinSize(12), paddingTop: zeplinSize(8) },
  cell: { flex: 1, minWidth: 0 },
  tile: { flexGrow: 1 },
});

import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import type { PlpCell } from '@/rules/product-list/list-helpers';
import { Theme } from '@/ui/tokens/design-tokens';
import { CategoryFourItemView } from '../grid-items/CategoryFourItemView';
import { Product } from '../tile/Product';
import type { ProductListOrigin, TileProduct } from '../types';
import type { ProductListProps } from './product-list-props';
import { tabOrderOfLine } from './tab-order';

type Cell = PlpCell<TileProduct>;
/** One cell, or two side by side. */
export type Line = Cell[];

export function inLines(cells: Cell[], isRow: boolean): Line[] {
  const width = isRow ? 1 : 2;
  return Array.from({ length: Math.ceil(cells.length / width) }, (_, at) => cells.slice(at * width, (at + 1) * width));
}

interface Props {
  isRow: boolean;
  list: ProductListProps;
  origin: ProductListOrigin;
  onPressItem: (product: TileProduct, index: number) => void;
  onFlight: (product: TileProduct, x: number, y: number) => void;
}

/** Stays the same when a further page arrives. */
const ListTile = memo(function ListTile(props: Props & { product: TileProduct; index: number }) {
  const { product, index, isRow, list, origin, onPressItem, onFlight } = props;
  return (
    <Product
      {...origin}
      productData={product}
      isAlgolia={list.isAlgoliaSearch}
      index={index}
      isRowMode={isRow}
      isDisableHeartIcon={list.isDisableHeartIcon}
      isShowSocialProofMessaging
      style={styles.tile}
      onPressItem={() => onPressItem(product, index)}
      onAddToCart={() => list.onAddToCart?.(product, index)}
      onPressHeart={(wasHeart) => !wasHeart && list.onAddToWishList?.(product, index)}
      onCartClickAnimation={(x, y) => onFlight(product, x, y)}
    />
  );
});

function Content({ cell, ...props }: Props & { cell: Cell }) {
  const { list, isRow } = props;
  switch (cell.kind) {
    case 'productCell':
      return <ListTile {...props} product={cell.product} index={cell.index} />;
    case 'leadCell':
      return (
        <CategoryFourItemView
          title={I18n.translate('plp_otherCategories')}
          categoryArray={list.otherCategory}
          onCategoryItemClick={list.onOtherCategoryClick}
        />
      );
    case 'insertCell':
      return <CategoryFourItemView title={I18n.translate('category_hot_brands')} brandArray={list.hotBrands} />;
    case 'skeletonCell':
      return <Product isRowMode={isRow} style={styles.tile} />;
  }
}

/** The list consists of lines, not of single tiles, so that neighbours have the same height without being measured. */
export function ListLine({ line: [first, second], place, ...props }: Props & { line: Line; place: number }) {
  return (
    <View style={styles.line} {...tabOrderOfLine(place)}>
      <View style={styles.place}>{first && <Content {...props} cell={first} />}</View>
      {!props.isRow && <View style={styles.place}>{second && <Content {...props} cell={second} />}</View>}
    </View>
  );
}

const { zeplinSize } = Theme;
const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: zeplinSize(8), paddingHorizontal: zeplinSize(12), paddingTop: zeplinSize(8) },
  place: { flex: 1, minWidth: 0 },
  tile: { flexGrow: 1 },
});

import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/i18n';
import type { PlpCell } from '@/rules/product-list/list-helpers';
import { Theme } from '@/ui/design-tokens';
import { CategoryFourItemView } from '../grid-items/CategoryFourItemView';
import { Product } from '../tile/Product';
import type { ProductListOrigin, TileProduct } from '../types';
import type { ProductListProps } from './product-list-props';

interface Props {
  cell: PlpCell<TileProduct>;
  /** Its place in the grid. */
  place: number;
  isRow: boolean;
  list: ProductListProps;
  origin: ProductListOrigin;
  onPressItem: (product: TileProduct, index: number) => void;
  onFlight: (product: TileProduct, x: number, y: number) => void;
}

function Content({ cell, isRow, list, origin, onPressItem, onFlight }: Props) {
  switch (cell.kind) {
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
    default: {
      const { product, index } = cell;
      return (
        <Product
          {...origin}
          productData={product}
          isAlgolia={list.isAlgoliaSearch}
          index={index}
          isRowMode={isRow}
          isDisableHeartIcon={list.isDisableHeartIcon}
          style={styles.tile}
          onPressItem={() => onPressItem(product, index)}
          onAddToCart={() => list.onAddToCart?.(product, index)}
          onPressHeart={(wasHeart) => !wasHeart && list.onAddToWishList?.(product, index)}
          onCartClickAnimation={(x, y) => onFlight(product, x, y)}
        />
      );
    }
  }
}

/** One place in the grid, with its share of the space between the tiles. */
export const ListCell = memo(function ListCell(props: Props) {
  const { isRow, place } = props;
  return (
    <View style={[styles.cell, !isRow && (place % 2 === 0 ? styles.left : styles.right)]}>
      <Content {...props} />
    </View>
  );
});

const { zeplinSize } = Theme;
const edge = zeplinSize(12);
const styles = StyleSheet.create({
  cell: { flex: 1, paddingHorizontal: edge, paddingTop: zeplinSize(8) },
  left: { paddingRight: edge / 3 },
  right: { paddingLeft: edge / 3 },
  tile: { flexGrow: 1 },
});

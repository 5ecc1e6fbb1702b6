import { memo, useMemo } from 'react';
import { StyleSheet } from 'react-native';
import type { ProductWsDTO } from '@/records/product';
import { ProductUtils } from '@/rules/product/product-utils';
import { SwipeRow } from '@/ui/gestures/SwipeRow';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { Product } from '../tile/Product';

/** The limit of a product that has none. */
const MOST_UNITS = 99;

interface Props {
  product: ProductWsDTO;
  index: number;
  isFromNotifyMe?: boolean;
  isEditMode: boolean;
  isChecked: boolean;
  deleteLabel: string;
  onToggle: (product: ProductWsDTO) => void;
  onDelete: (product: ProductWsDTO) => void;
}

/** A product with a delete button behind its end. */
export const EditableRow = memo(({ product, deleteLabel, onToggle, onDelete, ...tile }: Props) => {
  const limited = useMemo(() => ({ ...product, maxOrderQuantity: product.maxOrderQuantity || MOST_UNITS }), [product]);
  return (
    <SwipeRow
      disabled={tile.isFromNotifyMe && tile.isEditMode}
      actions={[
        {
          label: deleteLabel,
          'aria-label': `${deleteLabel}, ${ProductUtils.getPDPProductName(product)}`,
          backgroundColor: Palette.error,
          onPress: () => onDelete(product),
        },
      ]}
    >
      <Product
        {...tile}
        productData={limited}
        isRowMode
        isSmallImage
        isDisableHeartIcon
        disableHighLight
        onPressItem={tile.isEditMode ? () => onToggle(product) : undefined}
        style={styles.tile}
      />
    </SwipeRow>
  );
});

export const EditablePlaceholder = () =>
  [1, 2, 3, 4, 5].map((row) => <Product key={row} isRowMode style={styles.tile} />);

const styles = StyleSheet.create({ tile: { paddingHorizontal: Spacing.base, borderRadius: 0 } });

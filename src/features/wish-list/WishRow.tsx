import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { Product } from '@/features/product-lists';
import type { ProductWsDTO } from '@/records/product';
import { SwipeRow } from '@/ui/gestures/SwipeRow';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';

interface Props {
  product: ProductWsDTO;
  index: number;
  isEditMode: boolean;
  isChecked: boolean;
  onToggle: (product: ProductWsDTO) => void;
  onDelete: (product: ProductWsDTO) => void;
}

/** A wished product, with a delete button behind its end. */
export const WishRow = memo(({ product, onToggle, onDelete, ...tile }: Props) => (
  <SwipeRow
    actions={[
      {
        label: I18n.translate('wish_list_label_delete'),
        backgroundColor: Palette.error,
        onPress: () => onDelete(product),
      },
    ]}
  >
    <Product
      {...tile}
      productData={product}
      isRowMode
      isSmallImage
      isDisableHeartIcon
      disableHighLight
      onPressItem={tile.isEditMode ? () => onToggle(product) : undefined}
      style={styles.tile}
    />
  </SwipeRow>
));

export const WishPlaceholder = () => [1, 2, 3, 4, 5].map((row) => <Product key={row} isRowMode style={styles.tile} />);

const styles = StyleSheet.create({ tile: { paddingHorizontal: Spacing.base, borderRadius: 0 } });

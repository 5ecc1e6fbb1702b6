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
  onToggle(): void;
  onDelete(): void;
}

/** A product that the member waits for, with a delete button behind its end. */
export const InterestRow = ({ product, onToggle, onDelete, ...tile }: Props) => (
  <SwipeRow
    disabled={tile.isEditMode}
    actions={[{ label: I18n.translate('notify_me_label_delete'), backgroundColor: Palette.error, onPress: onDelete }]}
  >
    <Product
      {...tile}
      productData={product}
      isRowMode
      isSmallImage
      isDisableHeartIcon
      isFromNotifyMe
      disableHighLight
      onPressItem={tile.isEditMode ? onToggle : undefined}
      style={styles.tile}
    />
  </SwipeRow>
);

export const InterestPlaceholder = () =>
  [1, 2, 3, 4, 5].map((row) => <Product key={row} isRowMode style={styles.tile} />);

const styles = StyleSheet.create({ tile: { paddingHorizontal: Spacing.base, borderRadius: 0 } });

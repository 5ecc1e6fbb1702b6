import { StyleSheet } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { ProductUtils } from '@/rules/product/product-utils';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, TextStyles, Theme } from '@/ui/tokens/design-tokens';
import type { TileProduct } from '../types';

/** The word for a product that can only be ordered in advance; nothing for any other. */
export const preOrderNote = (product: TileProduct | null | undefined): string | false =>
  ProductUtils.getIsPreOrder(product) && I18n.translate('orderHistory_detail_label_preorder');

/** The same as a sign on a product's picture. */
export function PreOrderSign({ product }: { product: TileProduct | null | undefined }) {
  const note = preOrderNote(product);
  if (!note) return null;
  return (
    <CustomText numberOfLines={1} style={styles.sign}>
      {note}
    </CustomText>
  );
}

const { zeplinSize } = Theme;
const styles = StyleSheet.create({
  sign: {
    overflow: 'hidden',
    paddingHorizontal: zeplinSize(6),
    paddingVertical: zeplinSize(2),
    borderRadius: zeplinSize(4),
    fontSize: TextStyles.tag.fontSize,
    color: Colors.black,
    backgroundColor: Colors.sunflowerYellow,
  },
});

import { StyleSheet, View } from 'react-native';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import type { ProductPromotion, ProductWsDTO } from '@/records/product';
import { ProductUtils } from '@/rules/product/product-utils';
import { AppImage } from '@/ui/media/AppImage';
import type { ImageSource } from '@/ui/media/image-source';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Tag } from '@/ui/text/Tag';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';

const Note = ({ icon, text, ground }: { icon: ImageSource; text: string; ground: string }) => (
  <View style={[styles.note, { backgroundColor: ground }]}>
    <AppImage source={icon} resizeMode="contain" style={styles.icon} />
    <CustomText variant="caption" style={styles.text}>
      {text}
    </CustomText>
  </View>
);

/** The price after a promotion that is deducted in the bag. */
export function PromotionPrice({ product }: { product: ProductWsDTO }) {
  const { Price, remark } = ProductUtils.getPromotionPrice(product);
  if (!Price) return null;
  return (
    <View style={styles.promotion}>
      <Tag text={I18n.translate('pdp_label_promotion')} tone="offer" />
      <CustomText variant="bodyStrong" color="price" style={styles.text}>
        {remark ? `${Price} ${remark}` : Price}
      </CustomText>
    </View>
  );
}

export function EStampOffers({ promotions = [] }: { promotions?: ProductPromotion[] }) {
  if (!BuConfigFlags.isEstampEnable()) return null;
  return promotions.map(({ isEstampPromotionFlag, code, description }) =>
    isEstampPromotionFlag && description ? (
      <Note
        key={`${code} ${description}`}
        icon={Images.icon_iconEstamp()}
        text={description}
        ground={Palette.accentTint}
      />
    ) : null,
  );
}

export function PreOrderDate({ product }: { product: ProductWsDTO }) {
  const date = ProductUtils.getIsPreOrder(product) && ProductUtils.getPreOrderDeliveryDate(product);
  if (!date) return null;
  const text = I18n.translate('pdp_label_preOrderItem_shippedFrom', { R1: ProductUtils.preOrderDateText(date) });
  return <Note icon={Images.icon_notice_yellow()} text={text} ground={Palette.warningTint} />;
}

const styles = StyleSheet.create({
  promotion: { flexDirection: 'row', alignItems: 'center', gap: Spacing.smaller },
  note: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.smaller,
    padding: Spacing.smaller,
    borderRadius: Spacing.rounded.tiny,
  },
  icon: { width: 18, height: 18 },
  text: { flex: 1 },
});

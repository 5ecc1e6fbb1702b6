import { StyleSheet, View } from 'react-native';
import { AppConfigHelper } from '@/config/app-config-helper';
import { I18n } from '@/config/language/i18n';
import { useStaffPromotionId } from '@/flows/staff-discount';
import type { OrderRecord } from '@/records/order';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { type Piece, piecesOf } from './highlights';

const Word = ({ text, isHighlighted }: Piece) =>
  isHighlighted ? (
    <View style={styles.badge}>
      <CustomText variant="title">{text}</CustomText>
      <View style={styles.dot}>
        <AppImage source={Images.icon_saved_staff_discount()} style={styles.icon} />
      </View>
    </View>
  ) : (
    <CustomText variant="body" color="textOnDark">
      {text}
    </CustomText>
  );

/** Tells a member of staff what their discount has saved. */
export function StaffSaving({ order }: { order: OrderRecord }) {
  useStaffPromotionId(order);
  const saved = AppConfigHelper.validAppliedStaffDiscountPromo(order)?.amount?.formattedValue;
  if (!saved) return null;
  return (
    <View style={styles.band}>
      {piecesOf(I18n.translate('checkout_thankyou_label_staffSaved', { R1: saved })).map((piece, at) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: words repeat, and never move
        <Word key={at} {...piece} />
      ))}
    </View>
  );
}

const centred = { alignItems: 'center', justifyContent: 'center' } as const;
const styles = StyleSheet.create({
  band: {
    ...centred,
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: Spacing.smallest,
    padding: Spacing.base,
    borderRadius: Spacing.rounded.small,
    backgroundColor: Palette.action,
  },
  badge: {
    ...centred,
    minWidth: 69,
    height: 33,
    marginVertical: Spacing.smallest,
    marginRight: Spacing.smaller,
    paddingHorizontal: Spacing.small,
    borderRadius: Spacing.rounded.small,
    backgroundColor: Palette.highlight,
  },
  dot: {
    ...centred,
    position: 'absolute',
    top: -10,
    right: -10,
    width: 21,
    height: 21,
    borderRadius: 11,
    backgroundColor: Palette.price,
  },
  icon: { width: 14, height: 14 },
});

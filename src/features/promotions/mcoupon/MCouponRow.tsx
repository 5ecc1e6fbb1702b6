import { StyleSheet, View } from 'react-native';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { useServerNow } from '@/config/use-server-now';
import { NavigationService } from '@/navigation/navigation-service';
import type { MCouponRecord } from '@/records/coupon';
import { Button } from '@/ui/buttons/Button';
import { IconButton } from '@/ui/buttons/IconButton';
import { AppImage } from '@/ui/media/AppImage';
import { PageImages } from '@/ui/pictures/page-images';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing, Theme } from '@/ui/tokens/design-tokens';
import { shareAction } from '../share-action';
import { codeDeadline, isRedeemable, redeemTimesLine, validUntilLine } from './mcoupon-rules';

const grounds = new Map([
  ['#11A8A8', PageImages.coupon_bg_green],
  ['#FE2075', PageImages.coupon_bg_pink],
  ['#7D28CD', PageImages.coupon_bg_purple],
]);

/** A store coupon as a ticket; its stub has the share button and opens its code. */
export function MCouponRow({ coupon }: { coupon: MCouponRecord }) {
  const { id, title = '', image, discountPrice, color = '' } = coupon;
  // The last redemption counts as used at once, but its code must stay accessible while it is valid.
  const hasCode = (codeDeadline(coupon) ?? 0) > useServerNow();
  const canOpen = hasCode || isRedeemable(coupon);
  const ground = (canOpen && grounds.get(color)) || PageImages.coupon_bg_grey;
  const toRedeem = coupon.label || I18n.translate('promotion_mcoupon_button_redeem');
  const used = I18n.translate('ecoupon_n_evoucher_label_used');
  const label = hasCode ? I18n.translate('promotion_mcoupon_button_showCode') : canOpen ? toRedeem : used;
  const share = shareAction(BuConfigFlags.getMShareDomain(BuConfigFlags.mShareMCoupon, String(id)));
  return (
    <View testID="mcoupon" style={styles.row}>
      <AppImage source={ground()} resizeMode="stretch" style={[StyleSheet.absoluteFill, styles.ground]} />
      <AppImage source={{ uri: image }} resizeMode="contain" style={styles.picture} />
      <View style={styles.texts}>
        <CustomText variant="bodyStrong" numberOfLines={2}>
          {title}
        </CustomText>
        <CustomText variant="heading">{discountPrice}</CustomText>
        <CustomText variant="caption" color="textSecondary">
          {`${redeemTimesLine(coupon)}\n${validUntilLine(coupon)}`}
        </CustomText>
      </View>
      <View style={styles.stub}>
        <IconButton {...share} label={`${share.label}, ${title}`} />
        <Button
          isSmall
          label={label}
          aria-label={`${label}, ${title}`}
          disabled={!canOpen}
          onPress={() => NavigationService.navigate('promotion_coupoqrcode', { couponId: id })}
          style={styles.button}
        />
      </View>
    </View>
  );
}

const { zeplinSize } = Theme;
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.small, padding: Spacing.small, paddingRight: 0 },
  // Mirrored, so that the ticket's notch is before the stub.
  ground: { transform: [{ scaleX: -1 }] },
  picture: { width: zeplinSize(52), height: zeplinSize(52), borderRadius: Spacing.rounded.tiny },
  texts: { flex: 1 },
  stub: { width: '28%', alignItems: 'center', paddingHorizontal: Spacing.smallest },
  button: { maxWidth: '100%', paddingHorizontal: Spacing.smaller },
});

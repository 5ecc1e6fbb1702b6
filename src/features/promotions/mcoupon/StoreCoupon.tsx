import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { FaEventLog } from '@/analytics/fa-event-log';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import type { MCouponRecord } from '@/records/coupon';
import { cmsImageAddress } from '@/rules/content/landing-image';
import { Button } from '@/ui/buttons/Button';
import { IconButton } from '@/ui/buttons/IconButton';
import { SideScroll } from '@/ui/layout/SideScroll';
import { AppImage } from '@/ui/media/AppImage';
import { PageImages } from '@/ui/pictures/page-images';
import { Loading } from '@/ui/states/Loading';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing, Theme } from '@/ui/tokens/design-tokens';
import { shareAction } from '../share-action';
import { confirmRedeem } from './confirm-redeem';
import { redeemTimesLine, validUntilLine } from './mcoupon-rules';
import type { MCouponStoreState } from './mcoupon-store';

interface Props extends Partial<Pick<MCouponStoreState, 'loading' | 'redeemCouponDetail'>> {
  /** Without it a confirmation sends nothing. */
  redeem?: (params: { mcouponId: number }) => void;
}

const TestData: MCouponRecord[] = Array.from({ length: 5 }, () => ({
  id: 33,
  userRedeemTimes: 0,
  redemptionLimit: 1,
  validUtilDate: '2020-04-28 13:38:57',
  buttonColor: 'purple',
  image: '/medias/categories/masks.svg',
}));

function CouponCard({ coupon, onRedeem }: { coupon: MCouponRecord; onRedeem: () => void }) {
  const isPink = coupon.buttonColor === 'pink';
  const share = shareAction('Coupon share');
  const onShare = () => {
    share.onPress();
    FaEventLog.sendShareCouponEventLog(coupon);
  };
  return (
    <View style={styles.card}>
      <AppImage
        source={isPink ? PageImages.coupon_pink_bg() : PageImages.coupon_purple_bg()}
        resizeMode="stretch"
        style={StyleSheet.absoluteFill}
      />
      <AppImage source={{ uri: cmsImageAddress(coupon.image) }} resizeMode="contain" style={styles.picture} />
      <IconButton {...share} onPress={onShare} style={styles.share} />
      <CustomText variant="bodyStrong">Coupon Name</CustomText>
      <CustomText variant="body">RM64.00</CustomText>
      <CustomText variant="caption" color="textSecondary" style={styles.centred}>
        {`${redeemTimesLine(coupon)}\n${validUntilLine(coupon)}`}
      </CustomText>
      <CustomText variant="title">15% Off</CustomText>
      <Button
        isSmall
        label={I18n.translate('promotion_mcoupon_button_redeem')}
        onPress={() => confirmRedeem(onRedeem)}
        style={{ backgroundColor: isPink ? '#ba0e64' : '#4a0085' }}
      />
    </View>
  );
}

/** A strip of sample store coupons. Its parent sends the redemption; the strip then opens the code. */
export function StoreCoupon({ loading = false, redeem, redeemCouponDetail }: Props) {
  const request = useRef<{ replyBefore: Props['redeemCouponDetail'] }>(undefined);
  useEffect(() => {
    if (loading) {
      request.current ??= { replyBefore: redeemCouponDetail };
      return;
    }
    // A failure keeps the reply of an earlier redemption: that code must not open.
    const isNew = request.current && request.current.replyBefore !== redeemCouponDetail;
    request.current = undefined;
    const couponId = redeemCouponDetail?.data?.mcouponId;
    if (isNew && couponId !== undefined) NavigationService.navigate('promotion_coupoqrcode', { couponId });
  }, [loading, redeemCouponDetail]);

  return (
    <View>
      <SideScroll contentContainerStyle={styles.strip}>
        {TestData.map((coupon, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the samples are alike
          <CouponCard key={index} coupon={coupon} onRedeem={() => redeem?.({ mcouponId: coupon.id })} />
        ))}
      </SideScroll>
      <Loading isLoading={loading} />
    </View>
  );
}

const { zeplinSize } = Theme;
const styles = StyleSheet.create({
  strip: { paddingHorizontal: Spacing.base, gap: Spacing.small },
  card: {
    width: zeplinSize(170),
    minHeight: zeplinSize(285),
    padding: Spacing.base,
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  picture: { width: zeplinSize(130), height: zeplinSize(91) },
  share: { position: 'absolute', top: 0, right: 0 },
  centred: { textAlign: 'center' },
});

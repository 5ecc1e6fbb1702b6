import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import type { GrabCouponVoucher } from '@/records/coupon';
import { cmsImageAddress } from '@/rules/content/landing-image';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { SideScroll } from '@/ui/layout/SideScroll';
import { AppImage } from '@/ui/media/AppImage';
import { SectionHeading } from '@/ui/text/SectionHeading';
import { Spacing, Theme } from '@/ui/tokens/design-tokens';
import { titleOf } from '../card/card-rules';
import { stripStyles } from './strip-styles';

const open = (voucher: GrabCouponVoucher) =>
  NavigationService.navigate('CouponDetailPage', { voucher, code: voucher.code, isGrabbed: voucher.grabbed });

/** The featured coupons, each as its own picture. */
export function FeaturedCoupons({ coupons }: { coupons: GrabCouponVoucher[] }) {
  if (coupons.length === 0) return null;
  return (
    <View style={stripStyles.block}>
      <SectionHeading title={I18n.translate('grabCoupon_label_featured')} style={stripStyles.heading} />
      <SideScroll contentContainerStyle={stripStyles.row}>
        {coupons.map((coupon) => (
          <CustomTouchableOpacity
            key={coupon.code}
            role="link"
            aria-label={titleOf(coupon)}
            onPress={() => open(coupon)}
          >
            <AppImage
              source={{ uri: cmsImageAddress(coupon.featureImage?.url) }}
              resizeMode="contain"
              style={styles.card}
            />
          </CustomTouchableOpacity>
        ))}
      </SideScroll>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { width: Theme.zeplinSize(200), aspectRatio: 2, borderRadius: Spacing.rounded.small },
});

import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import type { GrabCouponVoucher } from '@/records/coupon';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { dotsIn, PageIndicator } from '@/ui/layout/PageIndicator';
import { SideScroll } from '@/ui/layout/SideScroll';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { SectionHeading } from '@/ui/text/SectionHeading';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { Coupon } from '../card/Coupon';
import { stripStyles } from './strip-styles';

const CARD_WIDTH = 258;

/** The first of the coupons for this member. `onClick` opens all of them. */
export function GrabCouponJustForYou({ voucher, onClick }: { voucher: GrabCouponVoucher[]; onClick: () => void }) {
  const [page, setPage] = useState(0);
  if (voucher.length === 0) return null;
  return (
    <View style={stripStyles.block}>
      <SectionHeading title={I18n.translate('grabCoupon_list_label_just_for_you')} style={stripStyles.heading} />
      <SideScroll
        contentContainerStyle={stripStyles.row}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => setPage(Math.round(nativeEvent.contentOffset.x / CARD_WIDTH))}
      >
        {voucher.map((one) => (
          <Coupon key={one.code} voucher={one} mixWidth={CARD_WIDTH} isJustForYou />
        ))}
        <CustomTouchableOpacity onPress={onClick} style={styles.more}>
          <AppImage source={Images.grabCouponJustForYouViewMore()} tintColor={Palette.textOnDark} style={styles.icon} />
          <CustomText variant="captionStrong" color="textOnDark" style={styles.moreText}>
            {I18n.translate('grabCoupon_list_label_view_more')}
          </CustomText>
        </CustomTouchableOpacity>
      </SideScroll>
      <PageIndicator
        {...dotsIn(Palette.text)}
        totalPage={voucher.length}
        currentPage={Math.min(page, voucher.length - 1)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  more: {
    width: 90,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.smallest,
    borderRadius: Spacing.rounded.small,
    backgroundColor: Palette.price,
  },
  icon: { width: 24, height: 24 },
  moreText: { textAlign: 'center' },
});

import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FaEventLog } from '@/analytics/fa-event-log';
import { I18n } from '@/config/language/i18n';
import { grabCoupon } from '@/features/promotions';
import { NavigationService } from '@/navigation/navigation-service';
import type { GrabCouponVoucher } from '@/records/coupon';
import { GrabCouponHelper } from '@/rules/coupons/grab-coupon-helper';
import { Button } from '@/ui/buttons/Button';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import { RisingToast } from '@/ui/overlays/RisingToast';
import { Images } from '@/ui/pictures/images';
import { PageImages } from '@/ui/pictures/page-images';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Theme, Typography } from '@/ui/tokens/design-tokens';
import { Backdrop, CloseButton } from './Backdrop';

const report = (eventLabel: string) => FaEventLog.sendFAEventLog('grab_coupon_landing', { eventLabel });

/** Offers one coupon that members can claim. */
export function GrabCouponPopup({ voucher, onClose }: { voucher?: GrabCouponVoucher; onClose: () => void }) {
  const [isGrabbed, setGrabbed] = useState(false);

  const grab = async () => {
    report('HomepagePopupGrab');
    FaEventLog.sendFAEventLog('grab_coupon', { eventLabel: 'HomepagePopupGrab', coupon: voucher?.voucherCode });
    if (voucher && !isGrabbed && (await grabCoupon(voucher))) setGrabbed(true);
  };
  const openAll = () => {
    report('HomepagePopupGrabMore');
    NavigationService.replace('GrabCouponPage');
  };

  const title = I18n.translate('grabCoupon_register_label_special_for_you');
  return (
    <Backdrop label={title}>
      <View style={styles.card}>
        <AppImage source={PageImages.grabCouponPopupBackground()} resizeMode="cover" style={StyleSheet.absoluteFill} />
        <CustomText role="heading" numberOfLines={3} style={styles.title}>
          {title}
        </CustomText>
        <View style={styles.ticket}>
          <AppImage
            source={PageImages.grabCouponPopupCardImage()}
            resizeMode="stretch"
            style={StyleSheet.absoluteFill}
          />
          <CustomText numberOfLines={2} style={styles.name}>
            {voucher?.name ?? ''}
          </CustomText>
          <CustomText numberOfLines={2} style={styles.description}>
            {voucher?.description ?? ''}
          </CustomText>
        </View>
        <View style={styles.row}>
          <AppImage source={Images.grabCouponPopupAlert()} style={styles.icon} />
          <CustomText style={styles.expiry}>
            {`${I18n.translate('grabCoupon_coupon_label_expiresOn')} ${GrabCouponHelper.getExpiredDate(voucher)}`}
          </CustomText>
        </View>
        <View style={styles.separator} />
        <Button label={I18n.translate('grabNow')} onPress={grab} style={[styles.button, isGrabbed && styles.grabbed]} />
      </View>
      <CustomTouchableOpacity role="link" hitSlop={10} onPress={openAll} style={[styles.row, styles.all]}>
        <CustomText style={styles.allText}>{I18n.translate('grabCoupon_register_label_view_all_coupon')}</CustomText>
        <AppImage source={Images.grabCouponPopupArrowRight()} tintColor={Colors.white} style={styles.icon} />
      </CustomTouchableOpacity>
      <CloseButton picture={Images.grabCouponPopupClose()} onPress={onClose} />
      <RisingToast text={I18n.translate('grabCoupon_label_addedToMyCoupon')} count={isGrabbed ? 1 : 0} />
    </Backdrop>
  );
}

const { zeplinSize } = Theme;
const { font12, font14, font16, font20 } = Typography.zeplin;
const { medium } = Typography.fontFamily;
const styles = StyleSheet.create({
  card: {
    width: zeplinSize(311),
    alignItems: 'center',
    gap: zeplinSize(14),
    padding: zeplinSize(20),
    borderRadius: zeplinSize(16),
    overflow: 'hidden',
  },
  title: { fontSize: font20, lineHeight: zeplinSize(26), fontFamily: medium, textAlign: 'center' },
  ticket: { width: '100%', minHeight: zeplinSize(96), justifyContent: 'center', paddingHorizontal: zeplinSize(28) },
  name: { fontSize: font16, fontFamily: medium, textAlign: 'center' },
  description: { marginTop: zeplinSize(4), fontSize: font12, textAlign: 'center', color: Colors.warmGrey },
  row: { flexDirection: 'row', alignItems: 'center', gap: zeplinSize(6) },
  icon: { width: zeplinSize(16), height: zeplinSize(16) },
  expiry: { fontSize: font12 },
  separator: { width: '100%', borderTopWidth: 1, borderStyle: 'dashed', borderColor: Colors.strongPink },
  button: { width: '100%' },
  grabbed: { backgroundColor: Colors.warmGrey },
  all: { marginVertical: zeplinSize(18) },
  allText: { fontSize: font14, color: Colors.white },
});

import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatDate } from '@/config/language/format-date';
import { I18n } from '@/config/language/i18n';
import { marketFacts } from '@/config/market-facts';
import type { GrabCouponVoucher } from '@/records/coupon';
import { cmsImageAddress } from '@/rules/content/landing-image';
import { CouponEnums } from '@/rules/coupons/coupon-enums';
import { GrabCouponHelper } from '@/rules/coupons/grab-coupon-helper';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { PageImages } from '@/ui/pictures/page-images';
import { CustomText } from '@/ui/text/CustomText';
import { Tag } from '@/ui/text/Tag';
import { Palette, Spacing, Theme } from '@/ui/tokens/design-tokens';
import { withNonBreakingSpaces } from '../../with-non-breaking-spaces';
import { isInLastDays, splitAtMatches, tagOf, titleOf } from './card-rules';

const tags = {
  justForYou: { text: 'grabCoupon_list_label_tag_just_for_you', tone: 'offer' },
  expiring: { text: 'grabCoupon_label_couponExpiring', tone: 'warning' },
  new: { text: 'grabCoupon_label_couponNew', tone: 'highlight' },
  used: { text: 'grabCoupon_label_couponUsed', tone: 'outline' },
  expired: { text: 'grabCoupon_label_couponExpired', tone: 'outline' },
} as const;

const isVoucher = ({ type }: GrabCouponVoucher) => type === CouponEnums.VoucherType.VOUCHER;

const lastDayOf = (voucher: GrabCouponVoucher) =>
  marketFacts().couponsEndOnDate ? formatDate(voucher.endDate, 'DD/MM/YYYY') : GrabCouponHelper.getExpiredDate(voucher);

function CouponPicture({ voucher }: { voucher: GrabCouponVoucher }) {
  const [isBroken, setBroken] = useState(false);
  const uri = cmsImageAddress(voucher.image?.url);
  const plain = isVoucher(voucher) && !isBroken ? Images.voucher_default_icon() : Images.grabCouponCouponDefault();
  return (
    <AppImage
      source={uri && !isBroken ? { uri } : plain}
      resizeMode="contain"
      onError={() => setBroken(true)}
      style={styles.picture}
    />
  );
}

interface Props {
  voucher: GrabCouponVoucher;
  isJustForYou?: boolean;
  isDisabled?: boolean;
  searchText?: string;
}

/** What is printed on a ticket: the picture on its stub and, behind the perforation, its texts. */
export function CouponFace({ voucher, isJustForYou, isDisabled, searchText = '' }: Props) {
  const now = Date.now();
  const tag = tagOf(voucher, now, { isJustForYou, isDisabled });
  const expiryColor = !isDisabled && isInLastDays(voucher, now) ? 'error' : 'textMuted';
  return (
    <View style={[styles.face, isVoucher(voucher) && styles.tall]}>
      <View style={[styles.stub, isDisabled && styles.dimmed]}>
        <CouponPicture voucher={voucher} />
      </View>
      <View style={styles.perforation}>
        <View style={[styles.notch, styles.upperNotch]} />
        <AppImage source={PageImages.grabCouponSeparator()} resizeMode="stretch" style={styles.separator} />
        <View style={[styles.notch, styles.lowerNotch]} />
      </View>
      <View style={styles.texts}>
        {tag && <Tag text={I18n.translate(tags[tag].text)} tone={tags[tag].tone} style={styles.tag} />}
        <CustomText variant="bodyStrong" color={isDisabled ? 'textMuted' : 'text'} numberOfLines={2}>
          {splitAtMatches(titleOf(voucher), searchText).map((piece, at) =>
            at % 2 === 0 ? (
              piece
            ) : (
              // biome-ignore lint/suspicious/noArrayIndexKey: a match is identified by its position
              <CustomText key={at} variant="bodyStrong" style={styles.match}>
                {piece}
              </CustomText>
            ),
          )}
        </CustomText>
        {isVoucher(voucher) && (
          <CustomText variant="title" color={isDisabled ? 'textMuted' : 'price'}>
            {voucher.valueFormatted}
          </CustomText>
        )}
        {!!voucher.endDate && (
          <View style={styles.expiry}>
            <AppImage source={Images.grabCouponCouponAlert()} tintColor={Palette[expiryColor]} style={styles.alert} />
            <CustomText variant="caption" color={expiryColor} style={styles.shrinks}>
              {`${I18n.translate('grabCoupon_coupon_label_expiresOn')} ${withNonBreakingSpaces(lastDayOf(voucher))}`}
            </CustomText>
          </View>
        )}
        {isVoucher(voucher) && (
          <CustomText variant="caption" color="textMuted" style={isDisabled && styles.dimmed}>
            {I18n.translate('grabCoupon_label_tnc')}
          </CustomText>
        )}
      </View>
    </View>
  );
}

const NOTCH = 14;
const pictureSide = Theme.zeplinSize(48);
const styles = StyleSheet.create({
  face: { flexGrow: 1, minHeight: 90, flexDirection: 'row' },
  tall: { minHeight: 110 },
  stub: { justifyContent: 'center', paddingLeft: Spacing.small, paddingRight: Spacing.smallest },
  picture: { width: pictureSide, height: pictureSide, borderRadius: Spacing.rounded.tiny },
  dimmed: { opacity: 0.5 },
  perforation: { width: NOTCH },
  separator: { position: 'absolute', top: Spacing.small, bottom: Spacing.small, left: NOTCH / 2 - 1, width: 2 },
  notch: { position: 'absolute', width: NOTCH, height: NOTCH, borderRadius: NOTCH / 2, backgroundColor: Palette.page },
  upperNotch: { top: -NOTCH / 2 },
  lowerNotch: { bottom: -NOTCH / 2 },
  texts: { flex: 1, justifyContent: 'center', gap: 2, paddingVertical: Spacing.small, paddingHorizontal: 6 },
  tag: { alignSelf: 'flex-start', maxWidth: '100%' },
  match: { backgroundColor: Palette.highlight },
  expiry: { flexDirection: 'row', alignItems: 'center', gap: Spacing.smallest },
  alert: { width: 12, height: 12 },
  shrinks: { flexShrink: 1 },
});

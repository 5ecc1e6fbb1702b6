/*
 * Shows the voucher on a coloured card, with its expiry line and a button for the terms below it.
 * The card's background is the ink colour that ticketLook picks for a coupon or a voucher, which
 * is why its texts use the colour for dark surfaces. Limitations and terms are converted from HTML
 * and joined by a line break; the trim removes that break at the edge when one of the two is
 * blank.
 */
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import type { EdenredVoucher } from '@/records/wallet';
import { Button } from '@/ui/buttons/Button';
import { htmlToText } from '@/ui/html/html-blocks';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';
import { openCouponTerms } from '../vouchers/open-terms';
import { ticketLook } from '../vouchers/ticket-look';
import { expiryLine } from '../vouchers/wording';

/** The coupon or voucher that is about to be given away. */
export const TransferCard = ({ voucher, isCoupon }: { voucher: EdenredVoucher; isCoupon: boolean }) => (
  <View>
    <View style={[styles.card, { backgroundColor: ticketLook(isCoupon).ink }]}>
      <CustomText variant="caption" color="textOnDark">
        {[voucher.limitations, voucher.terms].map(htmlToText).join('\n').trim()}
      </CustomText>
      <CustomText variant="headline" color="textOnDark">
        {voucher.discountValue}
      </CustomText>
    </View>
    <View style={styles.foot}>
      <CustomText variant="caption" color="textSecondary" style={styles.date}>
        {expiryLine(voucher)}
      </CustomText>
      <Button
        isSmall
        kind="plain"
        label={I18n.translate('eWallet_EWalletCR_label_couponTC')}
        onPress={openCouponTerms}
      />
    </View>
  </View>
);

/**
 * The date's flex takes the free width of the row and so pushes the terms button to the far edge.
 */
const styles = StyleSheet.create({
  card: { gap: Spacing.smaller, padding: Spacing.large, borderRadius: Spacing.rounded.small },
  foot: { flexDirection: 'row', alignItems: 'center', gap: Spacing.small, paddingTop: Spacing.smallest },
  date: { flex: 1 },
});

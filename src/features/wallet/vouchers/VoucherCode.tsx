/*
 * Shows a QR code on a card, with its figures below while seconds remain. Both exports fill the
 * same card and differ in where the code and its timer come from.
 */
import { StyleSheet } from 'react-native';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import type { EdenredVoucher, VoucherBarcode } from '@/records/wallet';
import { Card } from '@/ui/layout/Card';
import { CustomText } from '@/ui/text/CustomText';
import { TimedQrCode } from '../pay-code/TimedQrCode';
import { useCodeTimer } from './use-code-timer';
import { useMergedCode } from './use-merged-code';

/** The code is also shown in digits, for a till whose scanner fails. */
const CodeCard = (props: { code?: string; seconds: number; onRefresh(): void }) => (
  <Card>
    <TimedQrCode kind="wallet" {...props} hint={I18n.translate('ewallet_qrcode_page_show_qrcode')} />
    {props.seconds > 0 && (
      <CustomText testID="voucher-code" variant="body" selectable shouldUxcamBlur style={styles.figures}>
        {props.code}
      </CustomText>
    )}
  </Card>
);

/**
 * The code stays the same here; a refresh just restarts the countdown.
 */
export const SingleCode = ({ code }: { code?: string }) => (
  <CodeCard code={code} {...useCodeTimer(BuConfigFlags.getCouponCodeTimer())} />
);

/**
 * The hook supplies code, seconds and refresh. A refresh requests a new code for the vouchers, and
 * first merely seeds the state.
 */
export const MergedCode = ({ vouchers, first }: { vouchers: EdenredVoucher[]; first: VoucherBarcode }) => (
  <CodeCard {...useMergedCode(vouchers, first)} />
);

const styles = StyleSheet.create({ figures: { textAlign: 'center', letterSpacing: 1 } });

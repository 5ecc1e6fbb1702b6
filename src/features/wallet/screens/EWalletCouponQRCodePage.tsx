import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { Dialogs } from '@/alerts/dialogs';
import { I18n } from '@/config/language/i18n';
import type { Routes, ScreenProps } from '@/navigation/routes';
import type { EdenredVoucher } from '@/records/wallet';
import { Screen } from '@/ui/layout/Screen';
import { useLoad } from '@/ui/states/page-load';
import { Spacing } from '@/ui/tokens/design-tokens';
import { COLLAPSED_HEIGHT, EWalletCouponQRCodeBottomSheet } from '../vouchers/EWalletCouponQRCodeBottomSheet';
import { loadCoupons } from '../vouchers/requests';
import { MergedCode, SingleCode } from '../vouchers/VoucherCode';
import { findCoupon } from '../vouchers/voucher-rules';
import { getVoucherInfo } from '../vouchers/wording';

/** A coupon's detail page only has its codes. Undefined when the member no longer has it. */
async function recordsOf(params: Routes['EWalletCouponQRCodePage']): Promise<EdenredVoucher[]> {
  if ('vouchers' in params) return params.vouchers;
  if (!params.fromCouponDetailPage) return [params.coupon];
  const found = findCoupon((await loadCoupons()).vouchers ?? [], params.coupon);
  return found ? [found] : [];
}

/** The code with which a till accepts a coupon, a voucher or several vouchers. */
export default function EWalletCouponQRCodePage({
  route: { params },
  navigation,
}: ScreenProps<'EWalletCouponQRCodePage'>) {
  const load = useLoad(() => recordsOf(params));
  const records = load.data ?? [];
  const isGone = load.data?.length === 0;
  useEffect(() => {
    if (isGone) Dialogs.showLocal('grabcoupon_not_found', { onOneBtnPress: () => navigation.goBack() });
  }, [isGone, navigation]);

  function drawCode() {
    if (!('vouchers' in params)) return <SingleCode code={records[0]?.voucherCode} />;
    if (records.length === 1) return <SingleCode code={params.qrCodeData.code} />;
    return <MergedCode vouchers={records} first={params.qrCodeData} />;
  }

  return (
    <Screen
      title={I18n.translate('ewallet_qrcode_page_title')}
      back="close"
      ground="page"
      isPadded
      load={load}
      isEmpty={isGone}
      contentStyle={styles.page}
      overlay={records.length > 0 && <EWalletCouponQRCodeBottomSheet item={getVoucherInfo(records)} />}
    >
      {drawCode}
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { justifyContent: 'center', paddingBottom: COLLAPSED_HEIGHT + Spacing.base },
});

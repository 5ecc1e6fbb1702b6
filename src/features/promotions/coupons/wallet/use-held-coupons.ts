import { useEffect } from 'react';
import { Toast } from '@/alerts/toast';
import { I18n } from '@/config/language/i18n';
import type { VoucherRecord } from '@/records/coupon';
import { MemberSession } from '@/session/member-session';
import { ask } from '@/store/ask';
import { ECouponVoucherActions } from '@/store/e-coupon-voucher/actions';
import { EWalletActions } from '@/store/e-wallet/actions';
import { useAppSelector } from '@/store/use-app-selector';
import { useOnReturn } from '@/ui/layout/use-on-return';
import { type Load, useLoad } from '@/ui/states/page-load';

/** The shop's own are stored. Returns those of the outside provider, for a member with its wallet. */
async function fetchAll(): Promise<VoucherRecord[]> {
  const [provided] = await Promise.all([
    MemberSession.isOrvelle()
      ? ask((done, failed) => EWalletActions.getListOfBothCouponAndVoucherOfAUser({}, done, failed))
      : undefined,
    ask((done, failed) => ECouponVoucherActions.getUsersUserIdCoupons(done, failed)),
    ask((done, failed) => ECouponVoucherActions.getUsersUserIdOvravouchers(done, failed)),
  ]);
  return provided?.vouchers ?? [];
}

/** All coupons and vouchers of the member. They follow the store: a coupon may arrive just after a sign-in. */
export function useHeldCoupons() {
  const { status, data: provided = [], reload, refresh } = useLoad(fetchAll);
  // A coupon may have been grabbed or used on the page that covered the wallet.
  useOnReturn(refresh);
  const coupons = useAppSelector((state) => state.ecouponvouchers.couponListWsDTO?.vouchers);
  const vouchers = useAppSelector((state) => state.ecouponvouchers.voucherListWsDTO?.vouchers);
  const own = [...(coupons ?? []), ...(vouchers ?? [])];
  const records = [...own, ...provided.filter(({ code }) => !own.some((one) => one.code === code))];
  // The stored ones are shown at once, and stay when the load fails.
  const load: Load = { status: own.length > 0 ? 'ready' : status, reload };
  const isOutdated = status === 'failed' && own.length > 0;
  useEffect(() => {
    if (isOutdated) Toast.show(I18n.translate('shell_loadFailed_label_description'));
  }, [isOutdated]);
  return { records, load, refresh };
}

import { useEffect } from 'react';
import { Toast } from '@/alerts/toast';
import { I18n } from '@/config/language/i18n';
import type { VoucherRecord } from '@/records/coupon';
import { MemberSession } from '@/session/member-session';
import { ask } from '@/store/ask';
import { currentStore } from '@/store/current-store';
import { ECouponVoucherActions } from '@/store/e-coupon-voucher/actions';
import { EWalletActions } from '@/store/e-wallet/actions';
import { useAppSelector } from '@/store/use-app-selector';
import { useOnReturn } from '@/ui/layout/use-on-return';
import { type Load, useLoad } from '@/ui/states/page-load';

/**
 * The service answers only the latest request for vouchers, and the account sends some too. So this one ends as soon as
 * the store has a new list, whoever asked for it.
 */
async function loadVouchers(): Promise<void> {
  const held = () => currentStore.state()?.ecouponvouchers.voucherListWsDTO;
  const before = held();
  let stopListening: (() => void) | undefined;
  const arrival = new Promise<void>((resolve) => {
    stopListening = currentStore.get()?.subscribe(() => held() !== before && resolve());
  });
  const answer = ask((done, failed) => ECouponVoucherActions.getUsersUserIdOvravouchers(done, failed));
  await Promise.race([arrival, answer]).finally(stopListening);
}

/** The shop's own go into the store. Gives those of the outside provider, for a member who has its wallet. */
async function fetchAll(): Promise<VoucherRecord[]> {
  const [provided] = await Promise.all([
    MemberSession.isOrvelle()
      ? ask((done, failed) => EWalletActions.getListOfBothCouponAndVoucherOfAUser({}, done, failed))
      : undefined,
    ask((done, failed) => ECouponVoucherActions.getUsersUserIdCoupons(done, failed)),
    loadVouchers(),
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
  // What the store holds shows at once, and stays when the load fails.
  const load: Load = { status: own.length > 0 ? 'ready' : status, reload };
  const isOutdated = status === 'failed' && own.length > 0;
  useEffect(() => {
    if (isOutdated) Toast.show(I18n.translate('shell_loadFailed_label_description'));
  }, [isOutdated]);
  return { records, load, refresh };
}

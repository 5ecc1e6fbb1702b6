import type { VoucherRecord } from '@/records/coupon';
import type { RootState } from '../root-reducer';

/**
 * All coupons and vouchers of the member: the shop's own, and those of the outside provider, of which the shop's list may
 * hold some already.
 */
export function heldCoupons({ ecouponvouchers, eWallet }: Pick<RootState, 'ecouponvouchers' | 'eWallet'>) {
  const { couponListWsDTO, voucherListWsDTO } = ecouponvouchers;
  const own: VoucherRecord[] = [...(couponListWsDTO?.vouchers ?? []), ...(voucherListWsDTO?.vouchers ?? [])];
  const provided = eWallet.couponsAndVouchersWsDTO?.vouchers ?? [];
  return [...own, ...provided.filter(({ code }) => !own.some((one) => one.code === code))];
}

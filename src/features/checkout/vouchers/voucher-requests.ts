import type { VoucherRecord } from '@/records/coupon';
import { ask } from '@/store/ask';
import { currentStore } from '@/store/current-store';
import { ECouponVoucherActions } from '@/store/e-coupon-voucher/actions';
import { sourceOf } from './voucher-rules';

export function addVoucher(voucherId: string, voucher: VoucherRecord | undefined): Promise<unknown> {
  const source = sourceOf(voucher, currentStore.region());
  return ask((onSuccess, onFail) =>
    ECouponVoucherActions.postOvravouchersVoucherId({ voucherId, ...source, onSuccess, onFail }),
  );
}

export function removeVoucher(voucherId: string, voucher: VoucherRecord | undefined): Promise<unknown> {
  const { type } = sourceOf(voucher, currentStore.region());
  return ask((onSuccess, onFail) =>
    ECouponVoucherActions.deleteOvravouchersVoucherId({ voucherId, type, onSuccess, onFail }),
  );
}

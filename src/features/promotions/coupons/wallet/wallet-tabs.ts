import type { VoucherRecord } from '@/records/coupon';
import { isReady } from '@/rules/coupons/coupon-status';

export const walletTabs = [
  { type: 'unused', title: 'ecoupon_n_evoucher_tab_unused', empty: 'ecoupon_n_evoucher_empty_unused' },
  { type: 'used', title: 'ecoupon_n_evoucher_tab_used', empty: 'ecoupon_n_evoucher_empty_used' },
] as const;

export const tabOf = (record: VoucherRecord) => (!record.status || isReady(record) ? 'unused' : 'used');

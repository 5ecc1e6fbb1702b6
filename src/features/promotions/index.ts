import { lazyComponent } from '@/ui/states/lazy-component';

export { grabCoupon } from './coupons/grab-coupon';

/** The member's unused store coupons. It does not scroll by itself. */
export const UnusedMCoupon = lazyComponent(() =>
  import('./mcoupon/MCouponLists').then((file) => ({ default: file.UnusedMCoupon })),
);

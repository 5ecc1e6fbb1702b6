import { lazyComponent } from '@/ui/states/lazy-component';

export { grabCoupon } from './coupons/grab-coupon';

/** The store coupons that the member has not used up. It does not scroll by itself. */
export const UnusedMCoupon = lazyComponent(() =>
  import('./mcoupon/MCouponLists').then((file) => ({ default: file.UnusedMCoupon })),
);

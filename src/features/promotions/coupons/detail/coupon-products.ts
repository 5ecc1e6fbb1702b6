import type { GrabCouponVoucher } from '@/records/coupon';
import { CouponEnums } from '@/rules/coupons/coupon-enums';
import { isOver } from '@/rules/coupons/coupon-status';

export type CouponProducts = { list: { couponCode: string } | { fullQuery: string } } | { link: string };

/** Category 1 is the whole shop. */
const ALL_PRODUCTS = ':bestSeller:category:1';

/** The list of products for which a coupon can be used. An unknown kind has none, and neither has a used one. */
export function productsOf(coupon: GrabCouponVoucher): CouponProducts | undefined {
  const { discountType, couponPLP } = coupon;
  if (isOver(coupon) || !discountType || !Object.hasOwn(CouponEnums.DiscountType, discountType)) return undefined;
  const couponCode = coupon.code ?? coupon.activationCode ?? '';
  if (discountType !== CouponEnums.DiscountType.FREE_DELIVERY) return { list: { couponCode } };
  if (!couponPLP) return { list: { fullQuery: ALL_PRODUCTS } };
  const joint = couponPLP.includes('?') ? '&' : '?';
  return { link: `${couponPLP}${joint}redeemDigitalCoupon=${encodeURIComponent(couponCode)}` };
}

import type { GrabCouponVoucher } from '@/records/coupon';
import { CouponEnums } from '@/rules/coupons/coupon-enums';

/** The number in a strip or a carousel. */
export const STRIP_LENGTH = 5;

const { FREE_DELIVERY, ORDER_DISCOUNT, BRAND_COUPON, PRODUCT_COUPON } = CouponEnums.DiscountType;

const sectionTitles = [
  [FREE_DELIVERY, 'grabCoupon_label_freeDeliveryCoupon'],
  [ORDER_DISCOUNT, 'grabCoupon_label_orderDiscount'],
  [BRAND_COUPON, 'grabCoupon_label_brandCoupon'],
  [PRODUCT_COUPON, 'grabCoupon_label_productCoupon'],
] as const;

export interface CouponSection {
  /** A text key. */
  title: string;
  coupons: GrabCouponVoucher[];
}

export function searchCoupons(coupons: GrabCouponVoucher[], searchText: string): GrabCouponVoucher[] {
  if (!searchText) return coupons;
  const holdsIt = (text?: string) => text?.toLowerCase().includes(searchText.toLowerCase());
  return coupons.filter(({ name, longDescription }) => holdsIt(name) || holdsIt(longDescription));
}

/** By the target of their discount. An unknown kind belongs to no group. */
export const sectionsOf = (all: GrabCouponVoucher[]): CouponSection[] =>
  sectionTitles
    .map(([type, title]) => ({ title, coupons: all.filter(({ discountType }) => discountType === type) }))
    .filter(({ coupons }) => coupons.length > 0);

const rankOf = ({ feature }: GrabCouponVoucher) => feature ?? 0;

export const featuredOf = (coupons: GrabCouponVoucher[]): GrabCouponVoucher[] =>
  coupons
    .filter((coupon) => coupon.featureImage?.url && Number.isInteger(rankOf(coupon)) && rankOf(coupon) >= 1)
    .sort((a, b) => rankOf(a) - rankOf(b))
    .slice(0, STRIP_LENGTH);

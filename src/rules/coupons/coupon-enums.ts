export const CouponEnums = {
  /** What a coupon's discount applies to. */
  DiscountType: {
    ORDER_DISCOUNT: 'ORDER_DISCOUNT',
    BRAND_COUPON: 'BRAND_COUPON',
    FREE_DELIVERY: 'FREE_DELIVERY',
    PRODUCT_COUPON: 'PRODUCT_COUPON',
  },
  /** Online only, or in the stores as well. */
  UsageType: { E_STORE: 'E_STORE', O_PLUS_O: 'O_PLUS_O' },
  VoucherType: { VOUCHER: 'VOUCHER', COUPON: 'COUPON' },
  /** Whether a coupon on offer can be grabbed. */
  Status: { READY: 'READY', GRABBED: 'GRABBED', UNAVAILABLE: 'UNAVAILABLE' },
  /** Why a member's coupon can no longer be used. A valid one has the status "READY". */
  VoucherStatus: { EXPIRED: 'EXPIRED', REDEEMED: 'REDEEMED', RESERVED: 'RESERVED' },
} as const;

/** The values of `sortBy` and `filterBy` in a request for the coupons on offer. */
export const GrabCouponSortBy = { ALL: 'all', LATEST: 'latest' } as const;
export const GrabCouponFilterBy = { SEGMENT: 'segment' } as const;

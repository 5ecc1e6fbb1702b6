/** A coupon that the member shows in a shop. */
export interface MCouponRecord {
  id: number;
  couponCode?: string;
  type?: string;
  title?: string;
  description?: string;
  tnc?: string;
  image?: string;
  label?: string;
  discountPrice?: string;
  /** `pink`, or anything else for purple. */
  buttonColor?: string;
  color?: string;
  quantity?: number;
  /** "YYYY-MM-DD HH:mm:ss". */
  validUtilDate?: string;
  redemptionLimit?: number;
  userRedeemTimes?: number;
  redeemStartTime?: string | null;
  redeemEndTime?: string | null;
  redeemingStartTimeWithTimeZone?: string | null;
  redeemingEndTimeWithTimeZone?: string | null;
  redeemTimeCounter?: number;
  used?: boolean;
  loginRequired?: boolean;
  sequence?: number;
}

/** A coupon or e-voucher of the commerce backend. */
export interface VoucherRecord {
  code?: string;
  voucherId?: string;
  name?: string;
  description?: string;
  /** READY: still to use; also REDEEMED, EXPIRED, RESERVED. */
  status?: string;
  type?: string;
  value?: number;
  // biome-ignore lint/suspicious/noExplicitAny: the coupon pages read further fields of some kinds
  [field: string]: any;
}

/** The stamps that a member collected in one campaign. */
export interface EStampAccount {
  /** The campaign's code. */
  accountId?: string;
  name?: string;
  balance?: number;
}

/** A coupon that members can take while there are some. */
export interface GrabCouponVoucher {
  voucherCode?: string;
  name?: string;
  description?: string;
  /** ISO 8601. */
  endDate?: string;
}

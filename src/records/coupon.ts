import type { ProductWsDTO } from './product';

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

/** The middleware's answer about such coupons. */
export interface MCouponReply<Data> {
  data?: Data;
}

/** A coupon or e-voucher of the commerce backend. */
export interface VoucherRecord {
  code?: string;
  /** Identifies it in requests. */
  voucherCode?: string;
  activationCode?: string;
  voucherId?: string;
  /** COUPON or VOUCHER. */
  type?: string;
  /** E_WALLET for those of the outside voucher provider. */
  voucherSourceType?: string;
  /** READY: still to use; also REDEEMED, EXPIRED, RESERVED. */
  status?: string;
  name?: string;
  description?: string;
  terms?: string;
  limitations?: string;
  /** ORDER_DISCOUNT, BRAND_COUPON, PRODUCT_COUPON or FREE_DELIVERY. */
  discountType?: string;
  /** E_STORE: online only; O_PLUS_O: in the stores too. */
  usageType?: string;
  /** The benefit in words. */
  discountValue?: string;
  value?: number;
  valueFormatted?: string;
  /** Below the image host. */
  image?: { url?: string };
  /** ISO 8601, as all its times. */
  startDate?: string;
  endDate?: string;
  /** When it was used, and for which order. */
  redeemingStartTimeWithTimeZone?: string;
  order?: { displayCode?: string };
}

export interface VoucherList<Voucher = VoucherRecord> {
  vouchers?: Voucher[];
}

/** A reward that the member got for points, to collect in a store. */
export interface RewardVoucher extends VoucherRecord {
  id?: string;
  rewardPoint?: number;
  offlineUsage?: boolean;
  memberRewardProduct?: ProductWsDTO;
}

/** The stamps that a member collected in one campaign. */
export interface EStampAccount {
  /** The campaign's code. */
  accountId?: string;
  name?: string;
  balance?: number;
}

/** A coupon that members can take while there are some. */
export interface GrabCouponVoucher extends VoucherRecord {
  grabbed?: boolean;
  longDescription?: string;
  couponCreationDate?: string;
  /** Present when it is meant for the member's segment. */
  segmentType?: string;
  /** Its rank among the featured coupons, starting with 1. */
  feature?: number;
  featureImage?: { url?: string };
  /** A link to the products of a free-delivery coupon. */
  couponPLP?: string;
}

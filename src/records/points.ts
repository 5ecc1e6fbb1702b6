import type { PriceRecord } from './product';

/** Points that expire together. */
export interface PointBatch {
  pointsBalance?: number | string;
  /** Begins with YYYY-MM-DD. */
  expirationDate?: string;
  allowRedeemMoney?: PriceRecord;
}

/** The member's progress towards reaching or keeping the elite tier. */
export interface TierProgress {
  tierName?: string;
  tierEndDate?: string;
  /** The end of the period in which spending counts, and what was spent in it. */
  qualPeriodEndDate?: string;
  qualPeriodSpendingAmount?: PriceRecord;
  tierThreshold?: PriceRecord;
  tierThresholdLeft?: PriceRecord;
}

export interface PointBalance {
  loyaltyInformation?: { cardNumber?: string };
  vipProgrammeInformation?: TierProgress;
  pointBalanceInformation?: {
    overallPointsBalance?: number;
    /** The value of all points. */
    overallAllowRedeemMoney?: PriceRecord;
    /** Only batches with points left, the earliest expiry first. */
    entries?: PointBatch[];
  };
}

export interface PointTransaction {
  transactionDate?: string;
  /** Empty for points that a review earned. */
  storeName?: string;
  supplier?: string;
  paymentAmount?: PriceRecord;
  earnPoint?: number;
  redeemPoint?: number;
}

/** The part of a cart that is paid with points. */
export interface PointPayment {
  points?: number;
  pointsMoney?: PriceRecord;
}

import type { PriceRecord } from './product';

/** Points that expire together. */
export interface PointBatch {
  pointsBalance?: number | string;
  /** Begins with YYYY-MM-DD. */
  expirationDate?: string;
  allowRedeemMoney?: PriceRecord;
}

export interface PointBalance {
  pointBalanceInformation?: {
    overallPointsBalance?: number;
    /** What all points are worth. */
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

/** The part of a cart that points pay. */
export interface PointPayment {
  points?: number;
  pointsMoney?: PriceRecord;
}

/** The balance of the accounts that pay for the partner bank's offers or the staff discount. */
export interface CRMAccountBalance {
  entries?: { accountId?: string; calculatedBalance?: number }[];
}

/** The partner bank has sent a one-time code; the token is sent back with it. */
export interface BankOtpToken {
  token?: string;
  /** The masked phone number that received it. */
  target?: string;
  /** Milliseconds until another can be requested. */
  smsTimespan?: number;
}

/** How much of a paid order can be repaid with the points of its card. */
export interface CardPointLimits {
  minimumMoneyToRedeem?: number;
  maximumMoneyToRedeem?: number;
  currencyCode?: string;
}

export interface CardPointRedemption {
  transactionAmount?: number;
  redeemedPoint?: number;
  maskedCardNumber?: string;
}

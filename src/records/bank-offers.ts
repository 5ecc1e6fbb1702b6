/** What is left of the accounts from which the partner bank's offers or the staff discount are paid. */
export interface CRMAccountBalance {
  entries?: { accountId?: string; calculatedBalance?: number }[];
}

/** A one-time code of the partner bank is on its way; the token goes back with it. */
export interface BankOtpToken {
  token?: string;
  /** The masked number that it went to. */
  target?: string;
  /** Milliseconds until another may be asked for. */
  smsTimespan?: number;
}

/** How much of a paid order the points of its card can pay back. */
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

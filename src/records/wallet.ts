import type { VoucherRecord } from './coupon';
import type { PriceRecord } from './product';

/** The prepaid card or an e-gift card. */
export interface WalletCard {
  cardId?: string;
  /** active, disable or cancel, in any case. */
  cardStatus?: string;
  /** The address of an e-gift card's picture. */
  cardFace?: string;
  balance?: PriceRecord;
  /** The most that the prepaid card may hold. */
  balanceLimit?: PriceRecord;
}

/** Without a prepaid card its record is missing or empty. */
export interface WalletCards {
  EPrepayCard?: WalletCard;
  EGiftCards?: WalletCard[];
}

/** An e-gift card that was not claimed yet, with the giver's message. */
export interface ReceivedGiftCard extends WalletCard {
  checkCode?: string;
  message?: string;
  senderName?: string;
}

/** An e-gift that can be bought, with its value in the market's money. */
export interface GiftOnSale {
  couponId: string;
  amount: number;
}

export interface WalletTransaction {
  transactionId?: string;
  cardId?: string;
  transactionType?: 'RECHARGE' | 'ISSUE' | 'PAYMENT' | 'REFUND';
  transactionDate?: string;
  /** Below zero for a payment. */
  amount?: PriceRecord;
  balance?: PriceRecord;
  storeName?: string;
  orderCode?: string;
}

export interface WalletHistory {
  results?: WalletTransaction[];
  pagination?: { currentPage?: number; totalPages?: number; totalResults?: number };
}

/** A coupon or voucher of the outside voucher provider. */
export interface EdenredVoucher extends VoucherRecord {
  /** Vouchers of one promotion are interchangeable, and are counted for a merged code. */
  promotionId?: string;
  currency?: { symbol?: string; isocode?: string };
  /** It may be given to another member. */
  transferOption?: boolean;
  excludeCategory?: string;
  joinStores?: string;
}

export interface EdenredVoucherList {
  vouchers?: EdenredVoucher[];
}

/** One code for several vouchers. */
export interface VoucherBarcode {
  code?: string;
  /** "2025-05-01T18:02:05.500+0800". */
  expireDate?: string;
  mergeAmt?: PriceRecord;
}

export interface VoucherTransfer {
  /** The type of the recipient's `value`. */
  type: 'phoneNo' | 'email' | 'inMemberId';
  value: string;
  /** The `voucherCode` of the transferred voucher. */
  ticketNo: string;
}

/** With the `loginType` "biometricLogin" the device replaces the password. */
export interface PayCodeRequest {
  /** The card's id. */
  id?: string;
  loginType?: string;
  password?: string;
  deviceId?: string;
  deviceToken?: string;
}

/** What the till scans. */
export interface PayCode {
  barCode?: string;
  barCodeExpDate?: string;
}

/** A phone that was linked with biometrics, instead of the transaction password. */
export interface DeviceProof {
  clientId: 'app_ios' | 'app_android';
  clientSecret: string;
  deviceId: string;
  deviceToken: string;
  grantType: 'password';
}

/** Six digits, typed twice. */
export interface NewTransactionPassword {
  newPassword: string;
  passwordConfirm: string;
}

/** The gift cards that pay for a cart, each with its part. */
export interface GiftCardsInCart {
  giftCards?: (WalletCard & { amount?: PriceRecord })[];
}

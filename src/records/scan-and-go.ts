import type { Drawing } from '@/ui/pictures/drawing';

/** The shopper for whom a token is requested. A guest's number and e-mail are empty. */
export interface SagVisitor {
  buCode: string;
  langId: string;
  memberNumber: string;
  memberEmail: string;
  deviceId: string;
}

export interface SagTokenReply {
  token?: string;
  /** Identifies the member to the card gateways. */
  xToken?: string;
  committedOrderQty?: number;
}

export interface SagStoreReply {
  /** "00" when the store was recorded. */
  responseCode?: string;
  storeName?: string;
}

/** The keys of the payment methods. */
export const PAYMENT = {
  VISA_MASTER: 'CreditCardFullScanNGo',
  ALIPAY_HK: 'CreditCardFullDirectAliPayScanNGo',
  ANDROID_PAY: 'ANDROID_PAY_SCAN_N_GO',
  APPLE_PAY: 'APPLE_PAY_SCAN_N_GO',
  ENETS: 'CreditCardFulleNETS2ScanNGo',
  AE: 'CreditCardFullAEScanNGo',
  MPGS: 'MASTERCARD',
} as const;

export interface SagPaymentMethod {
  key: string;
  name?: string;
  icon?: Drawing;
  /** The first one with this is preselected. */
  isDefaultPm?: boolean;
}

export interface SagSavedCard {
  id?: string;
  cardNumber?: string;
  /** A record or a text, by the card's family. */
  cardType?: string | { code?: string };
  maskedCardNumber?: string;
  maskedAccountNumber?: string;
  /** It has expired. */
  dimmed?: boolean;
}

/** The data that a wallet, Alipay or a card gateway needs for the payment. */
export interface SagPaymentConfig {
  params?: { key: string; value: string }[];
}

/** A page's reply to the function that the app called last. */
export interface SagPageMessage extends SagPaymentConfig {
  responseCode?: string;
  message?: string;
  action?: string;
  itemCode?: string;
  itemName?: string;
  itemPrice?: number;
  quantity?: number;
  orderId?: string;
}

/** A way to pay that a cart offers. */
export interface PaymentModeEntry {
  code?: string;
  name?: string;
  /** Parts between {blue} and {/blue} stand out. */
  description?: string;
  logo?: { url?: string };
  /** Shown and not to be chosen. */
  dimmed?: boolean;
  paymentModeGroup?: string[];
  paymentModeDisplayGroup?: string;
}

/** A card saved on the member's account. Its number is masked but for the first six digits, which name the bank. */
export interface SavedPaymentCard {
  id?: string;
  cardNumber?: string;
  cardType?: string;
  defaultPayment?: boolean;
  dimmed?: boolean;
  paymentMode?: { code?: string };
  availableProgramsList?: { programName?: string; isEnrolled?: boolean }[];
}

/** The icon of a payment mode, of a gateway below it, or of a chain of convenience stores. */
export interface PaymentImageEntry {
  key?: string;
  name?: string;
  icon?: string;
  enableBindCard?: boolean;
  subName?: string;
  address?: string;
  promotionDescription?: string;
}

/** A card bound to the brand's one-click payment. */
export interface TolvaryPayCard {
  token?: string;
  cardName?: string;
  cardNumber?: string;
  /** `visa`, or anything else for Mastercard. */
  cardType?: string;
  default?: boolean;
  isDefault?: boolean;
}

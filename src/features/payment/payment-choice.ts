import type { PaymentModeEntry, SavedPaymentCard } from '@/records/payment';

/** The shopper's payment choice. Without a mode nothing is chosen. */
export interface PaymentChoice {
  selectedPaymentMode?: PaymentModeEntry;
  selectedSavedCard?: SavedPaymentCard;
  selectedSubPaymentGateway?: string;
  selectedOneClickPayCardToken?: string;
  selectedOneClickPayCardMaskedCardNumber?: string;
  /** Saves the card that is entered at the provider for later payments. */
  saveToken?: boolean;
  /** Staff pay with the card that is linked to the partner bank's programme. */
  enrolledCard?: boolean;
  /** False when the card does not earn the staff discount. */
  binCodeCheck?: boolean;
}

/** The payment methods that ask the shopper before an order is placed. */
export const ownFlowOf = (mode: PaymentModeEntry | undefined) => ({
  isApplePay: mode?.name === 'Apple Pay',
  isAndroidPay: mode?.name === 'Android Pay',
  isOneClickPay: mode?.paymentModeDisplayGroup === 'CATHAYBANKFULLONECLICK',
});

import { Alipay } from '@/platform/alipay';
import { MomoSdkBridge } from '@/platform/momo-sdk-bridge';
import type { PaymentModeEntry, SavedPaymentCard } from '@/records/payment';
import { ModeCode } from '../pay/mode-codes';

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
  /** Bank offers on the cart that the shopper gives up for this choice. */
  lostOffers?: string[];
}

/** What a backend keeps of a choice: two that agree in it are paid the same way. */
export const wayToPay = (choice: PaymentChoice): string =>
  [
    choice.selectedPaymentMode?.code,
    choice.selectedSavedCard?.id,
    choice.selectedSubPaymentGateway,
    choice.enrolledCard || '',
  ].join();

/** The provider's kit, for the payment modes that start it only once the order is placed. */
const kitOf = (code: string | undefined) => ({ [ModeCode.alipay]: Alipay, [ModeCode.momo]: MomoSdkBridge })[code ?? ''];

/** The payment methods that ask or tell the shopper something before an order is placed. */
export const ownFlowOf = (mode: PaymentModeEntry | undefined) => ({
  isApplePay: mode?.name === 'Apple Pay',
  isAndroidPay: mode?.name === 'Android Pay',
  isOneClickPay: mode?.paymentModeDisplayGroup === 'CATHAYBANKFULLONECLICK',
  isOvo: mode?.code === ModeCode.ovo,
  lacksKit: kitOf(mode?.code)?.isAvailable() === false,
});

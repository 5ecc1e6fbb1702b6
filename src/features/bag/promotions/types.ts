import type { NetworkError } from '@/network/network-error';
import type { CartWsDTO } from '@/records/cart';
import type { SavedPaymentCard } from '@/records/payment';

/** The payment of the cart after the sheet has changed it. */
export type PaymentChange = [
  paymentMode: CartWsDTO['paymentMode'],
  card: SavedPaymentCard | undefined,
  useEnrolledCard: boolean,
];

export interface PromotionSheetProps {
  /** The parent closes the sheet and reloads the cart: applying a code does not. */
  onCloseEnd: (...change: PaymentChange | []) => void;
  /** The parent closes the sheet and opens its list of e-coupons. */
  onClickECouponlist: () => void;
  /** Called when a bank promotion has failed. Without it the sheet shows the error's message. */
  onErrorCallback?: (error: NetworkError) => void;
  /** Reloads the cart: a request has ended after the shopper closed the sheet. */
  reloadMain: () => void;
}

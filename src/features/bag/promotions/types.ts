import type { NetworkError } from '@/network/network-error';
import type { CartWsDTO } from '@/records/cart';
import type { SavedPaymentCard } from '@/records/payment';

/** How the cart is paid after the sheet has changed that. */
export type PaymentChange = [
  paymentMode: CartWsDTO['paymentMode'],
  card: SavedPaymentCard | undefined,
  useEnrolledCard: boolean,
];

export interface PromotionSheetProps {
  /** The host takes the sheet away and reloads the cart: applying a code does not. */
  onCloseEnd: (...change: PaymentChange | []) => void;
  /** The host takes the sheet away and opens its list of e-coupons. */
  onClickECouponlist: () => void;
  /** Tells of a bank promotion that failed. Without it the sheet shows the error's message. */
  onErrorCallback?: (error: NetworkError) => void;
  /** Reloads the cart: a request has ended after the shopper closed the sheet. */
  reloadMain: () => void;
}

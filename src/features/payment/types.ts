import type { NetworkError } from '@/network/network-error';
import type { CartWsDTO } from '@/records/cart';
import type {
  OrderPayload,
  PaymentResultDetails,
  PaymentResultPage,
  PlaceOrderResponse,
} from '@/records/order-payment';
import type { PaymentModeEntry } from '@/records/payment';
import type { PriceRecord } from '@/records/product';

/** The page on which a payment ends, if it is not the checkout's own result page. */
export interface ResultRoute {
  thankYouPageNavigate?: PaymentResultPage;
  /** Given to that page beside the order's number. */
  thankYouPageNavigatePayload?: PaymentResultDetails;
  // For the last page of a sign-up that buys a member card
  email?: string;
  screenName?: string;
}

/** A `NetworkError`, or any other error in the same form. */
export type PaymentFailure = Pick<NetworkError, 'error' | 'getMessage'>;

/** One payment, as the screen with the pay button describes it. */
export interface PaymentFuncParameters extends ResultRoute {
  cartData: CartWsDTO;
  /** The modes that the cart offers; the phone wallets read their card networks from them. */
  paymentModelList: PaymentModeEntry[];
  orderPayload: OrderPayload;
  /** All that the shopper has agreed to by the press. After a lost answer, a press on other terms is another order. */
  terms: string;
  isApplePay?: boolean;
  isAndroidPay?: boolean;
  isOneClickPay?: boolean;
  isOvo?: boolean;
  /** This build cannot pay that way. */
  lacksKit?: boolean;
  isHaveLiveStreamProduct?: boolean;
  /** Pays the member card of a sign-up, and returns to the registration's pages. */
  isPurchaseRegister?: boolean;
  /**
   * Rejects when the cart is no longer what the shopper has agreed to. It is called right before the order is placed:
   * a wallet's sheet may have been open for minutes. It is called again with the amount of an order that is still to be
   * paid, as a sale may have ended in between.
   */
  confirmTerms?(charged?: PriceRecord): Promise<void>;
  /** Tells the shopper that the order or its payment has failed. */
  failCallback?: (error: PaymentFailure) => void | Promise<void>;
}

/**
 * Takes a placed order to its provider. It runs under the overlay and resolves once the shopper has been sent to a page
 * or to another app. Its errors are passed to the payment's `failCallback`.
 */
export type PaymentFlow = (parameters: PaymentFuncParameters, order: PlaceOrderResponse) => void | Promise<void>;

export interface PaymentFlowRow {
  handles(modeCode: string, order: PlaceOrderResponse): boolean;
  start: PaymentFlow;
}

/**
 * A payment that asks the shopper first and then places the order itself. It starts without the overlay, and must end
 * on every path, including a cancelled sheet: until then no other payment starts.
 */
export interface OwnOrderFlow {
  handles(parameters: PaymentFuncParameters): boolean;
  start(parameters: PaymentFuncParameters): void | Promise<void>;
}

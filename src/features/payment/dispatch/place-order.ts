import type { PlaceOrderResponse } from '@/records/order-payment';
import { ask } from '@/store/ask';
import { PaymentActions } from '@/store/payment/actions';
import type { PaymentFuncParameters } from './types';

/** Turns the cart into an order that waits for its payment. */
export const placeOrder = ({ orderPayload }: PaymentFuncParameters): Promise<PlaceOrderResponse> =>
  ask((done, failed) => PaymentActions.placeOrderCheckout(orderPayload, done, failed));

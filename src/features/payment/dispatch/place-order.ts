import type { PlaceOrderResponse } from '@/records/order-payment';
import { ask } from '@/store/ask';
import { PaymentActions } from '@/store/payment/actions';
import { cardOrders } from '../member-card/card-orders';
import { orderNumberOf } from '../providers/order-fields';
import type { PaymentFuncParameters } from './types';

/** Turns the cart into an order that waits for its payment. */
export async function placeOrder(parameters: PaymentFuncParameters): Promise<PlaceOrderResponse> {
  const order = await ask((done, failed) => PaymentActions.placeOrderCheckout(parameters.orderPayload, done, failed));
  if (parameters.isPurchaseRegister) await cardOrders.add(orderNumberOf(order));
  return order;
}

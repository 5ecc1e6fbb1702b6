import { isRefusal } from '@/basics/outcome';
import { serverNow } from '@/config/server-clock';
import { SystemBack } from '@/platform/system-back';
import type { PlaceOrderResponse } from '@/records/order-payment';
import { ask } from '@/store/ask';
import { PaymentActions } from '@/store/payment/actions';
import { countShownOrders, rememberLostOrder, rememberOrder } from '../return/left-order';
import { readResultAddress } from '../return/result-address';
import type { PaymentFuncParameters } from '../types';
import { orderNumberOf } from './order-fields';

const contentsOf = ({ cartData: { code, entries = [], amountToPay } }: PaymentFuncParameters) =>
  JSON.stringify([
    countShownOrders(),
    code,
    amountToPay?.value,
    entries.map(({ product, quantity }) => [product?.code, quantity]),
  ]);

/** False for cash, and when nothing is left to pay: such an order is complete, and its result page shows the amount. */
const isToBePaid = ({ paymentUrl }: PlaceOrderResponse) => Boolean(paymentUrl) && !readResultAddress(paymentUrl);

const staysOpen = () => undefined;

async function sendOrder(parameters: PaymentFuncParameters): Promise<PlaceOrderResponse> {
  const pressedAt = serverNow();
  try {
    const payload = { ...parameters.orderPayload, contents: contentsOf(parameters) };
    const order = await ask<PlaceOrderResponse>((done, failed) =>
      PaymentActions.placeOrderCheckout(payload, done, failed),
    );
    rememberOrder(orderNumberOf(order), parameters);
    return order;
  } catch (error) {
    if (!isRefusal(error)) rememberLostOrder(pressedAt, parameters);
    throw error;
  }
}

/**
 * Turns the cart into an order that waits for its payment. The Back button is blocked in the meantime: the page on
 * which the shopper has ordered must still be there for the payment, or for the reason why there is none.
 */
export async function placeOrder(
  parameters: PaymentFuncParameters,
  setPaymentMode?: () => Promise<unknown>,
): Promise<PlaceOrderResponse> {
  const releaseBack = SystemBack.addLayer(staysOpen);
  try {
    await parameters.confirmTerms?.();
    await setPaymentMode?.();
    const order = await sendOrder(parameters);
    if (order.amountToPay && isToBePaid(order)) await parameters.confirmTerms?.(order.amountToPay);
    return order;
  } finally {
    releaseBack();
  }
}

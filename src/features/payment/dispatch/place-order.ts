import { SystemBack } from '@/platform/system-back';
import type { PlaceOrderResponse } from '@/records/order-payment';
import { ask } from '@/store/ask';
import { PaymentActions } from '@/store/payment/actions';
import type { PaymentFuncParameters } from './types';

const staysOpen = () => undefined;

/**
 * Turns the cart into an order that waits for its payment. The Back button does nothing meanwhile: the payment, or the
 * reason why there is none, must find the page on which the shopper has ordered.
 */
export async function placeOrder({ orderPayload }: PaymentFuncParameters): Promise<PlaceOrderResponse> {
  const releaseBack = SystemBack.addLayer(staysOpen);
  try {
    return await ask((done, failed) => PaymentActions.placeOrderCheckout(orderPayload, done, failed));
  } finally {
    releaseBack();
  }
}

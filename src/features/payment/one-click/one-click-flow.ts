import { UxcamControl } from '@/analytics/uxcam-control';
import { underOverlay } from '@/store/under-overlay';
import { pendingPayment } from '../dispatch/pending-payment';
import { placeOrder } from '../dispatch/place-order';
import type { PaymentFuncParameters } from '../dispatch/types';
import { failureOf } from './failures';
import { kitSession } from './kit-session';
import { askForPaymentProof } from './password';
import { payInKit } from './purchase';

/**
 * Everything that can stop the payment comes first, so that no order is placed that cannot be paid. Resolves with
 * whether it is paid.
 */
async function orderAndCharge(parameters: PaymentFuncParameters): Promise<boolean> {
  const { cardId, bankCode, checkoutType, rechargeAmount, orderData } = parameters.orderPayload;
  if (!cardId) throw failureOf('tolvaryPay_error_noCard');
  await kitSession();
  const proof = await askForPaymentProof();
  if (!proof) return false;
  return payInKit({
    placeOrderData: await underOverlay(() => placeOrder(parameters), { outlivesPage: true }),
    payloadRequest: { cardId, bankCode, ...proof },
    checkoutType,
    rechargeAmount: rechargeAmount?.toString(),
    orderData,
  });
}

export async function payByOneClick(parameters: PaymentFuncParameters): Promise<void> {
  if (!(await orderAndCharge(parameters))) UxcamControl.paymentProcess(false, parameters.cartData.paymentMode);
  pendingPayment.forget();
}

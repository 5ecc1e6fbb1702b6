import type { PaymentReturn } from '@/records/order-payment';
import { dispatch } from '@/store/current-store';
import { LoadingActions } from '@/store/loading/actions';
import { pendingPayment } from '../dispatch/pending-payment';
import { isOrderPaid, notifyBackend } from './ask-backend';
import { type ResultAddress, readResultAddress } from './result-address';
import { includesValueToCheckoutThankyouPage, type Payer, showResult } from './result-rules';

/** Ends the pending payment if the address is a result. */
export function routeResult(url: string | undefined): boolean {
  const isResult = includesValueToCheckoutThankyouPage(url, pendingPayment.get());
  if (isResult) pendingPayment.forget();
  return isResult;
}

/**
 * Sends a wallet's token to the backend, which collects the money, and always ends on a result page. Returns whether
 * the order is paid.
 */
export async function paymentReturn(payment: PaymentReturn, orderNumber: string, payer: Payer): Promise<boolean> {
  dispatch(LoadingActions.isLoading(true));
  const address = await notifyBackend(payment).catch(() => undefined);
  // The money may have been collected though the answer was lost: a "failed" would invite a second payment.
  const result: ResultAddress = readResultAddress(address) ?? {
    kind: (await isOrderPaid(orderNumber)) ? 'paid' : 'failed',
    orderNumber,
  };
  pendingPayment.forget();
  showResult(result, payer);
  dispatch(LoadingActions.isLoading(false));
  return result.kind === 'paid';
}

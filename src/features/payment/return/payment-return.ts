import type { PaymentReturn } from '@/records/order-payment';
import { underOverlay } from '@/store/under-overlay';
import { pendingPayment } from '../order/pending-payment';
import { includesValueToCheckoutThankyouPage, type Payer, showResult } from '../show-result/show-result';
import { findPaymentEnd } from './find-payment-end';

/** Ends the pending payment if the address is a result. */
export function routeResult(url: string | undefined): boolean {
  const isResult = includesValueToCheckoutThankyouPage(url, { route: { params: pendingPayment.get() } });
  if (isResult) pendingPayment.forget();
  return isResult;
}

/**
 * Sends a wallet's token to the backend, which collects the money, and always ends on a result page. Returns whether
 * the order is paid.
 */
export async function paymentReturn(payment: PaymentReturn, orderNumber: string, payer: Payer): Promise<boolean> {
  const result = await underOverlay(() => findPaymentEnd({ ...payment, orderNumber }, [orderNumber]));
  pendingPayment.forget();
  showResult(result ?? { kind: 'unconfirmed', orderNumber }, payer);
  return result?.kind === 'paid';
}

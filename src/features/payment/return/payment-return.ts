import { isRefusal } from '@/basics/outcome';
import type { PaymentReturn } from '@/records/order-payment';
import { underOverlay } from '@/store/under-overlay';
import { pendingPayment } from '../order/pending-payment';
import {
  includesValueToCheckoutThankyouPage,
  type Payer,
  type PaymentEnd,
  showResult,
} from '../show-result/show-result';
import { askIfPaid, notifyBackend } from './ask-if-paid';
import { type ResultAddress, readResultAddress } from './result-address';

/** Ends the pending payment if the address is a result. */
export function routeResult(url: string | undefined): boolean {
  const isResult = includesValueToCheckoutThankyouPage(url, { route: { params: pendingPayment.get() } });
  if (isResult) pendingPayment.forget();
  return isResult;
}

/**
 * The money may have been collected although the answer was lost: a "failed" would invite a second payment. The order is
 * known, unlike after a provider's link (`findPaymentEnd`), so only an address that names a result counts as one.
 */
async function findResult(payment: PaymentReturn, orderNumber: string): Promise<ResultAddress | PaymentEnd> {
  // What the backend has accepted may be marked as paid a moment later.
  let unpaid: 'failed' | 'unconfirmed' = 'unconfirmed';
  try {
    const result = readResultAddress(await notifyBackend(payment));
    if (result) return result;
  } catch (error) {
    if (!isRefusal(error)) return { kind: 'unconfirmed', orderNumber };
    unpaid = 'failed';
  }
  const state = await askIfPaid(orderNumber);
  return { kind: state === 'unpaid' ? unpaid : state, orderNumber };
}

/**
 * Sends a wallet's token to the backend, which collects the money, and always ends on a result page. Returns whether
 * the order is paid.
 */
export async function paymentReturn(payment: PaymentReturn, orderNumber: string, payer: Payer): Promise<boolean> {
  const result = await underOverlay(() => findResult({ ...payment, orderNumber }, orderNumber));
  pendingPayment.forget();
  showResult(result, payer);
  return result.kind === 'paid';
}

import { retryDelays } from '@/basics/retry-delays';
import { pauseBeforeRetry } from '@/platform/pause-before-retry';
import type { FinishedRequest, PaymentReturn } from '@/records/order-payment';
import { change } from '@/store/ask';
import { dispatch } from '@/store/current-store';
import { PaymentActions } from '@/store/payment/actions';

/** A wallet's approval to which the backend has not answered. It is worth money, so it is never stored. */
let openApproval: PaymentReturn | undefined;

/** Sends a provider's return data to the backend. Returns the final address of the backend's redirects. */
export async function notifyBackend(payment: PaymentReturn): Promise<string | undefined> {
  if (payment.orderNumber) openApproval = payment;
  const { kind, ...outcome } = await change((done, onFailure) =>
    PaymentActions.postNotifyFromPayment({ ...payment, onSuccess: (_answer, finished) => done(finished), onFailure }),
  );
  if (openApproval === payment && kind !== 'unconfirmed') openApproval = undefined;
  if ('error' in outcome) throw outcome.error;
  return (outcome.result as FinishedRequest | undefined)?.responseURL;
}

/** "unpaid" may mean "not yet". When the backend does not answer, an unconfirmed order may be paid all the same. */
export type PaymentState = 'paid' | 'unpaid' | 'unconfirmed';

/** A failed request calls neither callback. */
const askOnce = (orderCode: string) =>
  new Promise<PaymentState>((resolve) => {
    const callbacks = { onSuccess: () => resolve('paid'), onFailure: () => resolve('unpaid') };
    const request = PaymentActions.getOrderPaySuccess({ payload: orderCode, ...callbacks });
    dispatch({ ...request, onEnd: () => resolve('unconfirmed') });
  });

async function askUntilAnswered(orderCode: string, waits: number[]): Promise<PaymentState> {
  for (const pause of waits) {
    if (pause > 0) await pauseBeforeRetry(pause);
    const state = await askOnce(orderCode);
    if (state !== 'unconfirmed') return state;
  }
  return 'unconfirmed';
}

/**
 * For a payment whose end the app may have missed. A wallet's approval that may not have arrived is handed over again.
 */
export async function askIfPaid(orderCode: string): Promise<PaymentState> {
  if (openApproval?.orderNumber === orderCode) await notifyBackend(openApproval).catch(() => undefined);
  return askUntilAnswered(orderCode, retryDelays);
}

/** Without patience, for a shopper who has gone on to something else: nothing may be paid, or open, much later. */
export const askIfPaidOnce = (orderCode: string) => askUntilAnswered(orderCode, [0]);

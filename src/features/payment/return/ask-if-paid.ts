import { delay } from '@/basics/delay';
import { retryDelays } from '@/basics/retry-delays';
import type { FinishedRequest, PaymentReturn } from '@/records/order-payment';
import { ask } from '@/store/ask';
import { dispatch } from '@/store/current-store';
import { PaymentActions } from '@/store/payment/actions';

/** Sends a provider's return data to the backend. Returns the final address of the backend's redirects. */
export async function notifyBackend(payment: PaymentReturn): Promise<string | undefined> {
  const request = await ask((done, onFailure) =>
    PaymentActions.postNotifyFromPayment({ ...payment, onSuccess: (_answer, finished) => done(finished), onFailure }),
  );
  return (request as FinishedRequest | undefined)?.responseURL;
}

/** A failed request calls neither callback. */
const askOnce = (orderCode: string) =>
  new Promise<boolean | undefined>((resolve) => {
    const callbacks = { onSuccess: () => resolve(true), onFailure: () => resolve(false) };
    const request = PaymentActions.getOrderPaySuccess({ payload: orderCode, ...callbacks });
    dispatch({ ...request, onEnd: () => resolve(undefined) });
  });

/**
 * For a payment whose end the app may have missed. Resolves with undefined when the backend does not answer: then the
 * order may be paid all the same.
 */
export async function askIfPaid(orderCode: string, waits = retryDelays): Promise<boolean | undefined> {
  for (const pause of waits) {
    if (pause > 0) await delay(pause);
    const isPaid = await askOnce(orderCode);
    if (isPaid !== undefined) return isPaid;
  }
  return undefined;
}

/** Without patience, for a shopper who has gone on to something else: no page may open over that much later. */
export const askIfPaidOnce = (orderCode: string) => askIfPaid(orderCode, [0]);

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

/** A failed request never calls back, so this is the longest time to wait for an answer. */
const longestWait = 5000;

/** For a payment whose end the app may have missed. Resolves with undefined when the backend does not answer. */
export function askIfPaid(orderCode: string): Promise<boolean | undefined> {
  return new Promise((resolve) => {
    const timer = setTimeout(resolve, longestWait, undefined);
    const answer = (isPaid: boolean) => () => {
      clearTimeout(timer);
      resolve(isPaid);
    };
    dispatch(
      PaymentActions.getOrderPaySuccess({ payload: orderCode, onSuccess: answer(true), onFailure: answer(false) }),
    );
  });
}

/** No answer counts as unpaid. */
export const isOrderPaid = async (orderCode: string): Promise<boolean> => (await askIfPaid(orderCode)) === true;

import type { NetworkError } from '@/network/network-error';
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

/** The backend has answered, and does not know the order or payment. */
export function isRefusal(error: unknown): boolean {
  const failure = (error as NetworkError | undefined)?.error as { response?: { status?: number } } | undefined;
  return failure?.response?.status === 400 || failure?.response?.status === 404;
}

/** A failed request never calls back, so this is the longest time to wait for an answer. */
const longestWait = 5000;

/** For a payment whose end the app may have missed. No answer counts as unpaid. */
export function isOrderPaid(orderCode: string): Promise<boolean> {
  return new Promise((resolve) => {
    const timer = setTimeout(resolve, longestWait, false);
    const answer = (isPaid: boolean) => () => {
      clearTimeout(timer);
      resolve(isPaid);
    };
    dispatch(
      PaymentActions.getOrderPaySuccess({ payload: orderCode, onSuccess: answer(true), onFailure: answer(false) }),
    );
  });
}

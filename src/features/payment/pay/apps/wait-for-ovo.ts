import { AppState } from 'react-native';
import { isRefusal } from '@/basics/outcome';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { dispatch } from '@/store/current-store';
import { PaymentActions } from '@/store/payment/actions';
import { notifyBackend } from '../../return/ask-if-paid';
import { readNotifiedAddress } from '../../return/result-address';

/** When to check once for a refusal in the OVO app, long before the limit. */
const earlyCheck = 5000;

interface Listeners {
  onPaid(orderNumber: string): void;
  /** It keeps waiting: the shopper may still pay. */
  onProblem(errorCode: string | number | undefined): void;
}

/**
 * Sends the payment to the shopper's OVO app and waits for their confirmation there. Returns the function that stops
 * waiting.
 */
export function waitForOvo(payId: string, orderCode: string, { onPaid, onProblem }: Listeners): () => void {
  const period = BuConfigFlags.getOvoPollPeriod();
  const limit = BuConfigFlags.getOvoWaitLimit();
  let isOver = false;
  let waited = 0;
  let poll: ReturnType<typeof setInterval> | undefined;

  const appState = AppState.addEventListener('change', (state) => state === 'active' && orderCode && startPolling());
  function stop() {
    isOver = true;
    clearInterval(poll);
    appState.remove();
  }
  function paid(orderNumber: string) {
    if (isOver) return;
    stop();
    onPaid(orderNumber);
  }

  /** Makes the backend ask OVO. */
  async function notify() {
    const linkData = `?payId=${encodeURIComponent(payId)}`;
    const result = readNotifiedAddress(await notifyBackend({ pspCode: 'OVO', linkData }).catch(() => undefined));
    if (result?.kind === 'paid') paid(result.orderNumber);
    else if (result && !isOver) onProblem(result.errorCode);
  }

  function onUnpaid() {
    waited += period;
    if (!isOver && (waited >= limit || waited <= earlyCheck)) notify();
  }

  function startPolling() {
    if (isOver) return;
    const request = { payload: orderCode, onSuccess: () => paid(orderCode), onFailure: onUnpaid };
    poll ??= setInterval(() => dispatch(PaymentActions.getOrderPaySuccess(request)), period);
  }

  dispatch(
    PaymentActions.getOVOPaymentPush({
      payId,
      onSuccess: startPolling,
      onFailure(error) {
        if (isOver) return;
        if (isRefusal(error)) onProblem(error.getErrorCode());
        // It may have reached the shopper's app all the same.
        else startPolling();
        notify();
      },
    }),
  );
  return stop;
}

import { AppState } from 'react-native';
import { appScheme } from '@/navigation/link-prefixes';
import { Alipay } from '@/platform/alipay';
import { bytesToBase64, utf8ToBytes } from '@/platform/crypto';
import { dispatch } from '@/store/current-store';
import { PaymentActions } from '@/store/payment/actions';

const pollPeriod = 2000;
const mostUnpaidAnswers = 15;
/** How long to wait for Alipay's result once the shopper is back in the app. */
const longestSilence = 31_000;

/** The signature covers the pairs in this order. */
export const orderTextOf = (fields: Record<string, string>): string =>
  Object.entries(fields)
    .map(([key, value]) => `${key}="${value}"`)
    .sort()
    .join('&');

interface Listeners {
  /** Runs a script in the gateway's page. */
  injectJs(script: string): void;
  onEnd(result: 'paid' | 'failed' | 'unconfirmed'): void;
}

/** Alipay's own words for "failed" and "cancelled". Any other result may still be paid: 8000 is processed, 6004 unknown. */
const notPaid = ['4000', '6001'];

/**
 * Pays in the Alipay app, and treats it as paid once the backend confirms it. Returns the function that stops waiting.
 */
export function payWithAlipay(fields: Record<string, string>, orderCode: string, listeners: Listeners): () => void {
  let isOver = false;
  let poll: ReturnType<typeof setInterval> | undefined;
  let silence: ReturnType<typeof setTimeout> | undefined;

  const appState = AppState.addEventListener('change', (state) => {
    if (state === 'active') silence ??= setTimeout(() => end('unconfirmed'), longestSilence);
  });
  function stop() {
    isOver = true;
    clearInterval(poll);
    clearTimeout(silence);
    appState.remove();
  }
  function end(result: 'paid' | 'failed' | 'unconfirmed') {
    if (isOver) return;
    stop();
    listeners.onEnd(result);
  }

  function checkPaymentStatus() {
    let unpaidAnswers = 0;
    const onFailure = () => {
      unpaidAnswers += 1;
      if (unpaidAnswers >= mostUnpaidAnswers) end('unconfirmed');
    };
    const request = PaymentActions.getOrderPaySuccess({ payload: orderCode, onSuccess: () => end('paid'), onFailure });
    poll = setInterval(() => dispatch(request), pollPeriod);
  }

  function notifyPage(result: object) {
    const text = bytesToBase64(utf8ToBytes(JSON.stringify(result)));
    try {
      listeners.injectJs(`javascript:if(window.updatePaymentResult)updatePaymentResult('${text}');`);
    } catch {
      // A page that has not loaded yet, or is closed, does not affect the payment.
    }
  }

  Alipay.setReturnScheme(appScheme.replace('://', ''));
  Alipay.pay(orderTextOf(fields))
    .then((result) => {
      if (isOver) return;
      notifyPage(result);
      if (notPaid.includes(result.resultStatus)) end('failed');
      else checkPaymentStatus();
    })
    .catch(() => end('failed'));
  return stop;
}

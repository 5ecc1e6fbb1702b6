import { AppState } from 'react-native';
import { pendingPayment } from '../order/pending-payment';
import { showResult } from '../show-result/show-result';
import type { PaymentFuncParameters } from '../types';
import { askIfPaid } from './ask-if-paid';

/** Shows the pending payment's order if it is paid. Otherwise the shopper stays on the page, and may try again. */
export async function showIfPaid(payment: PaymentFuncParameters, orderNumber: string): Promise<void> {
  // A link that has come meanwhile has ended the payment itself.
  if ((await askIfPaid(orderNumber)) !== 'paid' || pendingPayment.get() !== payment) return;
  pendingPayment.forget();
  showResult({ kind: 'paid', orderNumber }, payment);
}

/** A shopper who has paid in another app and returns without its link must not see the pay button again. */
export function checkOnReturn(payment: PaymentFuncParameters, orderNumber: string): void {
  const appState = AppState.addEventListener('change', (state) => {
    if (pendingPayment.get() !== payment) appState.remove();
    else if (state === 'active') showIfPaid(payment, orderNumber);
  });
}

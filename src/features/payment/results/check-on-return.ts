import { AppState } from 'react-native';
import { pendingPayment } from '../dispatch/pending-payment';
import type { PaymentFuncParameters } from '../dispatch/types';
import { isOrderPaid } from './ask-backend';
import { showResult } from './result-rules';

/** Shows the pending payment's order if it is paid. Otherwise the shopper stays where they are, and may try again. */
export async function showIfPaid(payment: PaymentFuncParameters, orderNumber: string): Promise<void> {
  // A link that has come meanwhile has ended the payment itself.
  if (!(await isOrderPaid(orderNumber)) || pendingPayment.get() !== payment) return;
  pendingPayment.forget();
  showResult({ kind: 'paid', orderNumber }, payment);
}

/** Who has paid in another app and comes back without its link must not find the pay button again. */
export function checkOnReturn(payment: PaymentFuncParameters, orderNumber: string): void {
  const appState = AppState.addEventListener('change', (state) => {
    if (pendingPayment.get() !== payment) appState.remove();
    else if (state === 'active') showIfPaid(payment, orderNumber);
  });
}

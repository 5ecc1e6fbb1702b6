import { Dialogs } from '@/alerts/dialogs';
import { failureOf } from '@/flows/show-failure';
import { pendingPayment } from './order/pending-payment';
import { SignInEnded } from './pay/one-click/ask-for-member';
import type { PaymentFailure, PaymentFuncParameters } from './types';

const hasMessage = (error: unknown): error is PaymentFailure =>
  typeof (error as Partial<PaymentFailure> | undefined)?.getMessage === 'function';

/** Converts a time-out or a provider's own error into a failed request. */
export const asPaymentFailure = (error: unknown): PaymentFailure =>
  hasMessage(error) ? error : failureOf('general_default_error_message', error);

export function showPaymentFailure(error: unknown): void {
  if (!(error instanceof SignInEnded)) Dialogs.showApiError(asPaymentFailure(error).getMessage());
}

/** Ends a payment that cannot continue. Resolves once the shopper has been told. */
export async function failPayment({ failCallback }: PaymentFuncParameters, error: unknown): Promise<void> {
  pendingPayment.forget();
  const failure = asPaymentFailure(error);
  if (failCallback) await failCallback(failure);
  else Dialogs.showApiError(failure.getMessage());
}

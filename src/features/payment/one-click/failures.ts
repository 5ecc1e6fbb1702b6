import { Dialogs } from '@/alerts/dialogs';
import { I18n } from '@/config/language/i18n';
import { asPaymentFailure } from '../dispatch/payment-failure';
import type { PaymentFailure } from '../dispatch/types';

/** A failure with a message of the app's own. */
export const failureOf = (key: string): PaymentFailure => ({
  error: new Error(key),
  getMessage: () => I18n.translate(key),
});

export const showFailure = (error: unknown): void => Dialogs.showApiError(asPaymentFailure(error).getMessage());

/** The backend has refused. After any other failure its state is unknown. */
export const isRefusal = (failure: unknown): boolean =>
  (failure as { error?: { response?: { status?: number } } } | undefined)?.error?.response?.status === 400;

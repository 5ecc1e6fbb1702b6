import { Dialogs } from '@/alerts/dialogs';
import { I18n } from '@/config/language/i18n';
import { asPaymentFailure } from '../dispatch/payment-failure';
import type { PaymentFailure } from '../dispatch/types';

/** A failure that the app words itself. */
export const failureOf = (key: string): PaymentFailure => ({
  error: new Error(key),
  getMessage: () => I18n.translate(key),
});

export const showFailure = (error: unknown): void => Dialogs.showApiError(asPaymentFailure(error).getMessage());

/** The backend has said no. After any other failure nobody knows what it did. */
export const isRefusal = (failure: unknown): boolean =>
  (failure as { error?: { response?: { status?: number } } } | undefined)?.error?.response?.status === 400;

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

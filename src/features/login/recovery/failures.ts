import { Dialogs } from '@/alerts/dialogs';
import { responseOf } from '@/basics/outcome';
import { I18n } from '@/config/language/i18n';
import type { NetworkError } from '@/network/network-error';

/** The loyalty programme requires an upgrade of this account before a new password. */
export function needsUpgrade(failure: unknown): boolean {
  const errors = responseOf(failure)?.data?.errors;
  return Array.isArray(errors) && errors.some((error) => error?.msgCode === 'E2D1045');
}

export const messageOf = (failure: unknown): string | undefined =>
  (failure as Partial<NetworkError> | undefined)?.getMessage?.();

export function showSubmitError(message: string | undefined): void {
  Dialogs.showApiError(message, { title: I18n.translate('leaveMessage_alertMessage_submitError') });
}

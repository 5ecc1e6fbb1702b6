import { Dialogs } from '@/alerts/dialogs';
import { messageOf } from '@/basics/outcome';
import { I18n } from '@/config/language/i18n';
import type { LocalRefusal } from '@/network/network-error';

/**
 * A failure with a message of the app's own. Its `error` tells whether something may have been done all the same; by
 * default nobody knows.
 */
export const failureOf = (key: string, error: unknown = new Error(key)) => ({
  error,
  getMessage: () => I18n.translate(key),
});

/** Explains why something did not happen: in the backend's words, if it gave any. */
export const showFailure = (failure?: unknown): void => Dialogs.showApiError(messageOf(failure));

/** Shows why the app itself refused a request. Returns false for any other failure, whose caller has words of its own. */
export function showLocalRefusal(failure: unknown): boolean {
  if (!(failure as Partial<LocalRefusal> | undefined)?.isOwn) return false;
  showFailure(failure);
  return true;
}

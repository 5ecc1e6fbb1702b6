import { Dialogs } from '@/alerts/dialogs';
import { messageOf } from '@/basics/outcome';
import type { LocalRefusal } from '@/network/network-error';

/** Explains why something did not happen: in the backend's words, if it gave any. */
export const showFailure = (failure?: unknown): void => Dialogs.showApiError(messageOf(failure));

/** Shows why the app itself refused a request. Returns false for any other failure, whose caller has words of its own. */
export function showLocalRefusal(failure: unknown): boolean {
  if (!(failure as Partial<LocalRefusal> | undefined)?.isOwn) return false;
  showFailure(failure);
  return true;
}

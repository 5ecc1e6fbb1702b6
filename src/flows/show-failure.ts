import { Dialogs } from '@/alerts/dialogs';
import type { NetworkError } from '@/network/network-error';

/** Says why something did not happen: in the backend's words, where it gave any. */
export const showFailure = (failure?: unknown): void =>
  Dialogs.showApiError((failure as Partial<NetworkError> | undefined)?.getMessage?.());

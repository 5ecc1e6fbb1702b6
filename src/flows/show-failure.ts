import { Dialogs } from '@/alerts/dialogs';
import type { NetworkError } from '@/network/network-error';

/** Explains why something did not happen: in the backend's words, if it gave any. */
export const showFailure = (failure?: unknown): void =>
  Dialogs.showApiError((failure as Partial<NetworkError> | undefined)?.getMessage?.());

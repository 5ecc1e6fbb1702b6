import { Dialogs } from '@/alerts/dialogs';
import type { NetworkError } from '@/network/network-error';

/** Says why a change did not happen: in the backend's words, where it gave any. */
export const tellFailure = (error?: unknown): void =>
  Dialogs.showApiError((error as Partial<NetworkError> | undefined)?.getMessage?.());

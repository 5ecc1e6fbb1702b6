import { Dialogs } from '@/alerts/dialogs';
import type { NetworkError } from '@/network/network-error';

/** Tells of a failed request in the catalogue's words; one that brings none gets the default text. */
export const showFailure = (failure: unknown): void =>
  Dialogs.showApiError((failure as Partial<NetworkError> | undefined)?.getMessage?.());

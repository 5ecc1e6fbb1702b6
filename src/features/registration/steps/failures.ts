import { Dialogs } from '@/alerts/dialogs';
import type { NetworkError } from '@/network/network-error';

/** A failure is a `NetworkError`, a code of the message catalogue, or an error without a message for the shopper. */
export function messageOf(failure: unknown): string | undefined {
  const message = typeof failure === 'string' ? failure : (failure as Partial<NetworkError>)?.getMessage?.();
  // The loyalty programme's errors begin with the name of one of its classes.
  return message?.includes('LoyaltyInformationModel') ? 'internal_server_error' : message;
}

export const showRegistrationFailure = (failure: unknown): void => Dialogs.showApiError(messageOf(failure));

import { Dialogs } from '@/alerts/dialogs';
import { messageOf } from '@/basics/outcome';

/** A failure is a `NetworkError`, a code of the message catalogue, or an error without a message for the shopper. */
export function registrationMessage(failure: unknown): string | undefined {
  const message = typeof failure === 'string' ? failure : messageOf(failure);
  // The loyalty programme's errors begin with the name of one of its classes.
  return message?.includes('LoyaltyInformationModel') ? 'internal_server_error' : message;
}

export const showRegistrationFailure = (failure: unknown): void => Dialogs.showApiError(registrationMessage(failure));

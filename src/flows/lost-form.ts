import { mayStillArrive } from '@/basics/may-still-arrive';
import { isRefusal } from '@/basics/outcome';
import { failureOf } from './show-failure';

/** The answer to a form was lost: it may have been accepted all the same. */
export interface Loss {
  failure: unknown;
  at: number;
}

/** Undefined when the backend has refused the form. */
export const lossOf = (failure: unknown): Loss | undefined =>
  isRefusal(failure) ? undefined : { failure, at: Date.now() };

/**
 * Whether a form was accepted whose answer was lost, for the press on a corrected one. While nobody knows, it fails, and
 * nothing may be sent: the backend would accept both.
 */
export async function wasAccepted({ failure, at }: Loss, find: () => Promise<boolean>): Promise<boolean> {
  const isFound = await find().catch(() => Promise.reject(failure));
  if (isFound || !mayStillArrive(at)) return isFound;
  throw failureOf('general_message_firstAttemptOpen', failure);
}

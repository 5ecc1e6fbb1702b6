import { NetworkError } from '@/network/network-error';
import type { Run } from './run';

/** Fails a run whose member has signed out since it began, so that its callbacks get nothing of theirs either. */
export function requireStillSignedIn({ isOfFormerMember }: Run): void {
  if (isOfFormerMember) throw new NetworkError({ code: 'SIGNED_OUT' });
}

import type { Call } from './call';
import { Refusal } from './refusal';
import type { Member } from './state/members';

/** Whose data a call is about. A guest has none but the carts whose guid they know. */
export function signedIn({ member }: Call): Member {
  if (!member) throw new Refusal('E401', 'Full authentication is required', 401, { type: 'UnauthorizedError' });
  return member;
}

/** The owner that a path names: "anonymous", or the member whose token came along. */
export const ownerOf = (call: Call): string => (call.path.userId === 'anonymous' ? 'anonymous' : signedIn(call).uid);

import type { Call } from './call';
import { Refusal } from './refusal';
import type { Member } from './state/members';

/** The owner of a call's data. A guest only has carts whose guid they know. */
export function signedIn({ member }: Pick<Call, 'member'>): Member {
  if (!member) throw new Refusal('E401', 'Full authentication is required', 401, { type: 'UnauthorizedError' });
  return member;
}

/** The owner in a path: "anonymous", or the member of the token. */
export const ownerOf = (call: Call): string => (call.path.userId === 'anonymous' ? 'anonymous' : signedIn(call).uid);

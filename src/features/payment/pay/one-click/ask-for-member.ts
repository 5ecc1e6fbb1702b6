import { MemberSession } from '@/session/member-session';
import { ask } from '@/store/ask';
import { signInOf } from '@/store/login/sign-in-time';

/** The present sign-in. Each market has its own. */
export const currentSignIn = () => signInOf(MemberSession.getUser());

/** Nobody is told of this failure: whoever uses the app by now has not asked for the work. */
export class SignInEnded extends Error {}

/**
 * Returns an `ask` for work of several steps on a member's cards. It fails once their sign-in is over: the next request
 * would be the next member's.
 */
export function askForMember(): typeof ask {
  const signIn = currentSignIn();
  const requireSignIn = () => {
    if (currentSignIn() !== signIn) throw new SignInEnded();
  };
  return async (request) => {
    requireSignIn();
    return ask(request).finally(requireSignIn);
  };
}

import { MemberSession } from '@/session/member-session';
import { ask } from '@/store/ask';
import { signInOf } from '@/store/login/sign-in-time';

/** The present sign-in. Each market has its own. */
export const currentSignIn = () => signInOf(MemberSession.getUser());

/** Nobody is told of this failure: whoever uses the app by now has not asked for the work. */
export class SignInEnded extends Error {}

/** Notes who is signed in. The returned function throws once that is over. */
export function noteSignIn(): () => void {
  const signIn = currentSignIn();
  return () => {
    if (currentSignIn() !== signIn) throw new SignInEnded();
  };
}

/**
 * Like `ask`, for work of several steps on a member's cards. It ends with the sign-in: its next request would be the
 * next member's.
 */
export function askForMember(requireSignIn = noteSignIn()): typeof ask {
  return async (request) => {
    requireSignIn();
    return ask(request).finally(requireSignIn);
  };
}

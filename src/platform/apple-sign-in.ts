import { appleKit } from './apple-kit';
import { proofOf, signInDoubles } from './sign-in-doubles';

export interface AppleCredential {
  user: string;
  /** Apple tells it at the first authorisation only. */
  fullName: { givenName: string | null; familyName: string | null } | null;
  authorizationCode: string | null;
}

export interface AppleKit {
  isSupported(): boolean;
  /** A simulator cannot tell the state of a credential. */
  isSimulator(): boolean;
  /** Fails when the sheet is closed. */
  signIn(): Promise<AppleCredential>;
  isAuthorised(user: string): Promise<boolean>;
}

const double = (user: string): AppleKit => ({
  isSupported: () => true,
  isSimulator: () => false,
  async signIn() {
    if (user === 'cancelled') throw new Error('The sheet was closed');
    return { user, fullName: { givenName: 'Nina', familyName: 'Reyes' }, authorizationCode: proofOf(user) };
  },
  isAuthorised: async (asked) => asked === user,
});

/** Sign in with Apple: the phone's own, unless a test has set a double. */
export function appleSignIn(): AppleKit {
  const user = signInDoubles()?.apple;
  return user ? double(user) : appleKit;
}

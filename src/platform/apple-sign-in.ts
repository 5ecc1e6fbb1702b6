import { appleKit } from './apple-kit';
import { proofOf, signInDoubles } from './sign-in-doubles';

export interface AppleCredential {
  user: string;
  /** Apple only sends it at the first authorisation. */
  fullName: { givenName: string | null; familyName: string | null } | null;
  authorizationCode: string | null;
}

export interface AppleKit {
  isSupported(): boolean;
  /** A simulator does not know the state of a credential. */
  isSimulator(): boolean;
  /** Rejects when the sheet is closed. */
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

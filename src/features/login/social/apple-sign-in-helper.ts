import { type AppleCredential, appleSignIn } from '@/platform/apple-sign-in';
import { SecureStore } from '@/platform/secure-store';
import { MemberSession } from '@/session/member-session';

const USER = 'appleSignInUser';
const GIVEN_NAME = 'appleSignInGivenName';
const FAMILY_NAME = 'appleSignInFamilyName';

/** Sign in with Apple. Nothing here rejects: every problem resolves with undefined. */
export const AppleSignInHelper = {
  isDeviceSupportAppleSignIn: (): boolean => appleSignIn().isSupported(),

  async initAppleLogin(): Promise<AppleCredential | undefined> {
    const kit = appleSignIn();
    try {
      const credential = await kit.signIn();
      return kit.isSimulator() || (await kit.isAuthorised(credential.user)) ? credential : undefined;
    } catch {
      return undefined;
    }
  },

  /** Whether Apple still allows the member's linked identity to be used here. */
  async getCredentialState(): Promise<'authorised' | 'withdrawn' | undefined> {
    const logins = MemberSession.getUserProfile()?.socialMediaLogins ?? [];
    const user = logins.findLast(({ type, userId }) => type === 'APPLE' && userId)?.userId;
    try {
      if (user) return (await appleSignIn().isAuthorised(user)) ? 'authorised' : 'withdrawn';
    } catch {
      // Unknown.
    }
    return undefined;
  },

  /**
   * The given and the family name. Apple sends them only once, so they are stored for later sign-ins of the same
   * identity: a device may be shared.
   */
  async namesOf(credential: AppleCredential | undefined): Promise<(string | null)[]> {
    const { user, fullName } = credential ?? {};
    const { givenName, familyName } = fullName ?? {};
    if (!user) return [null, null];
    if (!givenName || !familyName) {
      const isOwn = (await SecureStore.read(USER)) === user;
      return isOwn ? Promise.all([SecureStore.read(GIVEN_NAME), SecureStore.read(FAMILY_NAME)]) : [null, null];
    }
    await Promise.all([
      SecureStore.write(USER, user),
      SecureStore.write(GIVEN_NAME, givenName),
      SecureStore.write(FAMILY_NAME, familyName),
    ]);
    return [givenName, familyName];
  },
};

import { proofOf, signInDoubles } from './sign-in-doubles';
import { vendorRecord } from './vendor-record';

let current: { accessToken: string; userID: string } | null = null;

/** Facebook's login. Its kit is not part of this build: test builds have a double, all others have none. */
export const FacebookLogin = {
  isAvailable: (): boolean => signInDoubles() !== undefined,

  async logInWithPermissions(permissions: string[]): Promise<{ isCancelled: boolean }> {
    const doubles = signInDoubles();
    if (!doubles) throw new Error('Facebook login is not available');
    vendorRecord.add('facebookLogin', 'logIn', permissions);
    const { facebook: userID = 'facebook-mei' } = doubles;
    current = userID === 'cancelled' ? null : { accessToken: proofOf(userID), userID };
    return { isCancelled: !current };
  },

  getCurrentAccessToken: async () => current,

  logOut(): void {
    vendorRecord.add('facebookLogin', 'logOut');
    current = null;
  },
};

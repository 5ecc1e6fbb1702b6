import { Platform } from 'react-native';
import { FacebookLogin } from '@/platform/facebook-login';

export interface FacebookIdentity {
  accessToken: string;
  fbUserId: string;
}

export const FacebookLoginHelper = {
  /** Never rejects: both texts are empty when the shopper has cancelled, and undefined after an error. */
  async LoginFBAccount(): Promise<Partial<FacebookIdentity>> {
    try {
      const permissions = ['public_profile', 'email', ...(Platform.OS === 'ios' ? [] : [''])];
      const { isCancelled } = await FacebookLogin.logInWithPermissions(permissions);
      const current = isCancelled ? null : await FacebookLogin.getCurrentAccessToken();
      if (!current?.accessToken) return { accessToken: '', fbUserId: '' };
      return { accessToken: current.accessToken, fbUserId: current.userID };
    } catch {
      return {};
    }
  },
};

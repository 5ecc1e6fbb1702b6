import * as Apple from 'expo-apple-authentication';
import { isDevice } from 'expo-device';
import { Platform } from 'react-native';
import type { AppleKit } from './apple-sign-in';
import { osVersion } from './device';

const { EMAIL, FULL_NAME } = Apple.AppleAuthenticationScope;

export const appleKit: AppleKit = {
  isSupported: () => Platform.OS === 'ios' && Number.parseInt(osVersion(), 10) >= 13,
  isSimulator: () => !isDevice,
  signIn: () => Apple.signInAsync({ requestedScopes: [EMAIL, FULL_NAME] }),
  isAuthorised: async (user) =>
    (await Apple.getCredentialStateAsync(user)) === Apple.AppleAuthenticationCredentialState.AUTHORIZED,
};

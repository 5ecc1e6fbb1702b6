import { createActions } from '../create-actions';

export const { ActionTypes, Actions: BiometricActions } = createActions({
  postLinkBiometric: ['deviceId', 'baseSiteId', 'onPostLinkBiometricSuccess', 'onPostLinkBiometricFailed'],
  postUnlinkBiometric: ['deviceId', 'baseSiteId', 'onPostUnlinkBiometricSuccess', 'onPostUnlinkBiometricFailed'],
  postSignInBiometric: [
    'deviceId',
    'deviceToken',
    'baseSiteId',
    'onPostSignInBiometricSuccess',
    'onPostSignInBiometricFailed',
  ],
  setDeviceToken: ['deviceToken', 'baseSiteId'],
  setSupportBiometric: ['supportBiometric'],
  setShouldUseBiometric: ['shouldUseBiometric', 'baseSiteId'],
});

import type { TokenRecord } from '@/records/member';
import { createActions } from '../create-actions';
import type { Answered, FailedRaw, Replied } from '../request-types';

type Requests = {
  postLinkBiometric: [
    deviceId: string,
    baseSiteId: string,
    onSuccess: (deviceToken: string) => void,
    onFailed?: FailedRaw,
  ];
  postUnlinkBiometric: [deviceId: string, baseSiteId: string, onSuccess: Replied, onFailed?: FailedRaw];
  /** `deviceToken` holds the tokens of all markets. */
  postSignInBiometric: [
    deviceId: string,
    deviceToken: Record<string, string | null>,
    baseSiteId: string,
    onSuccess?: Answered<TokenRecord>,
    onFailed?: FailedRaw,
  ];
};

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
  setDeviceToken: ['deviceToken', 'baseSiteId', 'linkOwner'],
  setSupportBiometric: ['supportBiometric'],
  setShouldUseBiometric: ['shouldUseBiometric', 'baseSiteId'],
}).typed<Requests>();

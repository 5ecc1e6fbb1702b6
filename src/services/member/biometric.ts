import { BiometricApis } from '@/network/endpoints/feature-records';
import { oauthClient } from '@/session/oauth';
import { BiometricActions } from '@/store/biometric/actions';
import { LoginActions } from '@/store/login/actions';
import { defineCall, defineCalls } from '../engine/define-calls';
import type { Run } from '../engine/run';
import { callback, dispatch } from '../engine/steps';
import { requestTokens, signOutEarlier } from './login/tokens';

type Device = Run<{ baseSiteId: string; deviceId: string }>;

const path = ({ request: { baseSiteId, deviceId } }: Device) => ({ baseSiteId, deviceId });

const unlink = defineCall({ record: BiometricApis.postUnlinkBiometric, path });

export const BiometricSaga = defineCalls(BiometricActions, {
  postLinkBiometric: {
    mode: 'latest',
    // A new link replaces the old one. It does not matter when there was none.
    before: [({ request }) => unlink(request)],
    record: BiometricApis.postLinkBiometric,
    path,
    check: ({ data }) => Boolean(data?.deviceToken),
    success: [
      // Without a stored token the link would be of no use to anybody.
      ({ request, response }) => {
        if (!request.onPostLinkBiometricSuccess) throw response;
      },
      callback('onPostLinkBiometricSuccess', ({ body }) => body.deviceToken),
    ],
    failure: [callback('onPostLinkBiometricFailed', 'rawError')],
    afterLoss: { sendAgain: 'A new link replaces the old one.' },
  },
  postUnlinkBiometric: {
    mode: 'latest',
    record: BiometricApis.postUnlinkBiometric,
    path,
    check: ({ status }) => status === 200,
    success: [
      ({ request, response }) => {
        if (!request.onPostUnlinkBiometricSuccess) throw response;
      },
      callback('onPostUnlinkBiometricSuccess', 'response'),
    ],
    failure: [callback('onPostUnlinkBiometricFailed', 'rawError')],
    afterLoss: { sendAgain: 'No link is left to remove.' },
  },
  postSignInBiometric: {
    mode: 'latest',
    steps: (run) => {
      const { deviceId, deviceToken, baseSiteId } = run.request;
      const { client_id: clientId, client_secret: clientSecret } = oauthClient();
      return requestTokens(run, {
        record: BiometricApis.postSignInWithBiometric,
        path,
        data: { deviceId, deviceToken: deviceToken[baseSiteId], grantType: 'password', clientSecret, clientId },
      });
    },
    answersAs: BiometricApis.postSignInWithBiometric,
    success: [
      signOutEarlier,
      dispatch(LoginActions.postGetTokenByUsernameAndPasswordSuccess, ({ body, request: { baseSiteId } }) => ({
        ...body,
        baseSiteId,
      })),
      callback('onPostSignInBiometricSuccess', 'body'),
    ],
    failure: [callback('onPostSignInBiometricFailed', 'rawError')],
    isRead: true,
  },
});

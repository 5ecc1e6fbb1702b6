import { BiometricApis } from '@/network/endpoints/feature-records';
import { BiometricActions } from '@/store/biometric/actions';
import { defineCall, defineCalls } from '../engine/define-calls';
import type { Run } from '../engine/run';
import { callback } from '../engine/steps';

const path = ({ request: { baseSiteId, deviceId } }: Run) => ({ baseSiteId, deviceId });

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
      // A token that nobody takes is a link that nobody can use.
      ({ request, response }) => {
        if (!request.onPostLinkBiometricSuccess) throw response;
      },
      callback('onPostLinkBiometricSuccess', ({ body }) => body.deviceToken),
    ],
    failure: [callback('onPostLinkBiometricFailed', 'rawError')],
  },
});

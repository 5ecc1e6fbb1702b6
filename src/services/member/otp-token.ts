import { ApiEndpoints } from '@/network/api-endpoints';
import { OtpTokenActions } from '@/store/otp-token/actions';
import { defineCalls } from '../engine/define-calls';
import { isRealAnswer } from '../engine/real-answer';
import { callback, dispatch } from '../engine/steps';

export const OtpTokenSaga = defineCalls(OtpTokenActions, {
  requestOtpToken: {
    mode: 'latest',
    record: ({ request }) =>
      request.formID ? ApiEndpoints.requestRegisterOtpPassphrase : ApiEndpoints.requestOtpPassphrase,
    path: ({ request }) => ({ formId: request.formID }),
    data: ({ request: { action, requestType, target, countryCode } }) => ({
      action,
      type: requestType,
      target,
      ...(requestType !== 'EMAIL' && { countryCode }),
    }),
    check: isRealAnswer,
    success: [dispatch(OtpTokenActions.requestOtpTokenSuccess, 'copy'), callback('getOTPSuccess', 'response')],
    failure: [
      callback('getOTPError', 'networkError'),
      dispatch(OtpTokenActions.requestOtpTokenFailure, 'wrappedError'),
    ],
    afterLoss: { ignore: 'Another press sends another code.' },
  },
});

import { createActions, triplet } from '../create-actions';

export const { ActionTypes, Actions: OtpTokenActions } = createActions({
  ...triplet('requestOtpToken', [
    'action',
    'requestType',
    'target',
    'getOTPSuccess',
    'getOTPError',
    'countryCode',
    'formID',
  ]),
});

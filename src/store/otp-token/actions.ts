import type { OtpTokenInfo } from '@/records/form';
import { createActions, triplet } from '../create-actions';
import type { Failed, Replied } from '../request-types';

type Requests = {
  /** `action` is what the code is for; `requestType` is "SMS" or "EMAIL", or what the form names. */
  requestOtpToken: [
    action: string,
    requestType: string,
    target: string,
    getOTPSuccess?: Replied<OtpTokenInfo>,
    getOTPError?: Failed,
    countryCode?: string,
    formID?: string,
  ];
};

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
}).typed<Requests>();

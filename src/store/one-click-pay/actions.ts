import { createActions, triplet } from '../create-actions';
import type { OneClickPayRequests } from './requests';

const request = ['payload', 'onSuccess', 'onFailure'] as const;

export const { ActionTypes, Actions: OneClickPayActions } = createActions({
  ...triplet('postOneClickPayInit', request),
  ...triplet('postOneClickPayBindCard', request, ['payload']),
  ...triplet('getOneClickPayCards', request),
  ...triplet('postOneClickPayVerifyOTP', request),
  ...triplet('postOneClickPayResendOTP', request),
  ...triplet('postOneClickPaySetDefaultCard', ['cardId', 'onSuccess', 'onFailure']),
  ...triplet('postOneClickPayRemoveCard', request),
  ...triplet('postOneClickPaySetTransactionPassword', request),
  ...triplet('postOneClickPayForgetTransactionPassword', request),
  ...triplet('postOneClickPaySyncData', request),
  ...triplet('getOneClickPayIsTransactionPasswordSet', request),
  ...triplet('postOneClickPayValidateTransactionPassword', request),
  ...triplet('postOneClickPayUpdateCard', request),
  ...triplet('postOneClickPayChargeApp', request),
  ...triplet('postOneClickPayChargeAppStatus', request),
  ...triplet('postOneClickPayVerifyOtherBankCard', request),
  ...triplet('postOneClickBindCardAfterPayment', request),
}).typed<OneClickPayRequests>();

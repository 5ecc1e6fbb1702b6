import type { OneClickCharge, OneClickReply, TolvaryPayCard } from '@/records/payment';
import { createActions, triplet } from '../create-actions';
import type { Answered, Failed, NoPayload } from '../request-types';

type Request<Payload, Result = OneClickReply> = [payload: Payload, onSuccess?: Answered<Result>, onFailure?: Failed];

interface FromKit {
  payload: string;
}

export type OneClickPayRequests = {
  postOneClickPayInit: Request<string>;
  postOneClickPayBindCard: Request<FromKit>;
  postOneClickPayVerifyOTP: Request<FromKit>;
  postOneClickPayResendOTP: Request<FromKit>;
  postOneClickBindCardAfterPayment: Request<{ orderCode: string; paymentMethod?: string }, { message?: string }>;

  getOneClickPayCards: [payload?: NoPayload, onSuccess?: Answered<{ cards: TolvaryPayCard[] }>, onFailure?: Failed];
  postOneClickPaySyncData: Request<FromKit>;
  postOneClickPayUpdateCard: Request<{ token: string; cardNumber: string; cardName?: string }>;
  postOneClickPaySetDefaultCard: [cardId: string, onSuccess: Answered<OneClickReply>, onFailure?: Failed];
  postOneClickPayRemoveCard: Request<FromKit & { cardId: string }>;

  getOneClickPayIsTransactionPasswordSet: Request<NoPayload, { isSet?: boolean }>;
  postOneClickPaySetTransactionPassword: [payload: { password?: string; newPassword: string }];
  postOneClickPayForgetTransactionPassword: [payload: { email: string }];
  postOneClickPayValidateTransactionPassword: [payload?: NoPayload];
  postOneClickPayVerifyOtherBankCard: [payload?: NoPayload];

  /**
   * `merchantTradeNo` is the placed order's "payID". `orderCode` is not sent: it is for the search after a lost answer.
   */
  postOneClickPayChargeApp: Request<
    FromKit & { merchantTradeNo: string; orderCode: string; cardId?: string },
    OneClickCharge
  >;
  postOneClickPayChargeAppStatus: Request<FromKit & { merchantTradeNo: string; orderCode: string }, OneClickCharge>;
};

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

import { ApiEndpoints } from '@/network/api-endpoints';
import { OneClickPayActions } from '@/store/one-click-pay/actions';
import { type CallRequest, type CallRow, defineCalls } from '../engine/define-calls';
import type { Run } from '../engine/run';
import { callback, dispatch } from '../engine/steps';
import { requireStillSignedIn } from '../engine/still-signed-in';

type RequestName = Exclude<keyof typeof OneClickPayActions, `${string}${'Success' | 'Failure'}`>;

/** A call whose outcome only goes to the store. */
const silent = (name: RequestName, request: CallRequest): CallRow => ({
  mode: 'latest',
  ...request,
  success: [dispatch(OneClickPayActions[`${name}Success`], 'body')],
  failure: [dispatch(OneClickPayActions[`${name}Failure`], 'wrappedError')],
});

/** A call whose outcome goes to the store first, and then to the caller. */
function reported(name: RequestName, request: CallRequest): CallRow {
  const { success = [], failure = [], ...row } = silent(name, request);
  return {
    ...row,
    success: [...success, callback('onSuccess', 'body')],
    failure: [...failure, callback('onFailure', 'networkError')],
  };
}

/** A call that passes the request's payload to the backend unchanged. */
const relayed = (name: RequestName, record: CallRequest['record']) =>
  reported(name, { record, data: ({ payload }) => payload });

const cardList = ({ body }: Run) => ({ cards: body });

/** The brand's one-click card pay of Taiwan: the wallet kit and the backend communicate through these calls. */
export const OneClickPaySaga = defineCalls(OneClickPayActions, {
  postOneClickPayInit: reported('postOneClickPayInit', {
    record: ApiEndpoints.postCathayBankOneClickPayInit,
    data: ({ payload }) => ({ payload }),
  }),
  postOneClickPayBindCard: relayed('postOneClickPayBindCard', ApiEndpoints.postCathayBankOneClickPayBindCard),
  postOneClickPayVerifyOTP: relayed('postOneClickPayVerifyOTP', ApiEndpoints.postCathayBankOneClickPayVerifyOtp),
  postOneClickPayResendOTP: relayed('postOneClickPayResendOTP', ApiEndpoints.postCathayBankOneClickPayResendOtp),
  postOneClickBindCardAfterPayment: reported('postOneClickBindCardAfterPayment', {
    record: ApiEndpoints.postCathayBankOneClickBindCardAfterPayment,
    path: ({ payload }) => ({ paymentMethod: payload.paymentMethod ?? '' }),
    data: ({ payload }) => ({ orderCode: payload.orderCode }),
  }),

  getOneClickPayCards: {
    mode: 'latest',
    record: ApiEndpoints.getCathayBankOneClickPayGetCards,
    lists: [''],
    success: [
      requireStillSignedIn,
      dispatch(OneClickPayActions.getOneClickPayCardsSuccess, cardList),
      callback('onSuccess', cardList),
    ],
    failure: [
      dispatch(OneClickPayActions.getOneClickPayCardsFailure, 'wrappedError'),
      callback('onFailure', 'networkError'),
    ],
  },
  postOneClickPaySyncData: relayed('postOneClickPaySyncData', ApiEndpoints.postCathayBankOneClickPaySyncData),
  postOneClickPayUpdateCard: {
    ...relayed('postOneClickPayUpdateCard', ApiEndpoints.postCathayBankOneClickPayUpdateCard),
    // After a synchronisation all missing cards are sent at once.
    mode: 'inOrder',
  },
  postOneClickPaySetDefaultCard: reported('postOneClickPaySetDefaultCard', {
    record: ApiEndpoints.postCathayBankOneClickPaySetDefaultCard,
    data: ({ request }) => ({ cardId: request.cardId }),
  }),
  postOneClickPayRemoveCard: relayed('postOneClickPayRemoveCard', ApiEndpoints.postCathayBankOneClickPayRemoveCard),

  postOneClickPayChargeApp: relayed('postOneClickPayChargeApp', ApiEndpoints.postCathayBankOneClickPayChargeApp),
  postOneClickPayChargeAppStatus: relayed(
    'postOneClickPayChargeAppStatus',
    ApiEndpoints.postCathayBankOneClickPayChargeAppStatus,
  ),
  postOneClickPayVerifyOtherBankCard: silent('postOneClickPayVerifyOtherBankCard', {
    record: ApiEndpoints.postCathayBankOneClickPayVerifyOtherBankCard,
  }),

  getOneClickPayIsTransactionPasswordSet: reported('getOneClickPayIsTransactionPasswordSet', {
    record: ApiEndpoints.getCathayBankOneClickPayIsTransactionPasswordSet,
  }),
  postOneClickPaySetTransactionPassword: silent('postOneClickPaySetTransactionPassword', {
    record: ApiEndpoints.postCathayBankOneClickPaySetTransactionPassword,
    data: ({ payload: { password, newPassword } }) => ({ password, newPassword }),
  }),
  postOneClickPayForgetTransactionPassword: silent('postOneClickPayForgetTransactionPassword', {
    record: ApiEndpoints.postCathayBankOneClickPayForgetTransactionPw,
    path: ({ payload }) => ({ email: payload.email }),
  }),
  postOneClickPayValidateTransactionPassword: silent('postOneClickPayValidateTransactionPassword', {
    record: ApiEndpoints.postCathayBankOneClickPayValidateTransactionPassword,
  }),
});

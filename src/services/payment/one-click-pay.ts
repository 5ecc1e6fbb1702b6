import { isNotFound } from '@/basics/outcome';
import { ApiEndpoints } from '@/network/api-endpoints';
import type { EndpointRecord } from '@/network/endpoint-record';
import { OneClickPayActions } from '@/store/one-click-pay/actions';
import { defineCalls, send } from '../engine/define-calls';
import { removal } from '../engine/removal';
import type { Reply, Run } from '../engine/run';
import { callback, dispatch, type Steps } from '../engine/steps';
import { requireStillSignedIn } from '../engine/still-signed-in';
import { requirePaid } from './is-paid';

type RequestName = Exclude<keyof typeof OneClickPayActions, `${string}${'Success' | 'Failure'}`>;

/** A call whose outcome only goes to the store. */
const silent = (name: RequestName) => ({
  mode: 'latest' as const,
  success: [dispatch(OneClickPayActions[`${name}Success`], 'body')],
  failure: [dispatch(OneClickPayActions[`${name}Failure`], 'wrappedError')],
});

/** A call whose outcome goes to the store first, and then to the caller. */
const reported = (name: RequestName) => ({
  mode: 'latest' as const,
  success: [...silent(name).success, callback('onSuccess', 'body')],
  failure: [...silent(name).failure, callback('onFailure', 'networkError')],
});

/** A call that passes the request's payload to the backend unchanged. */
const relayed = <Body>(name: RequestName, record: EndpointRecord<Body>) => ({
  ...reported(name),
  record,
  data: ({ payload }: Run<{ payload: object }>) => payload,
});

/** The order tells whether the card was charged; a refusal may mean that an earlier request has done it. */
function* findCharge(run: Run<{ payload: { orderCode: string } }>): Steps<Reply> {
  yield* requirePaid(run, run.payload.orderCode);
  return { status: 200, data: { statusCode: '200', isPaid: true } };
}

/** An empty answer says nothing about the card: the order tells whether it was charged. */
const charged = {
  check: ({ data }: Reply) => Boolean(data?.statusCode),
  afterLoss: { findResult: findCharge, text: 'tolvaryPay_error_unconfirmed', alsoAfterRefusal: true as const },
};

type Removal = Run<{ payload: { cardId: string } }>;

function* isUnbound(run: Removal): Steps<boolean> {
  const { data } = yield* send(run, { record: ApiEndpoints.getCathayBankOneClickPayGetCards, lists: [''] });
  return data.every(({ token }) => token !== run.payload.cardId);
}

const cardList = ({ body }: Run) => ({ cards: body });

/** The brand's one-click card pay of Taiwan: the wallet kit and the backend communicate through these calls. */
export const OneClickPaySaga = defineCalls(OneClickPayActions, {
  postOneClickPayInit: {
    ...reported('postOneClickPayInit'),
    record: ApiEndpoints.postCathayBankOneClickPayInit,
    data: ({ payload }) => ({ payload }),
    afterLoss: { sendAgain: 'It greets the kit.' },
  },
  postOneClickPayBindCard: {
    ...relayed('postOneClickPayBindCard', ApiEndpoints.postCathayBankOneClickPayBindCard),
    afterLoss: { sendAgain: 'A card counts only when its code was confirmed.' },
  },
  postOneClickPayVerifyOTP: {
    ...relayed('postOneClickPayVerifyOTP', ApiEndpoints.postCathayBankOneClickPayVerifyOtp),
    afterLoss: { sendAgain: 'A card whose code was confirmed no longer waits for one.', isDone: isNotFound },
  },
  postOneClickPayResendOTP: {
    ...relayed('postOneClickPayResendOTP', ApiEndpoints.postCathayBankOneClickPayResendOtp),
    afterLoss: { sendAgain: 'A new code replaces the last one.' },
  },
  postOneClickBindCardAfterPayment: {
    ...reported('postOneClickBindCardAfterPayment'),
    record: ApiEndpoints.postCathayBankOneClickBindCardAfterPayment,
    path: ({ payload }) => ({ paymentMethod: payload.paymentMethod ?? '' }),
    data: ({ payload }) => ({ orderCode: payload.orderCode }),
    afterLoss: { sendAgain: 'A card is bound once.' },
  },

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
  postOneClickPaySyncData: {
    ...relayed('postOneClickPaySyncData', ApiEndpoints.postCathayBankOneClickPaySyncData),
    isRead: true,
  },
  postOneClickPayUpdateCard: {
    ...relayed('postOneClickPayUpdateCard', ApiEndpoints.postCathayBankOneClickPayUpdateCard),
    afterLoss: { sendAgain: 'It sets the name of the card.' },
    // After a synchronisation all missing cards are sent at once.
    mode: 'inOrder',
  },
  postOneClickPaySetDefaultCard: {
    ...reported('postOneClickPaySetDefaultCard'),
    record: ApiEndpoints.postCathayBankOneClickPaySetDefaultCard,
    data: ({ request }) => ({ cardId: request.cardId }),
    afterLoss: { sendAgain: 'It sets the choice.' },
  },
  postOneClickPayRemoveCard: {
    ...reported('postOneClickPayRemoveCard'),
    ...removal(
      {
        record: ApiEndpoints.postCathayBankOneClickPayRemoveCard,
        data: ({ payload }: Removal) => payload,
      },
      isUnbound,
    ),
  },

  postOneClickPayChargeApp: {
    ...reported('postOneClickPayChargeApp'),
    record: ApiEndpoints.postCathayBankOneClickPayChargeApp,
    data: ({ payload: { orderCode: _, ...charge } }) => charge,
    ...charged,
  },
  postOneClickPayChargeAppStatus: {
    ...relayed('postOneClickPayChargeAppStatus', ApiEndpoints.postCathayBankOneClickPayChargeAppStatus),
    ...charged,
  },
  postOneClickPayVerifyOtherBankCard: {
    ...silent('postOneClickPayVerifyOtherBankCard'),
    record: ApiEndpoints.postCathayBankOneClickPayVerifyOtherBankCard,
    isRead: true,
  },

  getOneClickPayIsTransactionPasswordSet: {
    ...reported('getOneClickPayIsTransactionPasswordSet'),
    record: ApiEndpoints.getCathayBankOneClickPayIsTransactionPasswordSet,
  },
  postOneClickPaySetTransactionPassword: {
    ...silent('postOneClickPaySetTransactionPassword'),
    record: ApiEndpoints.postCathayBankOneClickPaySetTransactionPassword,
    data: ({ payload: { password, newPassword } }) => ({ password, newPassword }),
    afterLoss: { ignore: 'No screen sends it.' },
  },
  postOneClickPayForgetTransactionPassword: {
    ...silent('postOneClickPayForgetTransactionPassword'),
    record: ApiEndpoints.postCathayBankOneClickPayForgetTransactionPw,
    path: ({ payload }) => ({ email: payload.email }),
    afterLoss: { sendAgain: 'The password is gone either way.' },
  },
  postOneClickPayValidateTransactionPassword: {
    ...silent('postOneClickPayValidateTransactionPassword'),
    record: ApiEndpoints.postCathayBankOneClickPayValidateTransactionPassword,
    isRead: true,
  },
});

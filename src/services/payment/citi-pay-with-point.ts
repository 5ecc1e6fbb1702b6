import { ApiEndpoints } from '@/network/api-endpoints';
import { CitiPayWithPointActions } from '@/store/citi-pay-with-point/actions';
import { emptyReply } from '../engine/after-loss';
import { defineCalls, send } from '../engine/define-calls';
import type { Reply, Run } from '../engine/run';
import { callback, type Steps } from '../engine/steps';

/** These requests' callbacks are named after the request. */
const ends = <Name extends keyof typeof CitiPayWithPointActions>(name: Name) => ({
  mode: 'latest' as const,
  success: [callback(`${name}Success`, 'copy')],
  failure: [callback(`${name}Failure`, 'networkError')],
});

const order = ({ payload }: Run<{ payload: { orderCode?: string } }>) => ({
  orderCode: payload.orderCode || undefined,
});
const wholePayload = ({ payload }: Run<{ payload: object }>) => ({ ...payload });

type OfOrder = Run<{ payload: { orderCode?: string; transactionAmount?: number | string } }>;

/** The code was used up, and the bank knows the card holder now. */
function* findVerified(run: OfOrder): Steps<Reply | false> {
  const record = ApiEndpoints.postCityPayWithPointsIsFirstTimeUserApi;
  const { data } = yield* send(run, { record, query: order(run) });
  return data?.isFirstTimeUser === false && emptyReply;
}

/** An order can be repaid once: its record says whether it still can. */
function* findRedeemed(run: OfOrder): Steps<Reply | false> {
  const { orderCode: code, transactionAmount } = run.payload;
  const { status, data } = yield* send(run, { record: ApiEndpoints.getOrderHistoryDetails, path: { code } });
  return data?.isCardPointsEligible === false && { status, data: { transactionAmount } };
}

/** Repaying a paid order with the points of the card that paid it. */
export const CityPayWithPointSaga = defineCalls(CitiPayWithPointActions, {
  cityPayWithPointIsFirstTimeUser: {
    ...ends('cityPayWithPointIsFirstTimeUser'),
    isRead: true,
    record: ApiEndpoints.postCityPayWithPointsIsFirstTimeUserApi,
    query: order,
  },
  cityPayWithPointGetOtp: {
    ...ends('cityPayWithPointGetOtp'),
    record: ApiEndpoints.postCityPayWithPointsGetOTPApi,
    data: wholePayload,
    afterLoss: { sendAgain: 'A new code replaces the last one.' },
  },
  cityPayWithPointVerifyOtp: {
    ...ends('cityPayWithPointVerifyOtp'),
    record: ApiEndpoints.postCityPayWithPointsVerifyOTPApi,
    data: wholePayload,
    afterLoss: { findResult: findVerified },
  },
  cityPayWithPointRedemptionInfo: {
    ...ends('cityPayWithPointRedemptionInfo'),
    isRead: true,
    record: ApiEndpoints.postCityPayWithPointsRedemptionInfoApi,
    query: order,
  },
  cityPayWithPointRedeem: {
    ...ends('cityPayWithPointRedeem'),
    record: ApiEndpoints.postCityPayWithPointsRedeemApi,
    data: ({ payload: { orderCode, transactionAmount } }) => ({ orderCode, transactionAmount }),
    check: ({ data }) => data?.redeemedPoint !== undefined,
    afterLoss: { findResult: findRedeemed, text: 'check_out_citi_unconfirmed' },
  },
});

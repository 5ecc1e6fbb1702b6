import { ApiEndpoints } from '@/network/api-endpoints';
import { CitiPayWithPointActions } from '@/store/citi-pay-with-point/actions';
import { type CallRequest, type CallRow, defineCalls } from '../engine/define-calls';
import type { Run } from '../engine/run';
import { callback } from '../engine/steps';

/** These requests' callbacks are named after the request. */
const row = (name: keyof typeof CitiPayWithPointActions, request: CallRequest): CallRow => ({
  mode: 'latest',
  ...request,
  success: [callback(`${name}Success`, 'copy')],
  failure: [callback(`${name}Failure`, 'networkError')],
});

const order = ({ payload }: Run) => ({ orderCode: payload?.orderCode || undefined });
const wholePayload = ({ payload }: Run) => ({ ...payload });

/** Repaying a paid order with the points of the card that paid it. */
export const CityPayWithPointSaga = defineCalls(CitiPayWithPointActions, {
  cityPayWithPointIsFirstTimeUser: row('cityPayWithPointIsFirstTimeUser', {
    record: ApiEndpoints.postCityPayWithPointsIsFirstTimeUserApi,
    query: order,
  }),
  cityPayWithPointGetOtp: row('cityPayWithPointGetOtp', {
    record: ApiEndpoints.postCityPayWithPointsGetOTPApi,
    data: wholePayload,
  }),
  cityPayWithPointVerifyOtp: row('cityPayWithPointVerifyOtp', {
    record: ApiEndpoints.postCityPayWithPointsVerifyOTPApi,
    data: wholePayload,
  }),
  cityPayWithPointRedemptionInfo: row('cityPayWithPointRedemptionInfo', {
    record: ApiEndpoints.postCityPayWithPointsRedemptionInfoApi,
    query: order,
  }),
  cityPayWithPointRedeem: row('cityPayWithPointRedeem', {
    record: ApiEndpoints.postCityPayWithPointsRedeemApi,
    data: ({ payload: { orderCode, transactionAmount } }) => ({ orderCode, transactionAmount }),
    check: ({ data }) => data?.redeemedPoint !== undefined,
  }),
});

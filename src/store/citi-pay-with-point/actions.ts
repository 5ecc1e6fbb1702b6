import type { CardPointLimits, CardPointRedemption } from '@/records/bank-offers';
import { createActions } from '../create-actions';
import type { Answered, Failed } from '../request-types';

type AboutOrder<Result, More = unknown> = [
  payload: { orderCode?: string } & More,
  onSuccess?: Answered<Result>,
  onFailure?: Failed,
];

type CardPointRequests = {
  cityPayWithPointIsFirstTimeUser: AboutOrder<{ isFirstTimeUser?: boolean }>;
  cityPayWithPointGetOtp: AboutOrder<unknown, { mobileCountryCode: string; mobile: string }>;
  cityPayWithPointVerifyOtp: AboutOrder<unknown, { otpCode: string }>;
  cityPayWithPointRedemptionInfo: AboutOrder<CardPointLimits>;
  cityPayWithPointRedeem: AboutOrder<CardPointRedemption, { transactionAmount: number | string }>;
};

/** Results come through the two callbacks alone; they bear the names of the result actions that other tables have. */
export const { ActionTypes, Actions: CitiPayWithPointActions } = createActions({
  cityPayWithPointIsFirstTimeUser: [
    'payload',
    'cityPayWithPointIsFirstTimeUserSuccess',
    'cityPayWithPointIsFirstTimeUserFailure',
  ],
  cityPayWithPointGetOtp: ['payload', 'cityPayWithPointGetOtpSuccess', 'cityPayWithPointGetOtpFailure'],
  cityPayWithPointVerifyOtp: ['payload', 'cityPayWithPointVerifyOtpSuccess', 'cityPayWithPointVerifyOtpFailure'],
  cityPayWithPointRedemptionInfo: [
    'payload',
    'cityPayWithPointRedemptionInfoSuccess',
    'cityPayWithPointRedemptionInfoFailure',
  ],
  cityPayWithPointRedeem: ['payload', 'cityPayWithPointRedeemSuccess', 'cityPayWithPointRedeemFailure'],
}).typed<CardPointRequests>();

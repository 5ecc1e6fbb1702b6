import { createActions } from '../create-actions';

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
});

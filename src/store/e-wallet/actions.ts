import { createActions, triplet } from '../create-actions';

const request = ['payload', 'onSuccess', 'onFailure'] as const;

export const { ActionTypes, Actions: EWalletActions } = createActions({
  ...triplet('getEWalletCardList', ['onSuccess', 'onFailure']),
  ...triplet('getEWalletTransactionHistory', ['pageSize', 'page', 'cardId', 'onSuccess', 'onFailure']),
  ...triplet('postEWalletValidateEGiftCard', ['email', 'token', 'onSuccess']),
  ...triplet('getEWalletValidateTransactionHistory', request),
  ...triplet('getEdenredCouponsOfAUser', request),
  ...triplet('appliesEdenredCoupons', request),
  ...triplet('getEdenredCouponsFromCart', request),
  ...triplet('removeAppliedEdenredCouponFromCart', request),
  ...triplet('getListOfEdenredVoucherOfAUser', request),
  ...triplet('appliesEdenredVoucherBaseOnId', request),
  ...triplet('getAppliedEdenredVoucherFromCart', request),
  ...triplet('removeAppliedEdenredVoucherFromCart', request),
  ...triplet('getListOfBothCouponAndVoucherOfAUser', request),
  ...triplet('getEdenredVoucherBarcodeOfAUser', request),
  ...triplet('shareCouponOrVoucherToAnotherMember', request),
  ...triplet('transferCouponOrVoucherToAnotherMember', request),
});

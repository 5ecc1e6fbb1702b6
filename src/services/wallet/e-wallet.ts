import { ApiEndpoints } from '@/network/api-endpoints';
import { EWalletActions } from '@/store/e-wallet/actions';
import { type CallRequest, type CallRow, defineCalls } from '../engine/define-calls';
import { outcome } from '../engine/outcome';
import { isRealAnswer } from '../engine/real-answer';
import { callback } from '../engine/steps';

type Name = Exclude<keyof typeof EWalletActions, `${string}Success` | `${string}Failure`>;

/** The wallet's screens read the backend's list of errors themselves, so errors are passed on unchanged. */
const row = (name: Name, request: CallRequest): CallRow => ({
  ...request,
  ...outcome(EWalletActions, name, { failure: callback('onFailure', 'rawError') }),
});

/** Most calls are named like their record. */
const named = (name: Name & keyof typeof ApiEndpoints, request: Omit<CallRequest, 'record'> = {}) =>
  row(name, { record: ApiEndpoints[name], ...request });

export const EWalletSaga = defineCalls(EWalletActions, {
  // Cards

  getEWalletCardList: row('getEWalletCardList', { record: ApiEndpoints.getEWalletCardListAPI, lists: ['EGiftCards'] }),
  getEWalletTransactionHistory: row('getEWalletTransactionHistory', {
    record: ApiEndpoints.getEWalletTransactionHistoryAPI,
    lists: ['results'],
    data: ({ request: { pageSize, page, cardId } }) => ({ pageSize, page, ...(cardId && { cardId }) }),
  }),
  postEWalletValidateEGiftCard: row('postEWalletValidateEGiftCard', {
    record: ApiEndpoints.validateEGiftCard,
    data: ({ request: { email, token } }) => ({ email, token }),
  }),
  // The outcome is the answer: the backend refuses until the till has accepted the pay code.
  getEWalletValidateTransactionHistory: row('getEWalletValidateTransactionHistory', {
    record: ApiEndpoints.getValidateTransactionHistory,
    check: isRealAnswer,
    path: ({ payload }) => ({ payCode: payload }),
  }),

  // Coupons of the voucher provider

  getEdenredCouponsOfAUser: named('getEdenredCouponsOfAUser', {
    lists: ['vouchers'],
    path: ({ payload }) => ({ status: payload.voucherStatus ?? '', fields: 'FULL' }),
  }),
  appliesEdenredCoupons: named('appliesEdenredCoupons', { data: {} }),
  getEdenredCouponsFromCart: named('getEdenredCouponsFromCart'),
  removeAppliedEdenredCouponFromCart: named('removeAppliedEdenredCouponFromCart', {
    path: ({ payload }) => ({ couponId: payload.couponId ?? '', sourceType: payload.sourceType ?? '' }),
    data: {},
  }),

  // Its vouchers

  getListOfEdenredVoucherOfAUser: named('getListOfEdenredVoucherOfAUser', {
    lists: ['vouchers'],
    path: ({ payload }) => ({ voucherStatus: payload.voucherStatus ?? '', fields: 'FULL' }),
  }),
  appliesEdenredVoucherBaseOnId: named('appliesEdenredVoucherBaseOnId', {
    data: ({ payload }) => ({ voucherId: payload.voucherId ?? '', type: payload.type ?? '' }),
  }),
  getAppliedEdenredVoucherFromCart: named('getAppliedEdenredVoucherFromCart'),
  removeAppliedEdenredVoucherFromCart: named('removeAppliedEdenredVoucherFromCart', {
    data: ({ payload }) => ({ voucherId: payload.voucherId ?? '', sourceType: payload.sourceType ?? '' }),
  }),
  getEdenredVoucherBarcodeOfAUser: named('getEdenredVoucherBarcodeOfAUser', {
    data: ({ payload }) => ({ voucherGenerateBarcodeList: payload.jsonRequest ?? '' }),
    check: ({ data }) => Boolean(data?.code),
  }),

  // Both kinds

  getListOfBothCouponAndVoucherOfAUser: named('getListOfBothCouponAndVoucherOfAUser', {
    lists: ['vouchers'],
    path: ({ payload }) => ({
      voucherStatus: payload.voucherStatus ?? '',
      validationUsage: payload.validationUsage ?? '',
    }),
  }),
  shareCouponOrVoucherToAnotherMember: named('shareCouponOrVoucherToAnotherMember', { data: ({ payload }) => payload }),
  transferCouponOrVoucherToAnotherMember: named('transferCouponOrVoucherToAnotherMember', {
    path: ({ payload }) => ({ transferCouponVoucher: 'transferCoupon', ticketNo: payload.ticketNo, type: 'E_WALLET' }),
    // Encoded here: in a typed address "%41" is three characters, not an encoded value.
    query: ({ payload }) => ({ [payload.type]: encodeURIComponent(payload.value) }),
    data: ({ payload }) => payload,
  }),
});

import { markAsRefused } from '@/basics/outcome';
import { ApiEndpoints } from '@/network/api-endpoints';
import type { VoucherTransfer } from '@/records/wallet';
import { EWalletActions as Actions } from '@/store/e-wallet/actions';
import { isCodeOff } from '../cart/cart-at-backend';
import { type AfterLoss, emptyReply } from '../engine/after-loss';
import { type CallRequest, defineCalls, send } from '../engine/define-calls';
import { outcome } from '../engine/outcome';
import { isRealAnswer } from '../engine/real-answer';
import { removal } from '../engine/removal';
import type { Reply, Run } from '../engine/run';
import { callback, type Steps } from '../engine/steps';

type Transfer = { payload: VoucherTransfer };
type Name = Exclude<keyof typeof Actions, `${string}Success` | `${string}Failure`>;

/** The wallet's screens read the backend's list of errors themselves, so errors are passed on unchanged. */
const answers = (name: Name) => outcome(Actions, name, { failure: callback('onFailure', 'rawError') });

const application: AfterLoss = { sendAgain: 'What lies on the cart is left alone' };

function* isHeld(run: Run<Transfer>): Steps<boolean> {
  const path = { voucherStatus: '', validationUsage: '' };
  const record = ApiEndpoints.getListOfBothCouponAndVoucherOfAUser;
  const { data } = yield* send(run, { record, path, lists: ['vouchers'] });
  return data.vouchers.some(({ voucherCode }) => voucherCode === run.payload.ticketNo);
}

/** The keys of transfers of what was in the wallet at the press. If it is gone after them, they were made. */
const begun = new Set<string>();

function* begin(run: Run<Transfer>): Steps {
  try {
    if (yield* isHeld(run)) begun.add(run.key);
  } catch (failure) {
    // Nothing has been sent yet.
    markAsRefused(failure);
    throw failure;
  }
}

const transfer = (request: CallRequest<Transfer>) => ({
  *steps(run: Run<Transfer>): Steps {
    // A repetition has the key of the first press, which may have been made.
    if (!begun.has(run.key)) yield* begin(run);
    return yield* send(run, request);
  },
  afterLoss: {
    *findResult(run): Steps<Reply | false> {
      return begun.has(run.key) && !(yield* isHeld(run)) && emptyReply;
    },
    alsoAfterRefusal: true,
  } satisfies AfterLoss<Transfer>,
});

export const EWalletSaga = defineCalls(Actions, {
  // Cards

  getEWalletCardList: {
    record: ApiEndpoints.getEWalletCardListAPI,
    lists: ['EGiftCards'],
    ...answers('getEWalletCardList'),
  },
  getEWalletTransactionHistory: {
    record: ApiEndpoints.getEWalletTransactionHistoryAPI,
    lists: ['results?'],
    check: ({ data }) => Boolean(data?.results),
    data: ({ request: { pageSize, page, cardId } }) => ({ pageSize, page, ...(cardId && { cardId }) }),
    ...answers('getEWalletTransactionHistory'),
  },
  postEWalletValidateEGiftCard: {
    isRead: true,
    record: ApiEndpoints.validateEGiftCard,
    data: ({ request: { email, token } }) => ({ email, token }),
    ...answers('postEWalletValidateEGiftCard'),
  },
  // The outcome is the answer: the backend refuses until the till has accepted the pay code.
  getEWalletValidateTransactionHistory: {
    record: ApiEndpoints.getValidateTransactionHistory,
    check: isRealAnswer,
    path: ({ payload }) => ({ payCode: payload }),
    ...answers('getEWalletValidateTransactionHistory'),
  },

  // Coupons of the voucher provider

  getEdenredCouponsOfAUser: {
    record: ApiEndpoints.getEdenredCouponsOfAUser,
    lists: ['vouchers'],
    path: ({ payload }) => ({ status: payload.voucherStatus ?? '', fields: 'FULL' }),
    ...answers('getEdenredCouponsOfAUser'),
  },
  appliesEdenredCoupons: {
    record: ApiEndpoints.appliesEdenredCoupons,
    data: {},
    ...answers('appliesEdenredCoupons'),
    afterLoss: application,
  },
  getEdenredCouponsFromCart: {
    record: ApiEndpoints.getEdenredCouponsFromCart,
    ...answers('getEdenredCouponsFromCart'),
  },
  removeAppliedEdenredCouponFromCart: {
    ...removal(
      {
        record: ApiEndpoints.removeAppliedEdenredCouponFromCart,
        path: ({ payload }: Run<{ payload: { couponId?: string; sourceType?: string } }>) => ({
          couponId: payload.couponId ?? '',
          sourceType: payload.sourceType ?? '',
        }),
        data: {},
      },
      (run) => isCodeOff(run, run.payload.couponId),
    ),
    ...answers('removeAppliedEdenredCouponFromCart'),
  },

  // Its vouchers

  getListOfEdenredVoucherOfAUser: {
    record: ApiEndpoints.getListOfEdenredVoucherOfAUser,
    lists: ['vouchers'],
    path: ({ payload }) => ({ voucherStatus: payload.voucherStatus ?? '', fields: 'FULL' }),
    ...answers('getListOfEdenredVoucherOfAUser'),
  },
  appliesEdenredVoucherBaseOnId: {
    record: ApiEndpoints.appliesEdenredVoucherBaseOnId,
    data: ({ payload }) => ({ voucherId: payload.voucherId ?? '', type: payload.type ?? '' }),
    ...answers('appliesEdenredVoucherBaseOnId'),
    afterLoss: application,
  },
  getAppliedEdenredVoucherFromCart: {
    record: ApiEndpoints.getAppliedEdenredVoucherFromCart,
    ...answers('getAppliedEdenredVoucherFromCart'),
  },
  removeAppliedEdenredVoucherFromCart: {
    ...removal(
      {
        record: ApiEndpoints.removeAppliedEdenredVoucherFromCart,
        data: ({ payload }: Run<{ payload: { voucherId?: string; sourceType?: string } }>) => ({
          voucherId: payload.voucherId ?? '',
          sourceType: payload.sourceType ?? '',
        }),
      },
      (run) => isCodeOff(run, run.payload.voucherId),
    ),
    ...answers('removeAppliedEdenredVoucherFromCart'),
  },
  getEdenredVoucherBarcodeOfAUser: {
    record: ApiEndpoints.getEdenredVoucherBarcodeOfAUser,
    data: ({ payload }) => ({ voucherGenerateBarcodeList: payload.jsonRequest ?? '' }),
    check: ({ data }) => Boolean(data?.code),
    ...answers('getEdenredVoucherBarcodeOfAUser'),
    afterLoss: { ignore: 'Nobody has seen the code, so it pays nothing, and the shopper asks for another' },
  },

  // Both kinds

  getListOfBothCouponAndVoucherOfAUser: {
    record: ApiEndpoints.getListOfBothCouponAndVoucherOfAUser,
    lists: ['vouchers'],
    path: ({ payload }) => ({
      voucherStatus: payload.voucherStatus ?? '',
      validationUsage: payload.validationUsage ?? '',
    }),
    ...answers('getListOfBothCouponAndVoucherOfAUser'),
  },
  shareCouponOrVoucherToAnotherMember: {
    ...transfer({
      record: ApiEndpoints.shareCouponOrVoucherToAnotherMember,
      data: ({ payload }) => payload,
    }),
    ...answers('shareCouponOrVoucherToAnotherMember'),
  },
  transferCouponOrVoucherToAnotherMember: {
    ...transfer({
      record: ApiEndpoints.transferCouponOrVoucherToAnotherMember,
      path: ({ payload }) => ({
        transferCouponVoucher: 'transferCoupon',
        ticketNo: payload.ticketNo,
        type: 'E_WALLET',
      }),
      // Encoded here: in a typed address "%41" is three characters, not an encoded value.
      query: ({ payload }) => ({ [payload.type]: encodeURIComponent(payload.value) }),
      data: ({ payload }) => payload,
    }),
    ...answers('transferCouponOrVoucherToAnotherMember'),
  },
});

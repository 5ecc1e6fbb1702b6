import type {
  EdenredVoucherList,
  ReceivedGiftCard,
  VoucherBarcode,
  VoucherTransfer,
  WalletCards,
  WalletTransaction,
} from '@/records/wallet';
import { createActions, triplet } from '../create-actions';
import type { Callbacks, NoPayload } from '../request-types';

const request = ['payload', 'onSuccess', 'onFailure'] as const;

type Answers<Reply = unknown> = Callbacks<Reply, unknown>;
type ListRequest = [payload: { voucherStatus?: string; validationUsage?: string }, ...Answers<EdenredVoucherList>];
type BagRequest = [payload: NoPayload, ...Answers];
type Transfer = [payload: VoucherTransfer, ...Answers];

type Requests = {
  getEWalletCardList: Answers<WalletCards>;
  /** Pages count from 0. Without a card it is the history of all. */
  getEWalletTransactionHistory: [
    pageSize: string,
    page: string,
    cardId?: string,
    ...Answers<{ results?: WalletTransaction[] }>,
  ];
  postEWalletValidateEGiftCard: [email: string, token: string, ...Answers<ReceivedGiftCard>];
  getEWalletValidateTransactionHistory: [payCode: string, ...Answers];
  getEdenredCouponsOfAUser: ListRequest;
  getListOfEdenredVoucherOfAUser: ListRequest;
  getListOfBothCouponAndVoucherOfAUser: ListRequest;
  appliesEdenredCoupons: BagRequest;
  getEdenredCouponsFromCart: BagRequest;
  getAppliedEdenredVoucherFromCart: BagRequest;
  removeAppliedEdenredCouponFromCart: [payload: { couponId?: string; sourceType?: string }, ...Answers];
  appliesEdenredVoucherBaseOnId: [payload: { voucherId?: string; type?: string }, ...Answers];
  removeAppliedEdenredVoucherFromCart: [payload: { voucherId?: string; sourceType?: string }, ...Answers];
  /** `code` is a `promotionId`, `qty` the number of its vouchers. */
  getEdenredVoucherBarcodeOfAUser: [
    payload: { jsonRequest: { code: string; qty: number }[] },
    ...Answers<VoucherBarcode>,
  ];
  shareCouponOrVoucherToAnotherMember: Transfer;
  transferCouponOrVoucherToAnotherMember: Transfer;
};

export const { ActionTypes, Actions: EWalletActions } = createActions({
  ...triplet('getEWalletCardList', ['onSuccess', 'onFailure']),
  ...triplet('getEWalletTransactionHistory', ['pageSize', 'page', 'cardId', 'onSuccess', 'onFailure']),
  ...triplet('postEWalletValidateEGiftCard', ['email', 'token', 'onSuccess', 'onFailure']),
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
}).typed<Requests>();

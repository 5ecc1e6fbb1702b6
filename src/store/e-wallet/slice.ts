import type { EdenredVoucherList, WalletCards, WalletTransaction } from '@/records/wallet';
import { createReducer, failure } from '../create-reducer';
import { requestHandlers } from '../request-handlers';
import { ActionTypes } from './actions';

export interface EWalletState {
  loading: boolean;
  error: unknown;
  eWalletCardsWsDTO?: WalletCards;
  eWalletTransactionHistoryWsDTO?: { results?: WalletTransaction[] };
  eWalletEdenredVoucherWsDTO?: EdenredVoucherList;
  /** The provider's coupons and vouchers, used ones among them. */
  couponsAndVouchersWsDTO?: EdenredVoucherList;
  CouponVoucherTransferWsDTO?: unknown;
}

export const initialState: EWalletState = { loading: false, error: null };

/** Coupons show their own progress. */
const quiet = (state: EWalletState) => ({ ...state, loading: false });

export const reducer = createReducer(initialState, {
  ...requestHandlers<EWalletState>({
    [ActionTypes.GET_E_WALLET_CARD_LIST]: 'eWalletCardsWsDTO',
    [ActionTypes.GET_E_WALLET_TRANSACTION_HISTORY]: 'eWalletTransactionHistoryWsDTO',
    [ActionTypes.POST_E_WALLET_VALIDATE_E_GIFT_CARD]: null,
    [ActionTypes.GET_EDENRED_COUPONS_OF_A_USER]: 'eWalletEdenredVoucherWsDTO',
    [ActionTypes.GET_LIST_OF_BOTH_COUPON_AND_VOUCHER_OF_A_USER]: 'couponsAndVouchersWsDTO',
    [ActionTypes.SHARE_COUPON_OR_VOUCHER_TO_ANOTHER_MEMBER]: null,
    [ActionTypes.TRANSFER_COUPON_OR_VOUCHER_TO_ANOTHER_MEMBER]: 'CouponVoucherTransferWsDTO',
  }),
  [ActionTypes.GET_EDENRED_COUPONS_OF_A_USER]: quiet,
  [ActionTypes.SHARE_COUPON_OR_VOUCHER_TO_ANOTHER_MEMBER]: quiet,
  [ActionTypes.TRANSFER_COUPON_OR_VOUCHER_TO_ANOTHER_MEMBER]: quiet,
  // A wallet that can't be loaded shows no cards instead of outdated ones.
  [ActionTypes.GET_E_WALLET_CARD_LIST_FAILURE]: (state, action) => ({
    ...failure(state, action),
    eWalletCardsWsDTO: {},
  }),
});

import { createReducer } from '../create-reducer';
import { requestHandlers } from '../request-handlers';
import { ActionTypes } from './actions';

export interface GiftCardState {
  loading: boolean;
  error: unknown;
  data?: unknown;
  giftCardWsDTO?: unknown;
  giftCardTransactionListWsDTO?: unknown;
  giftCardTransactionWsDTO?: unknown;
}

export const initialState: GiftCardState = { loading: false, error: null };

export const reducer = createReducer(
  initialState,
  requestHandlers<GiftCardState>({
    [ActionTypes.GET_GIFTCARDS_CARD_NUMBER]: 'giftCardWsDTO',
    [ActionTypes.GET_GIFTCARDTRANSACTIONS]: 'giftCardTransactionListWsDTO',
    [ActionTypes.POST_GIFTCARDS_CARD_NUMBER]: 'giftCardTransactionWsDTO',
    [ActionTypes.GET_CARTS_CART_ID_GIFTCARDS]: 'giftCardTransactionWsDTO',
    [ActionTypes.POST_CARTS_CART_ID_GIFTCARDS]: 'giftCardTransactionWsDTO',
    [ActionTypes.POST_CARD_NUMBER_REDEEM]: 'giftCardTransactionWsDTO',
    [ActionTypes.DELETE_GIFTCARDS_CARD_NUMBER]: 'data',
    [ActionTypes.DELETE_CARTS_CART_ID_GIFTCARDS]: 'data',
    [ActionTypes.POST_CARD_NUMBER_SEND_TO_OTHERS]: 'data',
  }),
);

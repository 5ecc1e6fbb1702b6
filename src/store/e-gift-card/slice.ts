import type { CartWsDTO } from '@/records/cart';
import type { ReceivedGiftCard } from '@/records/wallet';
import { createReducer } from '../create-reducer';
import { requestHandlers } from '../request-handlers';
import { ActionTypes } from './actions';

export interface EGiftCardState {
  loading: boolean;
  error: unknown;
  /** The card that was validated last, for the member to confirm. */
  collectingEGiftcardDTO?: ReceivedGiftCard;
  /** The cart in which an e-gift card is bought. */
  eGiftCardCartData?: CartWsDTO;
}

export const initialState: EGiftCardState = { loading: false, error: null };

export const reducer = createReducer(
  initialState,
  requestHandlers<EGiftCardState>({
    [ActionTypes.POST_VALIDATE_E_GIFT_CARD_BY_TOKEN]: 'collectingEGiftcardDTO',
    [ActionTypes.POST_VALIDATE_E_GIFT_CARD_BY_CHECK_CODE]: 'collectingEGiftcardDTO',
    [ActionTypes.POST_ADD_E_GIFT_CARD_TO_CART]: 'eGiftCardCartData',
  }),
);

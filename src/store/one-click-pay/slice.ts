import type { TolvaryPayCard } from '@/records/payment';
import { createReducer, failure, fetching } from '../create-reducer';
import { ActionTypes } from './actions';

export interface OneClickPayCardState {
  loading: boolean;
  error: unknown;
  tolvaryPayCardList?: { cards?: TolvaryPayCard[] };
}

export const initialState: OneClickPayCardState = { loading: false, error: null };

export const reducer = createReducer(initialState, {
  [ActionTypes.GET_ONE_CLICK_PAY_CARDS]: fetching,
  [ActionTypes.GET_ONE_CLICK_PAY_CARDS_SUCCESS]: (state, { data }) => ({
    ...state,
    loading: false,
    tolvaryPayCardList: data,
  }),
  [ActionTypes.GET_ONE_CLICK_PAY_CARDS_FAILURE]: failure,
});

import type { MasterOrderPage } from '@/records/purchases';
import { createReducer, failure, fetching, type Handler } from '../create-reducer';
import { ActionTypes } from './actions';

export interface OrderHistoryState {
  loading: boolean;
  error: unknown;
  /** The page of subscription orders that came last. */
  subscriptionHistoryList?: MasterOrderPage;
}

export const initialState: OrderHistoryState = { loading: false, error: null };

const success: Handler<OrderHistoryState> = (state) => ({ ...state, loading: false });

export const reducer = createReducer(initialState, {
  [ActionTypes.GET_ONLINE_ORDER_HISTORY]: fetching,
  [ActionTypes.GET_STORE_ORDER_HISTORY]: fetching,
  [ActionTypes.GET_ORDER_HISTORY_DETAILS]: fetching,
  [ActionTypes.CANCEL_ORDER]: fetching,
  [ActionTypes.SUBMIT_ORDER_ENQUIRY]: fetching,
  [ActionTypes.GET_FIELD_OPTION_ENQUIRY_SUBJECT]: fetching,
  [ActionTypes.GET_ONLINE_ORDER_HISTORY_SUCCESS]: success,
  // Guests have no subscriptions and get no answer, so asking must not leave the slice busy.
  [ActionTypes.GET_SUBSCRIPTION_HISTORY]: (state) => ({ ...state, error: null }),
  [ActionTypes.GET_SUBSCRIPTION_HISTORY_SUCCESS]: (state, { payload }) => ({
    ...state,
    subscriptionHistoryList: payload,
  }),
  [ActionTypes.GET_STORE_ORDER_HISTORY_SUCCESS]: success,
  [ActionTypes.GET_ORDER_HISTORY_DETAILS_SUCCESS]: success,
  [ActionTypes.CANCEL_ORDER_SUCCESS]: success,
  [ActionTypes.SUBMIT_ORDER_ENQUIRY_SUCCESS]: success,
  [ActionTypes.GET_FIELD_OPTION_ENQUIRY_SUBJECT_SUCCESS]: success,
  [ActionTypes.GET_ONLINE_ORDER_HISTORY_FAILURE]: failure,
  [ActionTypes.GET_SUBSCRIPTION_HISTORY_FAILURE]: (state, { error }) => ({ ...state, error }),
  [ActionTypes.GET_STORE_ORDER_HISTORY_FAILURE]: failure,
  [ActionTypes.GET_ORDER_HISTORY_DETAILS_FAILURE]: failure,
  [ActionTypes.CANCEL_ORDER_FAILURE]: failure,
  [ActionTypes.SUBMIT_ORDER_ENQUIRY_FAILURE]: failure,
  [ActionTypes.GET_FIELD_OPTION_ENQUIRY_SUBJECT_FAILURE]: failure,
});

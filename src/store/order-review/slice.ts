import type { PaginatedReviewList, PendingReviewList } from '@/records/review';
import type { AppAction } from '../create-actions';
import { createReducer, failure, fetching } from '../create-reducer';
import { ActionTypes } from './actions';

export interface OrderReviewState {
  loading: boolean;
  /** Only a failed like stays here: the lists show what they had. */
  error: unknown;
  action: string;
  reviewListResponse?: PaginatedReviewList;
  unreviewedOrderListResponse?: PendingReviewList;
  ReviewsByOrder?: PaginatedReviewList;
}

export const initialState: OrderReviewState = { loading: false, error: null, action: '' };

const kept =
  (field: keyof OrderReviewState) =>
  (state: OrderReviewState, { type, payload }: AppAction) => ({
    ...state,
    loading: false,
    action: type,
    [field]: payload,
  });
const done = (action: string) => (state: OrderReviewState) => ({ ...state, loading: false, action });
const forgotten = (state: OrderReviewState) => ({ ...state, loading: false, error: null });

export const reducer = createReducer(initialState, {
  [ActionTypes.GET_PRODUCT_REVIEW_BY_USERNAME]: fetching,
  [ActionTypes.GET_PRODUCT_REVIEW_BY_USERNAME_SUCCESS]: kept('reviewListResponse'),
  [ActionTypes.GET_PRODUCT_REVIEW_BY_USERNAME_FAILURE]: forgotten,
  [ActionTypes.GET_CUSTOMER_UNREVIEWED_ORDER]: fetching,
  [ActionTypes.GET_CUSTOMER_UNREVIEWED_ORDER_SUCCESS]: kept('unreviewedOrderListResponse'),
  [ActionTypes.GET_CUSTOMER_UNREVIEWED_ORDER_FAILURE]: forgotten,
  [ActionTypes.GET_REVIEWS_BY_ORDER]: fetching,
  [ActionTypes.GET_REVIEWS_BY_ORDER_SUCCESS]: kept('ReviewsByOrder'),
  [ActionTypes.GET_REVIEWS_BY_ORDER_FAILURE]: forgotten,
  [ActionTypes.GET_CUSTOMER_ACHIEVEMENT]: fetching,
  [ActionTypes.GET_CUSTOMER_ACHIEVEMENT_SUCCESS]: done(ActionTypes.GET_CUSTOMER_ACHIEVEMENT),
  [ActionTypes.GET_CUSTOMER_ACHIEVEMENT_FAILURE]: forgotten,
  [ActionTypes.POST_CUSTOMER_ACHIEVEMENT]: fetching,
  [ActionTypes.POST_CUSTOMER_ACHIEVEMENT_SUCCESS]: done(ActionTypes.POST_CUSTOMER_ACHIEVEMENT),
  [ActionTypes.POST_CUSTOMER_ACHIEVEMENT_FAILURE]: forgotten,
  [ActionTypes.POST_USER_LIKE_UPDATE]: fetching,
  [ActionTypes.POST_USER_LIKE_UPDATE_SUCCESS]: done(ActionTypes.POST_USER_LIKE_UPDATE_SUCCESS),
  [ActionTypes.POST_USER_LIKE_UPDATE_FAILURE]: (state, action) => ({ ...failure(state, action), action: action.type }),
});

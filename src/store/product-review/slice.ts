import type { ProductReview, ReviewTag } from '@/records/review';
import type { AppAction } from '../create-actions';
import { createReducer, failure, fetching } from '../create-reducer';
import { ActionTypes } from './actions';

export interface ReviewState {
  loading: boolean;
  error: unknown;
  action: string;
  /** Of the product that was opened last. */
  productReviewsList: ProductReview[];
  productReviewsTags: ReviewTag[];
}

export const initialState: ReviewState = {
  loading: false,
  error: null,
  action: '',
  productReviewsList: [],
  productReviewsTags: [],
};

const recordedFailure = (state: ReviewState, action: AppAction) => ({ ...failure(state, action), action: action.type });

export const reducer = createReducer(initialState, {
  [ActionTypes.GET_PRODUCT_REVIEWS_LIST]: fetching,
  [ActionTypes.GET_PRODUCT_REVIEWS_LIST_SUCCESS]: (state, { data }) => ({
    ...state,
    loading: false,
    productReviewsList: data?.reviews,
  }),
  [ActionTypes.GET_PRODUCT_REVIEWS_LIST_FAILURE]: recordedFailure,
  [ActionTypes.GET_PRODUCT_PAGINATED_REVIEWS]: fetching,
  [ActionTypes.GET_PRODUCT_PAGINATED_REVIEWS_SUCCESS]: (state, { data }) => ({
    ...state,
    loading: false,
    productReviewsList: data?.reviews,
    productReviewsTags: data?.tags,
  }),
  [ActionTypes.SUBMIT_PRODUCT_REVIEW]: fetching,
  [ActionTypes.SUBMIT_PRODUCT_REVIEW_SUCCESS]: (state, { type }) => ({
    ...state,
    loading: false,
    error: null,
    action: type,
  }),
  [ActionTypes.SUBMIT_PRODUCT_REVIEW_FAILURE]: recordedFailure,
});

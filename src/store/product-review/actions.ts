import type { OrderReviewItem, PaginatedReviewList } from '@/records/review';
import { createActions, triplet } from '../create-actions';
import type { Callbacks, Done, Failed } from '../request-types';

export interface ProductReviewInput {
  comment: string;
  rating: number;
  alias: string;
  isShowName: boolean;
}

type Requests = {
  getProductReviewsList: [productCode: string, ...Callbacks<PaginatedReviewList, unknown>];
  getProductPaginatedReviews: [
    /** `tags` are ids, joined by commas. */
    payload: { productCode: string; tags?: string; needsTotal?: boolean; currentPage?: number },
    ...Callbacks<PaginatedReviewList, unknown>,
  ];
  submitProductReview: [productCode: string, review: ProductReviewInput, onSuccess?: Done, onFail?: Failed];
  /** One review with `isHK`, else a list. The `token` of an e-mail's link stands in for the order. */
  createReviewsWithOrderCode: [
    orderCode: string,
    reviews: OrderReviewItem | OrderReviewItem[],
    isHK: boolean,
    onSuccess?: Done,
    onFail?: Failed,
    token?: string,
  ];
};

export const { ActionTypes, Actions: ProductReviewActions } = createActions({
  ...triplet('getProductReviewsList', ['productCode', 'onSuccess', 'onFail']),
  getProductPaginatedReviews: ['payload', 'onSuccess', 'onFail'],
  // No service puts it: pages of reviews are answered through the callback.
  getProductPaginatedReviewsSuccess: ['data'],
  ...triplet('submitProductReview', ['productCode', 'review', 'onSuccess', 'onFail']),
  ...triplet('createReviewsWithOrderCode', ['orderCode', 'reviews', 'isHK', 'onSuccess', 'onFail', 'token']),
}).typed<Requests>();

import { createActions, triplet } from '../create-actions';

export const { ActionTypes, Actions: ProductReviewActions } = createActions({
  ...triplet('getProductReviewsList', ['productCode', 'onSuccess', 'onFail']),
  getProductPaginatedReviews: ['payload', 'onSuccess', 'onFail'],
  // No service puts it: pages of reviews are answered through the callback.
  getProductPaginatedReviewsSuccess: ['data'],
  ...triplet('submitProductReview', ['productCode', 'review', 'onSuccess', 'onFail']),
  ...triplet('createReviewsWithOrderCode', ['orderCode', 'reviews', 'isHK', 'onSuccess', 'onFail', 'token']),
});

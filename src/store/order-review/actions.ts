import { createActions, triplet } from '../create-actions';

const request = ['payload', 'onSuccess', 'onFailure'] as const;

export const { ActionTypes, Actions: OrderReviewActions } = createActions({
  ...triplet('getProductReviewByUsername', request, ['payload']),
  ...triplet('getCustomerUnreviewedOrder', request, ['payload']),
  ...triplet('getCustomerReviewed', request, ['payload']),
  ...triplet('getProductReviewOrderIdByToken', request, ['payload']),
  ...triplet('getReviewsByOrder', request, ['payload']),
  ...triplet('getCustomerAchievement', request, ['payload']),
  ...triplet('postCustomerAchievement', request, ['payload']),
  ...triplet('postUserLikeUpdate', ['payload', 'success', 'failure']),
});

import type {
  MemberReviewList,
  PaginatedReviewList,
  PendingReviewList,
  ReviewAchievementRecord,
} from '@/records/review';
import { createActions, triplet } from '../create-actions';
import type { Answered, Callbacks, Done, FailedRaw, NoPayload } from '../request-types';

export interface ReviewLike {
  refId: string | number;
  type: 'CUSTOMER_REVIEW';
  action: 'like' | 'unlike';
}

type Requests = {
  getProductReviewByUsername: [payload?: NoPayload, ...Callbacks<PaginatedReviewList, unknown>];
  getCustomerUnreviewedOrder: [
    payload?: NoPayload | { onSuccess?: Answered<PendingReviewList>; onFailure?: FailedRaw },
    ...Callbacks<PendingReviewList, unknown>,
  ];
  /** The member's reviews with `isReviewed`, else the products that wait for one. Pages count from 0. */
  getCustomerReviewed: [
    payload: {
      isReviewed?: boolean;
      page?: number;
      onSuccess?: Answered<MemberReviewList>;
      onFailure?: FailedRaw;
    },
  ];
  /** The order of a link in an e-mail. */
  getProductReviewOrderIdByToken: [payload: { token: string; onSuccess?: Answered<unknown>; onFailure?: FailedRaw }];
  getReviewsByOrder: [payload: { orderId: string; isReviewed: boolean }, ...Callbacks<PaginatedReviewList, unknown>];
  getCustomerAchievement: [payload: NoPayload, onSuccess?: Answered<ReviewAchievementRecord | undefined>];
  postCustomerAchievement: [payload: { type?: string; value?: number | string }, onSuccess?: Done];
  postUserLikeUpdate: [payload: ReviewLike, ...Callbacks];
};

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
}).typed<Requests>();

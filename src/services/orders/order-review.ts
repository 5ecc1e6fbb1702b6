import { ApiEndpoints } from '@/network/api-endpoints';
import { OrderReviewActions } from '@/store/order-review/actions';
import type { FieldsOf } from '@/store/request-types';
import { defineCalls } from '../engine/define-calls';
import type { Run } from '../engine/run';
import { callback, dispatch, type Step } from '../engine/steps';

/** These paths contain the member under another name. */
const username = ({ userId }: Run) => ({ username: userId });

/** The review pages pass their callbacks beside the payload, others inside it. */
const answer =
  (
    name: 'onSuccess' | 'onFailure',
    value: keyof Run,
  ): Step<FieldsOf<typeof OrderReviewActions.getCustomerUnreviewedOrder>> =>
  (run) =>
    callback(run.request[name] ? name : `payload.${name}`, value)(run);

const lists = ['reviews'];

export const OrderReviewSaga = defineCalls(OrderReviewActions, {
  // Account tab and editor load these lists too, perhaps while their page waits: every request is answered.
  getProductReviewByUsername: {
    record: ApiEndpoints.productReviewByUsername,
    path: username,
    lists,
    success: [dispatch(OrderReviewActions.getProductReviewByUsernameSuccess, 'copy'), callback('onSuccess', 'body')],
    failure: [
      dispatch(OrderReviewActions.getProductReviewByUsernameFailure, 'rawError'),
      callback('onFailure', 'rawError'),
    ],
  },
  getCustomerUnreviewedOrder: {
    record: ApiEndpoints.customerUnreviewedOrderHKOnly,
    path: username,
    lists,
    success: [dispatch(OrderReviewActions.getCustomerUnreviewedOrderSuccess, 'copy'), answer('onSuccess', 'body')],
    failure: [
      dispatch(OrderReviewActions.getCustomerUnreviewedOrderFailure, 'rawError'),
      answer('onFailure', 'rawError'),
    ],
  },
  getCustomerReviewed: {
    record: ApiEndpoints.getCustomerReviewedHKOnly,
    path: username,
    data: ({ payload }) => ({ isReviewed: payload?.isReviewed ?? false, page: payload?.page ?? 0 }),
    lists,
    success: [callback('payload.onSuccess', 'body')],
    failure: [callback('payload.onFailure', 'rawError')],
  },
  getProductReviewOrderIdByToken: {
    mode: 'latest',
    record: ApiEndpoints.getOrderIdByEmailToken,
    path: username,
    data: ({ payload }) => ({ token: payload.token }),
    success: [callback('payload.onSuccess', 'body')],
    failure: [callback('payload.onFailure', 'rawError')],
  },
  getReviewsByOrder: {
    mode: 'latest',
    record: ApiEndpoints.getReviewsByOrderApi,
    path: ({ payload }) => ({ orderId: payload.orderId, isReviewed: payload.isReviewed }),
    lists,
    success: [dispatch(OrderReviewActions.getReviewsByOrderSuccess, 'copy'), callback('onSuccess', 'body')],
    failure: [dispatch(OrderReviewActions.getReviewsByOrderFailure, 'rawError'), callback('onFailure', 'rawError')],
  },
  getCustomerAchievement: {
    mode: 'latest',
    record: ApiEndpoints.getCustomerAchievement,
    success: [dispatch(OrderReviewActions.getCustomerAchievementSuccess, 'copy'), callback('onSuccess', 'body')],
    failure: [dispatch(OrderReviewActions.getCustomerAchievementFailure, 'wrappedError')],
  },
  postCustomerAchievement: {
    mode: 'latest',
    record: ApiEndpoints.postCustomerAchievement,
    data: ({ payload }) => ({ type: payload.type, value: payload.value ?? '' }),
    success: [callback('onSuccess', 'body')],
    afterLoss: { sendAgain: 'The medal counts as shown.' },
  },
  // The last press counts, so the requests must not overtake each other.
  postUserLikeUpdate: {
    mode: 'inOrder',
    record: ApiEndpoints.userLikeAction,
    data: ({ payload: { refId, type, action } }) => ({ refId, type, action }),
    success: [dispatch(OrderReviewActions.postUserLikeUpdateSuccess, 'copy'), callback('success', 'body')],
    failure: [
      dispatch(OrderReviewActions.postUserLikeUpdateFailure, 'wrappedError'),
      callback('failure', 'networkError'),
    ],
    afterLoss: { sendAgain: 'It says whether the member likes the review.' },
  },
});

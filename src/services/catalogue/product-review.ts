import { ApiEndpoints } from '@/network/api-endpoints';
import { ProductReviewActions, type ProductReviewInput } from '@/store/product-review/actions';
import type { FieldsOf } from '@/store/request-types';
import { defineCalls } from '../engine/define-calls';
import type { Run } from '../engine/run';
import { callback, dispatch } from '../engine/steps';
import { findOrderReviews, findProductReview } from '../orders/written-reviews';

type OrderReviews = FieldsOf<typeof ProductReviewActions.createReviewsWithOrderCode>;

const covered = { mode: 'latest', underOverlay: true } as const;

export const ProductreviewSaga = defineCalls(ProductReviewActions, {
  getProductReviewsList: {
    ...covered,
    record: ApiEndpoints.getProductReviewsApi,
    path: ({ request }) => ({ productCode: request.productCode }),
    lists: ['reviews'],
    success: [callback('onSuccess', 'body'), dispatch(ProductReviewActions.getProductReviewsListSuccess, 'copy')],
    failure: [
      callback('onFail', 'rawError'),
      dispatch(ProductReviewActions.getProductReviewsListFailure, 'wrappedError'),
    ],
  },
  getProductPaginatedReviews: {
    ...covered,
    record: ApiEndpoints.getProductPaginatedReviewsApi,
    path: ({ payload }) => ({ productCode: payload.productCode }),
    data: ({ payload }) => ({ ...payload }),
    lists: ['reviews', 'tags?'],
    success: [callback('onSuccess', 'body')],
    failure: [callback('onFail', 'rawError')],
  },
  submitProductReview: {
    ...covered,
    record: ApiEndpoints.submitProductReviewApi,
    path: ({ request }) => ({ productCode: request.productCode }),
    data: ({ request }) => reviewForm(request.review),
    afterLoss: { findResult: (run) => findProductReview(run, run.request.productCode, run.request.review.comment) },
    success: [callback('onSuccess'), dispatch(ProductReviewActions.submitProductReviewSuccess, 'copy')],
    failure: [
      callback('onFail', 'networkError'),
      dispatch(ProductReviewActions.submitProductReviewFailure, 'wrappedError'),
    ],
  },
  createReviewsWithOrderCode: {
    ...covered,
    record: ({ request }) =>
      request.token ? ApiEndpoints.createReviewIdByEmailToken : ApiEndpoints.createReviewsWithOrderCodeApiHK,
    path: orderReviewPath,
    data: ({ request }) => ({ reviews: orderReviews(request) }),
    afterLoss: {
      findResult: (run) => findOrderReviews(run, run.request.orderCode, [run.request.reviews].flat()),
      alsoAfterRefusal: true,
    },
    success: [callback('onSuccess', 'body'), dispatch(ProductReviewActions.createReviewsWithOrderCodeSuccess, 'copy')],
    failure: [
      callback('onFail', 'networkError'),
      dispatch(ProductReviewActions.createReviewsWithOrderCodeFailure, 'wrappedError'),
    ],
  },
});

function reviewForm({ comment, rating, alias, isShowName }: ProductReviewInput): string {
  // The backend requires a headline, and no page asks for one.
  return Object.entries({ comment, rating, alias, headline: 'headline', isShowMyName: isShowName })
    .map(([name, value]) => `${name}=${encodeURIComponent(String(value ?? ''))}`)
    .join('&');
}

function orderReviewPath({ market, language, request: { orderCode, token } }: Run<OrderReviews>) {
  const region = market.toUpperCase();
  const lang = /^[^-]*(?=-)/.exec(language)?.[0] ?? '';
  // A shopper who comes from an e-mail has its token instead of the order.
  if (token) return { token, lang, region };
  // Some order codes begin with their market.
  return { orderCode, lang, region: orderCode?.toUpperCase().includes(region) ? '' : region };
}

/** Hong Kong reviews an order as a whole, the other markets each of its products. */
function orderReviews({ reviews, isHK }: OrderReviews): object[] {
  if (isHK) return [{ ...reviews }];
  return [reviews ?? []].flat().map(({ productCode, headline, comment, isShowMyName, rating, alias }) => ({
    productCode,
    headline,
    comment,
    isShowMyName,
    rating,
    alias,
  }));
}

import { randomUUID } from 'node:crypto';
import type { Call, Calls } from '../call';
import { signedIn } from '../owner';
import { notFound } from '../refusal';
import { isoTime } from '../shop/prices';
import { productRecord } from '../shop/product-record';
import type { Review } from '../state/shop';
import { ordersOf } from './orders';
import { variantOf } from './product';

const pageSize = 10;

/** What a member has and may review, with the order that brought it. */
const boughtBy = (call: Call) =>
  ordersOf(call)
    .filter(({ steps, returnStatus }) => steps === 5 && !returnStatus)
    .flatMap(({ cart, placed }) => cart.lines.map(({ variant }) => ({ orderId: cart.code, variant, placed })));

const writtenBy = (call: Call) => call.shop.reviews.filter(({ author }) => author === signedIn(call).uid).reverse();

function pending(call: Call) {
  const done = new Set(writtenBy(call).map(({ productCode }) => productCode));
  return boughtBy(call)
    .filter(({ variant }) => !done.has(variant.product.code))
    .map(({ variant, orderId, placed }) => ({
      orderId,
      orderDateTime: isoTime(placed),
      addedDate: isoTime(placed),
      rewardAvailable: true,
      product: productRecord(call, variant),
    }));
}

const withProduct = (call: Call) => (review: Review) => ({
  ...review,
  product: productRecord(call, variantOf(review.productCode)),
});

function page(call: Call, reviews: object[]) {
  const at = Number(call.query.page) || 0;
  const shown = reviews.slice(at * pageSize, (at + 1) * pageSize);
  const pagination = { page: at, hasNext: (at + 1) * pageSize < reviews.length, totalCount: reviews.length };
  return { reviews: shown, pagination };
}

function write(call: Call, orderCode: string | undefined) {
  const { uid } = signedIn(call);
  const written: Review[] = (call.body.reviews ?? []).map((review: Partial<Review>) => ({
    id: randomUUID(),
    author: uid,
    orderCode,
    productCode: variantOf(review.productCode).product.code,
    alias: review.alias ?? '',
    rating: Number(review.rating) || 5,
    comment: review.comment ?? '',
    date: isoTime(call.shop.now()),
  }));
  call.shop.reviews.push(...written);
  return { reviews: written };
}

/** E-mails that ask for a review carry a token: here the number of the order itself. */
const orderOfToken = (call: Call, token: string | undefined) => {
  const found = boughtBy(call).find(({ orderId }) => orderId === token);
  if (!found) throw notFound('Order');
  return found.orderId;
};

export const orderReviewCalls: Calls = {
  productReviewByUsername: (call) => page(call, writtenBy(call).map(withProduct(call))),
  customerUnreviewedOrderHKOnly: (call) => page(call, pending(call)),
  getCustomerReviewedHKOnly: (call) =>
    page(call, call.query.isReviewed === 'true' ? writtenBy(call).map(withProduct(call)) : pending(call)),
  getReviewsByOrderApi: (call) =>
    page(
      call,
      writtenBy(call)
        .filter(({ orderCode }) => orderCode === call.path.orderId)
        .map(withProduct(call)),
    ),
  createReviewsWithOrderCodeApiHK: (call) => write(call, call.path.orderCode),
  createReviewIdByEmailToken: (call) => write(call, orderOfToken(call, call.path.token)),
  getOrderIdByEmailToken: (call) => ({ orderId: orderOfToken(call, call.query.token) }),
  getCustomerAchievement(call) {
    const { length } = writtenBy(call);
    return length > 0 && length % 5 === 0 ? { value: length, achievementType: 'REVIEW_CREATION' } : {};
  },
  postCustomerAchievement: () => ({}),
};

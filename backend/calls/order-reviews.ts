import { paymentAccountOf } from '../bag/payment';
import type { Call, Calls } from '../call';
import { isKept } from '../orders/returns';
import { signedIn } from '../owner';
import { Refusal } from '../refusal';
import { likersOf, likesOf, newReview, pageOf, reviewRecord, tagsOf, writtenBy } from '../reviews/reviews';
import { isInTime, reward } from '../reviews/reward';
import type { Text } from '../shop/languages';
import { isoTime } from '../shop/prices';
import { productRecord } from '../shop/product-record';
import type { Order } from '../state/orders';
import { bookPoints } from '../state/point-lots';
import type { Review } from '../state/shop';
import { displayCode, findOrder, ordersOf } from './orders';
import { variantOf } from './product';

const productReview: Text = ['Product review', '產品評價', 'รีวิวสินค้า', 'Ulasan produk', 'Đánh giá sản phẩm'];

/** The numbers of reviews or likes that earn a medal, the highest first. */
const milestones = { REVIEW_CREATION: [100, 50, 10], REVIEW_LIKE: [1000, 500, 50] };

const hasArrived = ({ steps }: Order) => steps === 5;

const earnsPoints = (call: Call, { placed }: Order) =>
  signedIn(call).group !== 'eshopper' && isInTime(placed, call.shop.now());

/** Products that the member has received and kept, but not reviewed yet. */
function pending(call: Call) {
  const done = new Set(writtenBy(call).map(({ orderCode, variantCode }) => `${orderCode} ${variantCode}`));
  return ordersOf(call)
    .filter(hasArrived)
    .flatMap((order) =>
      order.cart.lines
        .filter(({ variant }, at) => isKept(order, at) && !done.has(`${order.cart.code} ${variant.code}`))
        .map(({ variant }) => ({
          orderId: displayCode(call, order),
          orderDateTime: isoTime(order.placed),
          addedDate: isoTime(order.placed),
          rewardAvailable: earnsPoints(call, order),
          product: productRecord(call, variant),
        })),
    );
}

function ownRecord(call: Call, review: Review) {
  const variant = variantOf(review.variantCode);
  return {
    ...reviewRecord(review),
    tags: tagsOf(call, review)[0],
    like: likesOf(call, review),
    likeActions: likersOf(call, review).has(signedIn(call).uid) ? ['CUSTOMER_REVIEW'] : [],
    product: {
      ...productRecord(call, variant),
      variantCode: variant.code,
      ovraVariantName: variant.shade && call.text(variant.shade.name),
    },
  };
}

const given = (call: Call, reviews = writtenBy(call)) => reviews.map((review) => ownRecord(call, review));
const whole = <One>(reviews: One[]) => ({
  reviews,
  pagination: { page: 0, hasNext: false, totalCount: reviews.length },
});

function write(call: Call, order: Order) {
  const written: Review[] = (call.body.reviews ?? []).map((sent: Record<string, unknown>) => {
    const line = order.cart.lines.find(({ variant }) => variant.code === sent.productCode);
    if (!line || !hasArrived(order)) throw new Refusal('E142003', 'The member has no such product of this order');
    return newReview(call, line.variant, sent, order.cart.code);
  });
  call.shop.reviews.push(...written);
  const earning = written.filter(({ comment }) => earnsPoints(call, order) && comment.length >= reward.length);
  const earned = earning.length * reward.points;
  bookPoints(signedIn(call), call.shop.now(), { earned, spent: 0 });
  if (earned > 0) {
    paymentAccountOf(call).pointMovements.unshift({
      transactionDate: isoTime(call.shop.now()),
      // Hong Kong's programme names no store, and the app says what it was.
      storeName: call.market.id === 'tvyhk' ? undefined : call.text(productReview),
      supplier: 'Tolvary',
      paymentAmount: call.price(0),
      earnPoint: earned,
      redeemPoint: 0,
    });
  }
  return { reviews: written.map(reviewRecord) };
}

const medalKey = (call: Call, type: string, value: unknown) => `${signedIn(call).uid} ${type} ${value}`;

export const orderReviewCalls = {
  productReviewByUsername: (call) => whole(given(call)),
  customerUnreviewedOrderHKOnly: (call) => whole(pending(call)),
  getCustomerReviewedHKOnly: (call) =>
    pageOf<object>(call.query.isReviewed === 'true' ? given(call) : pending(call), call.query.page),
  getReviewsByOrderApi(call) {
    const order = findOrder(call, call.path.orderId);
    if (call.query.isReviewed === 'false')
      return whole(pending(call).filter(({ orderId }) => orderId === displayCode(call, order)));
    const ofOrder = writtenBy(call).filter(({ orderCode }) => orderCode === order.cart.code);
    return whole(given(call, ofOrder));
  },
  createReviewsWithOrderCodeApiHK: (call) => write(call, findOrder(call, call.path.orderCode)),
  // E-mails that ask for a review contain a token: here the number of the order itself.
  createReviewIdByEmailToken: (call) => write(call, findOrder(call, call.path.token)),
  getOrderIdByEmailToken: (call) => ({ orderId: displayCode(call, findOrder(call, call.query.token)) }),
  getCustomerAchievement(call) {
    if (!call.member) return {};
    const own = writtenBy(call);
    const counts = { REVIEW_CREATION: own.length, REVIEW_LIKE: own.reduce((sum, one) => sum + likesOf(call, one), 0) };
    const earned = (['REVIEW_CREATION', 'REVIEW_LIKE'] as const).map((achievementType) => ({
      achievementType,
      value: milestones[achievementType].find((milestone) => counts[achievementType] >= milestone),
    }));
    const { seenMedals } = call.shop;
    return (
      earned.find(({ achievementType, value }) => value && !seenMedals.has(medalKey(call, achievementType, value))) ??
      {}
    );
  },
  postCustomerAchievement(call) {
    call.shop.seenMedals.add(medalKey(call, call.body.type, call.body.value));
    return {};
  },
} satisfies Calls;

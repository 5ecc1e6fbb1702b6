import { ApiEndpoints } from '@/network/api-endpoints';
import type { OrderReviewItem, PaginatedReviewList } from '@/records/review';
import { send } from '../engine/define-calls';
import type { Reply, Run } from '../engine/run';
import type { Steps } from '../engine/steps';
import { isOlder } from './order-results';

// Whether a review whose answer was lost has been written: the member's own lists hold it.

const lists = ['reviews'];

/** A product is reviewed once for each order, perhaps on another phone: then what was written now is refused. */
export function* findOrderReviews(run: Run, orderId: string, wanted: OrderReviewItem[]): Steps<Reply | false> {
  const path = { orderId, isReviewed: true };
  const reply = yield* send(run, { record: ApiEndpoints.getReviewsByOrderApi, path, lists });
  const { reviews = [] }: PaginatedReviewList = reply.data;
  const isWritten = ({ productCode, rating, comment = '' }: OrderReviewItem) =>
    reviews.some(
      (written) =>
        [written.product?.code, written.product?.variantCode].includes(productCode) &&
        written.rating === rating &&
        (written.comment ?? '').trim() === comment.trim(),
    );
  return wanted.every(isWritten) && reply;
}

/** The same may have been written before, for an order. */
export function* findProductReview(run: Run, productCode: string, comment: string): Steps<Reply | false> {
  const path = { username: run.userId };
  const reply = yield* send(run, { record: ApiEndpoints.productReviewByUsername, path, lists });
  const { reviews = [] }: PaginatedReviewList = reply.data;
  const isThis = ({ product, comment: written, date }: (typeof reviews)[number]) =>
    [product?.code, product?.variantCode].includes(productCode) && written === comment && !isOlder(run, date);
  return reviews.some(isThis) && reply;
}

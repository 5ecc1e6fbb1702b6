import type { OrderRecord } from '@/records/order';
import type { ProductWsDTO } from '@/records/product';
import type { ProductReview } from '@/records/review';
import { ask } from '@/store/ask';
import { OrderReviewActions } from '@/store/order-review/actions';

export interface OrderRow {
  /** The entry's index in the order: an order may contain a product twice. */
  index: number;
  product?: ProductWsDTO;
  review?: ProductReview;
}

/** The order's products, first those without a review. */
export function orderRows({ entries }: OrderRecord, reviews: ProductReview[]): OrderRow[] {
  const rows = (entries ?? []).map(({ product }, index): OrderRow => {
    const review = reviews.find((one) => one.product?.code === product?.code);
    return { index, product, review };
  });
  return [...rows.filter(({ review }) => !review), ...rows.filter(({ review }) => review)];
}

export async function loadReviewsOf({ code = '' }: OrderRecord): Promise<ProductReview[]> {
  const answer = await ask((done, failed) =>
    OrderReviewActions.getReviewsByOrder({ orderId: code, isReviewed: true }, done, failed),
  );
  return answer?.reviews ?? [];
}

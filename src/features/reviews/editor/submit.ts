import { Keyboard } from 'react-native';
import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { showFailure } from '@/flows/show-failure';
import { ask } from '@/store/ask';
import { dispatch } from '@/store/current-store';
import { OrderReviewActions } from '@/store/order-review/actions';
import { ProductReviewActions } from '@/store/product-review/actions';
import { useOneAtATime } from '@/ui/buttons/use-one-at-a-time';
import { type Draft, orderReviewOf } from './draft';

export const reportSubmit = (productCode: string, { comment }: Draft) =>
  FaEventLog.sendFAEventLog(FaEventName.AT_PRODUCT_REVIEW_SUBMIT, {
    product_id: productCode,
    character_length: comment.length,
  });

/** Handles a submit button: one press at a time, and a failure is shown while the draft stays. */
export const useSubmit = (send: () => Promise<void>) =>
  useOneAtATime(async () => {
    Keyboard.dismiss();
    await send().catch(showFailure);
  });

export async function sendOrderReview(draft: Draft, productCode: string, orderCode: string): Promise<void> {
  const review = orderReviewOf(draft, productCode, orderCode);
  await ask((done, failed) => ProductReviewActions.createReviewsWithOrderCode(orderCode, review, true, done, failed));
  // The account tab and the review lists read their counts from the store.
  dispatch(OrderReviewActions.getCustomerUnreviewedOrder());
  dispatch(OrderReviewActions.getProductReviewByUsername());
}

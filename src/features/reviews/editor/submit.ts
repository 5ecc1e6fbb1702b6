import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { Dialogs } from '@/alerts/dialogs';
import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { InsiderStringKey } from '@/analytics/insider-string-key';
import { InsiderTracker } from '@/analytics/insider-tracker';
import { NavigationService } from '@/navigation/navigation-service';
import type { NetworkError } from '@/network/network-error';
import { ask } from '@/store/ask';
import { dispatch } from '@/store/current-store';
import { OrderReviewActions } from '@/store/order-review/actions';
import { ProductReviewActions } from '@/store/product-review/actions';
import { useOneAtATime } from '@/ui/buttons/use-one-at-a-time';
import { type Draft, orderReviewOf, productReviewOf } from './draft';

const TOAST_TIME = 1000;

export const reportSubmit = (productCode: string, { comment }: Draft) =>
  FaEventLog.sendFAEventLog(FaEventName.AT_PRODUCT_REVIEW_SUBMIT, {
    product_id: productCode,
    character_length: comment.length,
  });

/** The press on a submit button: one at a time, and a failure is told while the draft stays. */
export const useSubmit = (send: () => Promise<void>) =>
  useOneAtATime(async () => {
    Keyboard.dismiss();
    await send().catch((error?: Partial<NetworkError>) => Dialogs.showApiError(error?.getMessage?.()));
  });

export async function sendOrderReview(draft: Draft, productCode: string, orderCode: string): Promise<void> {
  const review = orderReviewOf(draft, productCode, orderCode);
  await ask((done, failed) => ProductReviewActions.createReviewsWithOrderCode(orderCode, review, true, done, failed));
  // The account tab and the review lists count from the store.
  dispatch(OrderReviewActions.getCustomerUnreviewedOrder());
  dispatch(OrderReviewActions.getProductReviewByUsername());
}

/** Submits a review that belongs to no order. The page shows its toast while `isSent`, and then closes. */
export function useProductReviewSubmit(productCode: string, draft: Draft, onWritten?: () => void) {
  const [isSent, setSent] = useState(false);
  const submit = useSubmit(async () => {
    if (isSent) return;
    const answer = ask((done, failed) =>
      ProductReviewActions.submitProductReview(productCode, productReviewOf(draft), done, failed),
    );
    reportSubmit(productCode, draft);
    InsiderTracker.sendEvent(InsiderStringKey.inappReviewGo);
    await answer;
    setSent(true);
    onWritten?.();
  });

  useEffect(() => {
    if (!isSent) return;
    const timer = setTimeout(() => NavigationService.pop(), TOAST_TIME);
    return () => clearTimeout(timer);
  }, [isSent]);
  return { submit, isSent };
}

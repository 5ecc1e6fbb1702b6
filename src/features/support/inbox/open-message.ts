import { showFailure } from '@/flows/show-failure';
import { NavigationService } from '@/navigation/navigation-service';
import { OrderHistoryHelper as Order } from '@/rules/orders/order-history-helper';
import { ask } from '@/store/ask';
import { dispatch } from '@/store/current-store';
import { InboxActions } from '@/store/inbox/actions';
import type { InboxMessage } from '@/store/inbox/slice';
import { OrderHistoryActions } from '@/store/order-history/actions';

/** A failure needs no alert: the message can still be read, and stays unread in the list. */
export function markRead({ id, status }: InboxMessage, onMarked?: () => void): void {
  if (status === 'unread') dispatch(InboxActions.postInboxUpdate([id], 'READ', onMarked));
}

/** An invitation to review an order is replaced by the review form, if the shopper is still on it. */
export async function followInvitation(message: InboxMessage, isShown: () => boolean): Promise<void> {
  const { landingType, langingRefVal: code } = message;
  if (landingType !== 'PRODUCT_REVIEW' || !code) return;
  try {
    const order = await ask((done, failed) => OrderHistoryActions.getOrderHistoryDetails({ code }, done, failed));
    if (!order?.code || [order.status, order.properStatus].includes('CHECKED_INVALID') || !isShown()) return;
    NavigationService.replace('my_account_ratingreview_details', {
      orderHistoryDetails: order,
      orderNo: Order.getOrderCode(order) ?? '',
      orderDateTime: Order.getOrderCreateDate(order),
    });
  } catch (error) {
    if (isShown()) showFailure(error);
  }
}

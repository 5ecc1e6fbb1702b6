/*
 * Fetches one order through the callback-style history action and hands it out as a promise.
 */
import type { OrderRecord } from '@/records/order';
import { ask } from '@/store/ask';
import { OrderHistoryActions } from '@/store/order-history/actions';

/** The order's full record. Rejects when there is none. */
export async function loadOrder(code: string | undefined): Promise<OrderRecord> {
  if (!code) throw new Error('No order is named');
  const order = await ask((done, failed) => OrderHistoryActions.getOrderHistoryDetails({ code }, done, failed));
  // An answer may succeed and still be empty, so only a record with a code counts.
  if (!order?.code) throw new Error('The answer holds no order');
  return order;
}

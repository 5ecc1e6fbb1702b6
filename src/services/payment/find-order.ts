import { DateUtils } from '@/basics/date-utils';
import { ApiEndpoints } from '@/network/api-endpoints';
import type { OrderRecord } from '@/records/order';
import type { OrderContents } from '@/records/order-payment';
import { holdsContents } from '@/rules/orders/order-contents';
import { send } from '../engine/define-calls';
import type { Run } from '../engine/run';
import type { Steps } from '../engine/steps';
import { readOrder } from '../orders/order-results';

/** The app knows the server's time to a second or two. */
const clockTolerance = 3000;
const notPlaced = ['CANCELLED', 'CHECKED_INVALID'];

/**
 * The order that a press has placed: one that is newer, and holds what was ordered. Rewards, top-ups and what another
 * device has ordered are in the same list. `previous` is the member's last order before the press.
 */
export function* findOrder(
  run: Run,
  { placedAt, contents }: { placedAt: number; contents?: OrderContents },
  previous?: string,
): Steps<OrderRecord | undefined> {
  if (!contents) return undefined;
  const { data: list } = yield* send(run, {
    record: ApiEndpoints.getOnlineOrderHistoryApi,
    path: { fields: 'FULL', currentPage: 0, pageSize: 5, sort: 'byDate' },
    lists: ['orders', 'orders.entries?'],
  });
  for (const order of list.orders as OrderRecord[]) {
    if (previous && order.code === previous) return undefined;
    const isNewer = DateUtils.convertISO8601ToTimestamp(order.placed) > placedAt - clockTolerance;
    if (!order.code || !isNewer || notPlaced.includes(order.status ?? '')) continue;
    // Not every backend lists an order's lines.
    const whole = order.entries ? order : yield* readOrder(run, order.code);
    if (holdsContents(whole, contents)) return whole;
  }
  return undefined;
}

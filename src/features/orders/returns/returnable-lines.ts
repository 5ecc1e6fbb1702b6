import { asList } from '@/basics/as-list';
import type { OrderRecord } from '@/records/order';
import { getLatestReturnRequest, hasReturns } from '@/rules/orders/returns';
import { type Delivery, deliveriesOf } from '../deliveries/deliveries';
import { withLines } from '../selection/selection';

/** A request returns one unit of each of its products. */
export const RETURNED_UNITS = 1;

/** Every ordered line, whether or not the shop still sells it; for an order with a draft, the draft's lines. */
export function returnableLines(order: OrderRecord): Delivery[] {
  const drafted = asList(getLatestReturnRequest(order).returnEntries).map(({ orderEntry }) => orderEntry?.entryNumber);
  return withLines(deliveriesOf(order), ({ entry }) => !hasReturns(order) || drafted.includes(entry.entryNumber)).map(
    (group) => ({ ...group, lines: group.lines.map((line) => ({ ...line, quantity: RETURNED_UNITS })) }),
  );
}

import type { OrderRecord } from '@/records/order';
import { canReturn, isDraft, returnsOfLine } from '@/rules/orders/returns';
import { type Delivery, type DeliveryLine, deliveriesOf } from '../deliveries/deliveries';
import { withLines } from '../selection/selection';

/** A request returns one unit of each of its products. */
export const RETURNED_UNITS = 1;

export const hasDraft = (order: OrderRecord): boolean => Boolean(order.returnRequests?.some(isDraft));

/** The lines that can be returned, whether or not the shop still sells them; for an order with a draft, the draft's. */
export function returnableLines(order: OrderRecord): Delivery[] {
  const isOffered = hasDraft(order)
    ? ({ entry }: DeliveryLine) => returnsOfLine(order, entry).some(isDraft)
    : ({ entry }: DeliveryLine) => canReturn(order, entry);
  return withLines(deliveriesOf(order), isOffered).map((group) => ({
    ...group,
    lines: group.lines.map((line) => ({ ...line, quantity: RETURNED_UNITS })),
  }));
}

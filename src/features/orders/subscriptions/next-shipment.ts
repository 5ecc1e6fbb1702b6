import { asList } from '@/basics/as-list';
import { DateUtils } from '@/basics/date-utils';
import type { MasterOrder } from '@/records/purchases';

/** The statuses of a delivery before it arrives. */
const steps = ['ORDER_RECEIVED', 'PROCESSING', 'PACKING', 'SHIPPING'];
const arrived = ['DELIVERED', 'COLLECTED'];
/** Ended without arriving: their date says nothing about the next shipment. */
const failed = ['CANCELLED', 'CANCELLING', 'DELIVERY_FAILURE', 'NO_SHOW'];
const IDLE = 'WAITING';

export interface NextShipment {
  /** The next shipment, if known. */
  status?: string;
  date?: string;
}

/** Determined by the first delivery that is still in progress. */
export function nextShipment({ childOrderDataList, deliveryMode }: MasterOrder): NextShipment {
  const children = asList(childOrderDataList);
  let date: string | undefined;
  for (const [index, { orderStatus: status, captureDate }] of children.entries()) {
    // Not ordered yet: it becomes the next one once those before it have ended.
    if (!status) return { date: index > 0 ? captureDate : undefined };
    const step = steps.indexOf(status);
    if (step === 0 && index > 0) return { status, date: captureDate };
    const arrival = deliveryMode?.type === 'HOME' ? 'DELIVERED' : 'COLLECTED';
    if (step >= 0) return { status: steps[step + 1] ?? arrival, date: captureDate };
    const hasEnded = arrived.includes(status) || failed.includes(status);
    if (status === 'SUSPENDED' || (hasEnded && index === children.length - 1)) return { status: IDLE };
    date = failed.includes(status) ? undefined : captureDate;
  }
  return { date };
}

/** No further delivery will be ordered. One that was under way still arrives. */
export function isCancelled({ childOrderDataList }: MasterOrder): boolean {
  const statuses = asList(childOrderDataList).map(({ orderStatus }) => orderStatus);
  return statuses.at(-1) === 'CANCELLED' && statuses.every(Boolean);
}

const asNumber = (date: string | number) => Number(DateUtils.convertDateToNewFormat(date, 'YYYYMMDD'));

/** A day is to come, today included. That of a delivery under way has mostly passed: it is the day of its order. */
export const isToCome = (date: string | undefined, now: number): date is string =>
  date !== undefined && asNumber(date) >= asNumber(now);

/** The day of the next shipment that has not left yet. */
export function nextShipmentDay(order: MasterOrder, now: number): string | undefined {
  if (isCancelled(order)) return undefined;
  const planned = asList(order.childOrderDataList).flatMap(({ orderStatus, captureDate }) =>
    orderStatus ? [] : captureDate,
  );
  return [nextShipment(order).date, ...planned].find((date) => isToCome(date, now));
}

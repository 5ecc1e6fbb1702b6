import { asList } from '@/basics/as-list';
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

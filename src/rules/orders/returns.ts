import type { ReturnRequest } from '@/records/order';
import type { Order } from './delivery-kind';

/** Callers may read the result's fields without a check: without returns it is an empty record. */
export function getLatestReturnRequest(order: Order): ReturnRequest {
  const requests = order?.returnRequests;
  if (!Array.isArray(requests) || requests.length === 0) return {};
  const newestFirst = [...requests].sort((a, b) => {
    if (!a.creationTime || !b.creationTime || a.creationTime === b.creationTime) return 0;
    return a.creationTime > b.creationTime ? -1 : 1;
  });
  return newestFirst[0] ?? {};
}

export const getOrderIsReturned = (order: Order): boolean =>
  ['PAYMENT_REVERSED', 'PAYMENT_REVERSAL_FAILED'].includes(getLatestReturnRequest(order).status ?? '');

export const hasReturns = (order: Order): boolean => Boolean(order?.returnRequests?.length);

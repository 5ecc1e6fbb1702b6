import type { OrderedEntryWsDTO, ReturnRequest } from '@/records/order';
import { lineAllows } from '@/rules/kinds';
import type { Order } from './delivery-kind';
import type { OrderHistoryStatusType } from './order-enums';

type LineOfOrder = Pick<OrderedEntryWsDTO, 'entryNumber'>;

function newestFirst(order: Order): ReturnRequest[] {
  const requests = order?.returnRequests;
  if (!Array.isArray(requests)) return [];
  return [...requests].sort((a, b) => {
    if (!a.creationTime || !b.creationTime || a.creationTime === b.creationTime) return 0;
    return a.creationTime > b.creationTime ? -1 : 1;
  });
}

/** Callers may read the result's fields without a check: without returns it is an empty record. */
export const getLatestReturnRequest = (order: Order): ReturnRequest => newestFirst(order)[0] ?? {};

/** The goods are back with the chain. Whether the money is with the member is told by `isRefundFailed`. */
export const isReturned = ({ status = '' }: ReturnRequest): boolean =>
  ['PAYMENT_REVERSED', 'PAYMENT_REVERSAL_FAILED'].includes(status);
export const isRefundFailed = ({ status }: ReturnRequest): boolean => status === 'PAYMENT_REVERSAL_FAILED';
export const isRefused = ({ status }: ReturnRequest): boolean => status === 'REJECTED';
export const isDraft = ({ status }: ReturnRequest): boolean => status === 'DRAFT';

/** What a member is told of a request. Undefined without one. */
export function returnRequestStatus(request: ReturnRequest): OrderHistoryStatusType | undefined {
  if (!request.status) return undefined;
  if (isReturned(request)) return 'ORDER_RETURNED';
  if (isRefused(request)) return 'REJECTED';
  return isDraft(request) ? 'CONFIRMING' : 'RETURNING';
}

export const getOrderIsReturned = (order: Order): boolean => isReturned(getLatestReturnRequest(order));

export const hasReturns = (order: Order): boolean => Boolean(order?.returnRequests?.length);

export const isReturnOf = ({ returnEntries }: ReturnRequest, { entryNumber }: LineOfOrder): boolean =>
  Boolean(returnEntries?.some(({ orderEntry }) => orderEntry?.entryNumber === entryNumber));

/** The requests that return a unit of this line, the newest first. */
export const returnsOfLine = (order: Order, line: LineOfOrder): ReturnRequest[] =>
  newestFirst(order).filter((request) => isReturnOf(request, line));

/** The member still has a unit of this line: a refused return leaves it with them. */
export const isKept = (order: Order, line: OrderedEntryWsDTO): boolean =>
  (line.quantity ?? 1) > returnsOfLine(order, line).filter((request) => !isRefused(request)).length;

/** A request returns one unit of each of its lines, so a line of several units takes several, one after the other. */
export const hasUnitsLeft = (order: Order, line: OrderedEntryWsDTO): boolean =>
  (line.quantity ?? 1) > returnsOfLine(order, line).length && lineAllows(line, 'return', order);

/** A draft has to be confirmed before the next request. */
export const canReturn = (order: Order, line: OrderedEntryWsDTO): boolean =>
  Boolean(order?.returnable) && !newestFirst(order).some(isDraft) && hasUnitsLeft(order, line);

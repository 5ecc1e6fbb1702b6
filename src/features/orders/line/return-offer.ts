import type { OrderedEntryWsDTO, OrderRecord } from '@/records/order';
import { getLatestReturnRequest, getOrderIsReturned, hasReturns } from '@/rules/orders/returns';

export interface ReturnOffer {
  labelKey: string;
  /** The request was sent, and can only be viewed. */
  isReviewReturnOrder: boolean;
  formId: string;
}

export const isInLatestReturn = (order: OrderRecord, { entryNumber }: OrderedEntryWsDTO): boolean =>
  Boolean(
    getLatestReturnRequest(order).returnEntries?.some(({ orderEntry }) => orderEntry?.entryNumber === entryNumber),
  );

export const isRefunded = (order: OrderRecord, line: OrderedEntryWsDTO): boolean =>
  getOrderIsReturned(order) && isInLatestReturn(order, line);

/** What the member can do about returning a line: begin a request, confirm its draft, or view it. */
export function returnOfferOf(order: OrderRecord, line: OrderedEntryWsDTO): ReturnOffer | undefined {
  const isCash = Boolean(order.amountToPay?.value) && order.paymentMode?.paymentModeGroup === 'CASH';
  const form = (step: string) => `mobile${step}ReturnRequest${isCash ? 'Cash' : 'NonCash'}RefundForm`;
  const offer = (name: string, formId: string) => ({
    labelKey: `orderHistory_detail_label_${name}`,
    isReviewReturnOrder: formId === '',
    formId,
  });
  if (!hasReturns(order)) return order.returnable ? offer('return', form('Create')) : undefined;
  if (!isInLatestReturn(order, line)) return undefined;
  const isDraft = getLatestReturnRequest(order).status === 'DRAFT';
  return isDraft ? offer('confirm_return', form('Confirm')) : offer('review_return', '');
}

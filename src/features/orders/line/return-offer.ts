import type { OrderedEntryWsDTO, OrderRecord } from '@/records/order';
import {
  canReturn,
  hasUnitsLeft,
  isDraft,
  isRefundFailed,
  isRefused,
  isReturned,
  returnsOfLine,
} from '@/rules/orders/returns';

export interface ReturnOffer {
  labelKey: string;
  /** The request was sent, and can only be viewed. */
  isReviewReturnOrder: boolean;
  formId: string;
}

/** What became of the money for a line that was returned. */
export function refundOf(order: OrderRecord, line: OrderedEntryWsDTO): 'arranged' | 'failed' | undefined {
  const [latest = {}] = returnsOfLine(order, line);
  if (!isReturned(latest)) return undefined;
  return isRefundFailed(latest) ? 'failed' : 'arranged';
}

/** What the member can do about returning a line: view its request or confirm the draft, and ask for the next unit. */
export function returnOffersOf(order: OrderRecord, line: OrderedEntryWsDTO): ReturnOffer[] {
  const isCash = Boolean(order.amountToPay?.value) && order.paymentMode?.paymentModeGroup === 'CASH';
  const form = (step: string) => `mobile${step}ReturnRequest${isCash ? 'Cash' : 'NonCash'}RefundForm`;
  const offer = (name: string, formId: string) => ({
    labelKey: `orderHistory_detail_label_${name}`,
    isReviewReturnOrder: formId === '',
    formId,
  });
  const [latest] = returnsOfLine(order, line);
  const offers: ReturnOffer[] = [];
  if (latest && isDraft(latest)) offers.push(offer('confirm_return', form('Confirm')));
  else if (latest && !isReturned(latest)) offers.push(offer('review_return', ''));
  if (canReturn(order, line)) offers.push(offer(latest ? 'return_next' : 'return', form('Create')));
  return offers;
}

/** The backend takes no further request while one is under way: the customer service has to help with the other units. */
export function needsHelpWithRest(order: OrderRecord, line: OrderedEntryWsDTO): boolean {
  const [latest] = returnsOfLine(order, line);
  const isUnderWay = latest && !isDraft(latest) && !isReturned(latest) && !isRefused(latest);
  return Boolean(isUnderWay && !order.returnable && hasUnitsLeft(order, line));
}

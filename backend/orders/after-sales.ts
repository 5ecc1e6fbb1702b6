import type { ReturnReview } from '@/records/order';
import type { Call, Calls } from '../call';
import { findOrder, orderRecord } from '../calls/orders';
import type { Values } from '../forms/define';
import { notFound, Refusal } from '../refusal';
import type { Order } from '../state/orders';

/** The numbers of the order's lines that hold these products. */
function linesWith(call: Call, order: Order, codes: unknown[]): number[] {
  const { entries = [] } = orderRecord(call, order);
  return codes.map((code) => {
    const number = entries.find(({ product }) => product?.code === code)?.entryNumber;
    if (number === undefined) throw new Refusal('E141004', `The order holds no product ${code}`);
    return number;
  });
}

export type ReturnStep = 'Create' | 'Confirm';

/** An order has one request: a new one once it has arrived, or its draft with no other than the draft's lines. */
export function checkReturn(call: Call, step: ReturnStep, { orderCode }: Values) {
  const order = findOrder(call, orderCode);
  const isOpen = step === 'Create' ? order.steps === 5 && !order.returnStatus : order.returnStatus === 'DRAFT';
  if (!isOpen) throw new Refusal('E141003', 'This order cannot be returned');
  const sent: { product?: { code?: string } }[] = Array.isArray(call.body.returnEntries) ? call.body.returnEntries : [];
  const lines = linesWith(call, order, [...new Set(sent.map(({ product }) => product?.code))]);
  const isDrafted = (line: number) => step === 'Create' || order.returned?.lines.includes(line);
  if (lines.length === 0 || !lines.every(isDrafted)) throw new Refusal('E141004', 'These products cannot be returned');
  return { order, lines };
}

export function requestReturn(call: Call, step: ReturnStep, values: Values) {
  const { order, lines } = checkReturn(call, step, values);
  order.status = 'IN_RETURN_PROGRESS';
  order.returnStatus = 'APPROVAL_PENDING';
  order.returned = { lines, reason: values.returnReason ?? '', comment: values.comment ?? '', at: call.shop.now() };
  return { code: `R${order.cart.code}` };
}

export function enquire(call: Call, { orderNumber, productCode = '', subject = '', message = '' }: Partial<Values>) {
  const order = findOrder(call, orderNumber);
  if (!message.trim()) throw new Refusal('E141006', 'An enquiry needs a message');
  const productCodes = productCode.split(/, ?/).filter(Boolean);
  linesWith(call, order, productCodes);
  order.enquiries ??= [];
  const code = `Q${order.cart.code}-${order.enquiries.length + 1}`;
  order.enquiries.push({ code, subject, message, productCodes, photos: call.body.productImageList?.length ?? 0 });
  return { code };
}

export const afterSalesCalls: Calls = {
  submitOrderEnquiryApi: (call) => enquire(call, call.body),
  getOnlineReturnOrderReview(call): ReturnReview {
    const order = findOrder(call, call.path.code?.replace(/^R/, ''));
    if (!order.returned) throw notFound('Return');
    const { lines, reason, comment } = order.returned;
    const record = orderRecord(call, order);
    const entries = record.entries?.filter(({ entryNumber = -1 }) => lines.includes(entryNumber));
    return {
      returnEntries: entries?.map((orderEntry) => ({ orderEntry })),
      returnType: 'REFUND',
      returnReason: reason,
      comment,
      returnAddress: record.deliveryAddress,
      order: record,
    };
  },
};

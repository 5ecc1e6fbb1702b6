import { asList } from '@/basics/as-list';
import { marketFacts } from '@/config/market-facts';
import type { ImageRecord } from '@/flows/gallery-helper';
import { loadOrder } from '@/flows/load-order';
import type { OrderRecord } from '@/records/order';
import { OrderHistoryHelper as Order } from '@/rules/orders/order-history-helper';
import { ask } from '@/store/ask';
import { OrderHistoryActions } from '@/store/order-history/actions';
import type { EnquiryParams } from '../open-enquiry';
import { dataAddressOf } from './attachment-rules';

export interface EnquiryFacts {
  order: OrderRecord;
  email: string;
  /** Empty where the member is not asked for one. */
  subjects: string[];
}

/** What the member fills in. */
export interface EnquiryDraft {
  /** Undefined while all of the order's are selected, as they are at first. */
  productCodes?: string[];
  subject: string;
  message: string;
  photos: ImageRecord[];
}

const asksForSubject = () => marketFacts().hasDetailedEnquiries;

/** An enquiry can be sent without them. */
async function loadSubjects(): Promise<string[]> {
  if (!asksForSubject()) return [];
  const answer = await ask((done, failed) => OrderHistoryActions.getFieldOptionEnquirySubject(done, failed)).catch(
    () => undefined,
  );
  return asList(answer?.fieldOptions).flatMap(({ label }) => label || []);
}

export async function loadEnquiryFacts({ orderDetailsData, orderCode }: EnquiryParams): Promise<EnquiryFacts> {
  const [order, subjects] = await Promise.all([orderDetailsData ?? loadOrder(orderCode), loadSubjects()]);
  return { order, subjects, email: await Order.getOrderEmail(order) };
}

export const tickedCodes = (order: OrderRecord, draft: EnquiryDraft): string[] =>
  draft.productCodes ?? [...new Set(asList(order.entries).flatMap(({ product }) => product?.code || []))];

export async function sendEnquiry({ order, email }: EnquiryFacts, draft: EnquiryDraft): Promise<void> {
  const enquiry = {
    firstName: Order.getOrderFirstName(order) ?? '',
    lastName: Order.getOrderLastName(order) ?? '',
    email,
    mobile: Order.getOrderMobileNumber(order) ?? '',
    mobileCountryCode: Order.getOrderMobileNumberCountryCode(order) ?? '',
    subject: asksForSubject() ? draft.subject : 'OrderEnquiry',
    orderNumber: Order.getOrderCode(order) ?? '',
    productCode: tickedCodes(order, draft).join(','),
    message: draft.message,
    captcha: '',
    productImageList: await Promise.all(draft.photos.map(dataAddressOf)),
  };
  await ask((done, failed) => OrderHistoryActions.submitOrderEnquiry(enquiry, done, failed));
}

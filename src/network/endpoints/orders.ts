import type { FieldOptionList } from '@/records/app-config';
import type { OrderPage, OrderRecord, ReturnReview } from '@/records/order';
import type { PlaceOrderResponse } from '@/records/order-payment';
import type { MasterOrderPage, Receipt, StoreOrder, SubscriptionRecord } from '@/records/purchases';
import type { Empty } from '../endpoint-record';
import { cart, commerce, json, memberData, site, user } from './calls';

/** Orders once they are placed, receipts and subscriptions. */
export const orderEndpoints = {
  getOnlineOrderHistoryApi: commerce.get<OrderPage>(
    `${user}/orders?fields={fields}&currentPage={currentPage}&pageSize={pageSize}&sort={sort}`,
  ),
  getStoreOrderHistoryApi: commerce.get<{ orderHistory?: StoreOrder[] }>(
    `${user}/storeOrders?fields={fields}&startDate={startDate}&endDate={endDate}`,
  ),
  getOrderHistoryDetails: commerce.get<OrderRecord>(`${user}/orders/{code}?fields={fields}`),
  cancelOrder: commerce.post<OrderRecord>(`${user}/orders/cancel?fields={fields}`, json),
  getOnlineReturnOrderReview: commerce.get<ReturnReview>(`${user}/orders/{code}/returnReview?fields={fields}`),
  submitOrderEnquiryApi: commerce.post<{ code?: string }>(`${site}/orderEnquiries`, json),
  getFieldOptionEnquirySubject: commerce.get<FieldOptionList>(`${site}/fieldOptions/ENQUIRY_SUBJECT`),
  getSubscriptionHistoryApi: commerce.get<MasterOrderPage>(`${site}/users/current/subscriptions`),
  getSubscriptionHistoryApiHK: commerce.get<{ subscriptionHistories?: SubscriptionRecord[] }>(
    `${user}/subscriptionOrders?fields={fields}`,
  ),
  getDigitalReceiptApi: memberData.get<unknown, { DRInfos?: Receipt[] }>(
    '/digitalReceipt/list?currentPage={currentPage}',
  ),
  patchDigitalReceiptFlagApi: commerce.patch<Empty>(`${user}/digitalReceipt`, json),

  placeOrderCheckoutApi: commerce.post<PlaceOrderResponse>(`${user}/orders`),
  getOrderPaySuccessApi: commerce.get<{ success?: boolean }>(`${user}/orders/{code}/paid`),
  verifyBackEndReturnApi: commerce.post<{ success?: boolean }>(`${site}/payments/{pspCode}/backEndReturn`, json),
  verifyFrontEndReturnApi: commerce.post<{ success?: boolean }>(`${site}/payments/frontEndReturn`, json),
  postNotifyFromPaymentApi: commerce.post<Empty>(`${site}/payments/{pspCode}/notify`),
  putLivestreamCloseAPI: commerce.put<Empty>(`${cart}/liveStream`, json),
};

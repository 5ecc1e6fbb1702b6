import { cart, commerce, json, middleware, site, user } from './calls';

/** Orders once they are placed, receipts and subscriptions. */
export const orderEndpoints = {
  getOnlineOrderHistoryApi: commerce.get(
    `${user}/orders?fields={fields}&currentPage={currentPage}&pageSize={pageSize}&sort={sort}`,
  ),
  getStoreOrderHistoryApi: commerce.get(`${user}/storeOrders?fields={fields}&startDate={startDate}&endDate={endDate}`),
  getOrderHistoryDetails: commerce.get(`${user}/orders/{code}?fields={fields}`),
  cancelOrder: commerce.post(`${user}/orders/cancel?fields={fields}`, json),
  getOnlineReturnOrderReview: commerce.get(`${user}/orders/{code}/returnReview?fields={fields}`),
  submitOrderEnquiryApi: commerce.post(`${site}/orderEnquiries`, json),
  getFieldOptionEnquirySubject: commerce.get(`${site}/fieldOptions/ENQUIRY_SUBJECT`),
  getSubscriptionHistoryApi: commerce.get(`${site}/users/current/subscriptions`),
  getSubscriptionHistoryApiHK: commerce.get(`${user}/subscriptionOrders?fields={fields}`),
  getDigitalReceiptApi: middleware.get('/digitalReceipt/list?currentPage={currentPage}'),
  patchDigitalReceiptFlagApi: commerce.patch(`${user}/digitalReceipt`, json),

  placeOrderCheckoutApi: commerce.post(`${user}/orders`),
  getOrderPaySuccessApi: commerce.get(`${user}/orders/{code}/paid`),
  verifyBackEndReturnApi: commerce.post(`${site}/payments/{pspCode}/backEndReturn`, json),
  verifyFrontEndReturnApi: commerce.post(`${site}/payments/frontEndReturn`, json),
  postNotifyFromPaymentApi: commerce.post(`${site}/payments/{pspCode}/notify`),
  putLivestreamCloseAPI: commerce.put(`${cart}/liveStream`, json),
};

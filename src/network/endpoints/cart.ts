import { cart, commerce, json, site, user } from './calls';

const saveForLater = `${cart}/nextTimePurchase`;

/** Carts and what happens to them before payment. `{cartId}` is a member's cart code or a guest's cart guid. */
export const cartEndpoints = {
  getAllCartsApi: commerce.get(`${user}/carts`),
  createCartApi: commerce.post(`${user}/carts`),
  getACartApi: commerce.get(cart),
  getMiniACartApi: commerce.get(cart),
  deleteCartApi: commerce.delete(cart),
  setCartUsageForACart: commerce.put(`${cart}/usage`),
  getCartCountApi: commerce.get(`${cart}/count`),
  validateCart: commerce.post(`${cart}/validate`, json),
  // The bag waits for it, and opens without it when it fails.
  updateClpeApi: commerce.post(`${cart}/clpe`, { ...json, timeout: 10_000 }),
  createGuestUserApi: commerce.put(`${cart}/email`, json),

  cartsEntriesApi: commerce.post(`${cart}/entries`, json),
  addProductToCartApi: commerce.post(`${cart}/entries/form`),
  addProductToCartByDTOApi: commerce.post(`${cart}/entries/dto`, json),
  getCartEntryDetailsApi: commerce.get(`${cart}/entries/{entryNumber}`),
  updateEntryDetailApi: commerce.patch(`${cart}/entries/{entryNumber}`),
  updateEntryDetailByDTOApi: commerce.patch(`${cart}/entries`, json),
  setEntryDetailByDTOApi: commerce.put(`${cart}/entries`, json),
  deleteCartEntryAPi: commerce.delete(`${cart}/entries/{entryNumber}`),
  updateProductsQuantityApi: commerce.post(`${cart}/entries/batch?fields=DEFAULT`, json),
  batchAddCartEntriesFromCart: commerce.post(`${cart}/entries/fromCart?fromCartId={fromCartId}`),
  validateEntriesCanMove: commerce.get(`${cart}/entries/move`),
  moveEntries: commerce.post(`${cart}/entries/move`, json),
  postGWPSampleApi: commerce.post(`${cart}/gwpSamples/{promoNumber}/{code}?qty={qty}`, json),
  getPromotionBannerList: commerce.get(`${site}/promotions/banners`),
  getRedemptionProductListApi: commerce.get(`${cart}/redemptionProducts`),
  getFreeSampleList: commerce.get(`${cart}/freeSamples`),

  getNextTimePurchaseListApi: commerce.get(`${user}/nextTimePurchase/{cartMode}`),
  moveCartEntriesToNextTimePurchaseApi: commerce.post(saveForLater),
  moveNextTimePurchaseApi: commerce.post(`${saveForLater}/restore`),
  updateNextTimePurchaseApi: commerce.patch(`${saveForLater}/{productCode}`),
  removeNextTimePurchaseApi: commerce.delete(`${saveForLater}/{productCode}`),

  saveCartAPi: commerce.patch(`${cart}/save`, json),
  getSavedcartAPi: commerce.get(`${cart}/savedcart`),
  restoresavedcartApi: commerce.patch(`${cart}/restoresavedcart`, json),
  cloneSavedCartApi: commerce.post(`${cart}/clonesavedcart`, json),
  flagForDeletionAPi: commerce.patch(`${cart}/flagForDeletion`, json),

  createRedemptionCentreCart: commerce.post(`${user}/redemptionCarts`, json),
  addRedemptionProduct: commerce.post(`${user}/redemptionCarts/{cartId}/products/{productCode}`),
  getTop10OrderedMemberRedemptionProducts: commerce.get(`${site}/redemptions/top10`),
  setOrdererInfo: commerce.put(`${cart}/orderer`),
  saveExternalMemberNumber: commerce.put(
    `${site}/users/current/carts/{cartId}/externalMember/{externalMemberNumber}`,
    json,
  ),
  deleteExternalMemberNumber: commerce.delete(`${site}/users/current/carts/{cartId}/externalMember`),

  postUpdateStockInCart: commerce.post(`${cart}/stockReservation`, json),
  getCartDetailsWithStockReservedTime: commerce.get(`${cart}/stockReservation`),
  // With "List" appended, the path returns one estimate for each entry.
  getEstimatedDeliveryTime: commerce.get(`${cart}/estimatedDeliveryTime`),

  getAllDeliveryModesForCart: commerce.get(`${cart}/deliverymodes`),
  getDeliveryModeOfCart: commerce.get(`${cart}/deliverymode`),
  setDeliveryModeApi: commerce.put(`${cart}/deliverymode`),
  removeDeliveryModeApi: commerce.delete(`${cart}/deliverymode`),
  getDeliveryAddress: commerce.get(`${user}/addresses?fields={fields}`),
  setDeliveryAddress: commerce.put(`${cart}/addresses/delivery`),
  removeDeliveryAddressOfCart: commerce.delete(`${cart}/addresses/delivery`),
  setBillingAddress: commerce.put(`${cart}/addresses/billing/{addressId}`),
  getLastusedStore: commerce.get(`${user}/lastUsed/store`),
  // The delivery mode may be empty, so it is no part of the path.
  getLastusedAddress: commerce.get(`${user}/lastUsed/deliveryAddress?deliveryMode={deliveryMode}`),
  getLastusedBillingAddress: commerce.get(`${user}/lastUsed/billingAddress?deliveryMode={deliveryMode}`),
  createInvisibleAddress: commerce.post(`${user}/addresses/invisible`, json),
  getAllTimeslotApi: commerce.get(`${cart}/timeslots`),
  setTimeslotApi: commerce.post(`${cart}/timeslots`, json),
  removeTimeslotApi: commerce.delete(`${cart}/timeslots`),

  applyCouponCodeAPI: commerce.post(`${cart}/coupons/{couponId}`, json),
  removeCouponCodeAPI: commerce.delete(`${cart}/coupons/{couponId}`),
  setInvoiceOptionsModeApi: commerce.put(`${cart}/invoiceOptions`, json),
  createInvoiceOptionsApi: commerce.post(`${cart}/invoiceOptions`, json),
  updateInvoiceOptionsApi: commerce.patch(`${cart}/invoiceOptions`, json),

  createSubscriptionCartApi: commerce.post(`${user}/subscriptionCarts`, json),
  getSubscriptionCartApi: commerce.get(`${user}/subscriptionCarts`),
};

/*
 * Lists one sample call after another for the bag and what surrounds it: lines, codes, delivery,
 * tracking and subscriptions. A sample is a function that takes a success callback, a failure
 * callback and values known only at run time, and hands back what the action creator returns.
 * Where that isn't enough, it is paired with options: `kept` reads from the state what an answer
 * left there, the others mark exceptions. The samples share one bag, so their order matters: a
 * coupon is applied before it is removed, and the prescription to delete is the one that the state
 * holds by then.
 */
import { CartActions as Cart } from '@/store/cart/actions';
import { CartSelectors } from '@/store/cart-selectors';
import { CouponCodeActions } from '@/store/coupon-code/actions';
import { DeliveryActions as Delivery } from '@/store/delivery/actions';
import { FreeSampleActions } from '@/store/free-sample/actions';
import { InvoiceOptionActions as Invoice } from '@/store/invoice-option/actions';
import type { RootState } from '@/store/root-reducer';
import { SubscriptionActions as Subscription } from '@/store/subscription/actions';
import { TimeslotActions } from '@/store/timeslot/actions';
import { picture, type Sample } from './sample';

/**
 * Serves as `kept` for the sample that loads all carts. It gives undefined both when the cart has
 * no `entries` and when the list is empty, so an empty bag looks the same as a missing one.
 */
const firstLine = (state: RootState) => CartSelectors.getCartResponse(state).entries?.[0];
/**
 * Builds the argument of the three `ByDTO` samples. The line is nested and `fields` stands beside
 * it: `entry('400020')` gives an `OrderEntryWsDTO` with that product code and quantity 2, plus
 * `fields: 'FULL'`. It is a function because the code comes from the values given at run time.
 */
const entry = (code: string) => ({ OrderEntryWsDTO: { product: { code }, quantity: 2 }, fields: 'FULL' });
/**
 * The one line that the basket view and the transaction report, each in a list of its own. It
 * names the product by `baseProduct`, not by `code` as the cart samples do, and one piece at 10
 * makes its total 10.
 */
const soldLine = { product: { baseProduct: 'BP_400020' }, basePrice: { value: 10 }, quantity: 1 };
/**
 * Spread first into the shop tracking samples, so that a field written after it would win. The two
 * samples for whole baskets add `items`, a list of lines, while the one for adding to the cart
 * adds `item`, a bare product code.
 */
const shopper = { memberNumber: '', pageId: 'viewItem' };
/**
 * Both subscription cart samples use this, so the cart is read for the same site and user as it
 * was created for just before. Creating also needs `fields`, which is why `full` is spread in
 * beside it there.
 */
const owner = { baseSiteId: 'tvyhk', userId: 'current' };
/**
 * Some samples spread this into a larger argument, others pass the object itself, as the saved
 * cart samples do. Those share one object, so an action creator that changed its argument would
 * change the later samples too.
 */
const full = { fields: 'FULL' };

/**
 * Keep the order when adding a sample. Saving for later shows why: the product is saved, listed,
 * changed to quantity 2, moved back to the bag, saved again and only then removed. Parameters are
 * named after the properties an action creator expects, so the shorthand fits: some take `onFail`,
 * others `onFailure`, and many take both callbacks by position, here `d` and `f`. `|| undefined`
 * makes an empty value count as a missing one. The timeslot's id is worked out when its sample
 * runs: three days ahead, the first ten characters of the UTC date, then `-10`.
 */
export const bagSamples: Sample[] = [
  [(onSuccess, onFail) => Cart.getAllCarts({ onSuccess, onFail }), { kept: firstLine }],
  (getACartSuccess, getACartFailure) => Cart.getACart({ isFull: true, getACartSuccess, getACartFailure }),
  (getMiniACartSuccess, getMiniACartFailure) =>
    Cart.getMiniACart({ isLiveStream: true, getMiniACartSuccess, getMiniACartFailure }),
  [(onSuccess, onFailure) => Cart.mybagInit({ refreshAllCart: true, onSuccess, onFailure }), { neverFails: true }],
  [(d, f) => Cart.validateCart({ validation: 'CART_PAGE' }, d, f), { kept: (s) => s.cart.cartVaildateResponse }],
  () => Cart.updateClpe({}),
  () => Cart.getCartCount(),
  (d, f) => Cart.getAddressDeliveryMappingSelectedStore(true, '999077', d, f),
  [
    (d, f) => Cart.getHomeDeliveryExpressStoreId({ addresslevel2: 'Mong Kok' }, d, f),
    { kept: (s) => s.cart.homeDeliveryExpressId || undefined },
  ],

  // Lines
  (onSuccess, onFail, { code }) => Cart.getCartsEntries({ code, qty: 1, onSuccess, onFail }),
  (onSuccess, onFail) => Cart.updateEntryDetail({ entryNumber: 0, qty: 3, onSuccess, onFail }),
  (onSuccess, onFail) => Cart.deleteCartEntry({ entryNumber: 1, onSuccess, onFail }),
  (d, f, { otherCode }) =>
    Cart.updateProductsQuantity({ orderId: '1', orderEntries: [{ product: { code: otherCode }, quantity: 1 }] }, d, f),
  (_d, _f, { code }) => Cart.updateEntryDetailByDTO(entry(code)),
  (_d, _f, { code }) => Cart.setEntryDetailByDTO(entry(code)),
  (_d, _f, { code }) => Cart.addProductToCartByDTO(entry(code)),
  (onSuccess, _f, { code }) => Cart.addProductToCart({ code, qty: 1, onSuccess }),
  () => Cart.getCartEntryDetails({ entryNumber: 0, ...full }),
  (d, f) => Cart.postGWPSample({ code: '910001', promoNumber: 70001, qty: 0 }, d, f),
  (d) => Cart.getPromotionBannerList({}, d),
  (d, f, { expressCartId }) => Cart.batchAddCartEntriesFromCart({ fromCartId: expressCartId }, d, f),
  (d, f) => Cart.validateEntriesCanMove({}, d, f),
  (d, f) => Cart.moveEntries({ entryNumbers: [1] }, d, f),

  // Saved for later
  (onSuccess, onFail, { code }) => Cart.moveCartEntriesToNextTimePurchase({ productCodes: [code], onSuccess, onFail }),
  [(d, f) => Cart.getNextTimePurchaseList('', d, f), { kept: (s) => s.cart.nexttimepurchase?.orderEntries?.[0] }],
  (onSuccess, _f, { code }) => Cart.updateNextTimePurchase({ productCodes: code, quantity: 2, onSuccess }),
  (onSuccess, onFail, { code }) => Cart.moveNextTimePurchase({ productCodes: [code], onSuccess, onFail }),
  // It is back in the bag, and must be saved once more to be removed.
  (onSuccess, onFail, { code }) => Cart.moveCartEntriesToNextTimePurchase({ productCodes: [code], onSuccess, onFail }),
  (onSuccess, onFailure, { code }) => Cart.removeNextTimePurchase({ productCodes: code, onSuccess, onFailure }),

  // Prescriptions, points and the orderer
  (postCartPrescriptionSuccess, postCartPrescriptionFailure) =>
    Cart.postCartPrescription({ attachments: [picture], postCartPrescriptionSuccess, postCartPrescriptionFailure }),
  [
    (getCartPrescriptionSuccess, getCartPrescriptionFailure) =>
      Cart.getCartPrescription({ getCartPrescriptionSuccess, getCartPrescriptionFailure }),
    { kept: (s) => s.cart.prescription?.prescription?.[0] },
  ],
  (deleteCartPrescriptionSuccess, deleteCartPrescriptionFailure, { state }) =>
    Cart.deleteCartPrescription({
      attachments: state.cart.prescription?.prescription?.[0] ?? { code: '1' },
      deleteCartPrescriptionSuccess,
      deleteCartPrescriptionFailure,
    }),
  (getOrderPrescriptionSuccess, getOrderPrescriptionFailure, { openOrder }) =>
    Cart.getOrderPrescription({ orderId: openOrder, getOrderPrescriptionSuccess, getOrderPrescriptionFailure }),
  (d, f) => Cart.createRedemptionCentreCart({}, d, f),
  // It needs the redemption cart, whose code the store does not keep; the redemption centre's tests send it.
  [(d, f, { cartId }) => Cart.addRedemptionProduct({ cartId, productCode: 'BP_401400' }, d, f), { onlyFailures: true }],
  [
    (d, f) => Cart.getTop10OrderedMemberRedemptionProducts({}, d, f),
    { kept: (s) => s.cart.top10OrderedMemberRedemptionProducts },
  ],
  [() => Cart.getRedemptionProductList(''), { kept: (s) => s.cart.redemption }],
  (d, f) => Cart.setOrdererInfo({ name: 'Mei Lam', cardNumber: 'A1', mobileNumber: '61234500' }, d, f),
  (d, f) => Cart.saveExternalMemberNumber({ externalMemberNumber: '42' }, d, f),
  (d, f) => Cart.deleteExternalMemberNumber({}, d, f),
  () => Cart.createGuestUser({ email: 'lin@example.com' }),

  // Stock, codes and invoices
  (d, f) => Cart.postUpdateStockInCart({ action: 'cartPage' }, d, f),
  (d, f) => Cart.getCartDetailsWithStockReservedTime({}, d, f),
  (d, f) => Cart.getEstimatedDeliveryTime({}, d, f),
  (d, f) => Cart.getEstimatedDeliveryTime({ isList: true }, d, f),
  (d, f) => CouponCodeActions.applyCouponCode('WELCOME10', d, f),
  (d, f) => CouponCodeActions.removeCouponCode('WELCOME10', d, f),
  [() => FreeSampleActions.getFreeSampleList(''), { kept: (s) => s.freeSample.freeSampleList }],
  (onSuccess, onFail) => Invoice.setInvoiceOptions({ carrierType: 'MEMBER', onSuccess, onFail }),
  (onSuccess, onFail) => Invoice.createInvoiceOptions({ carrierType: 'MEMBER', onSuccess, onFail }),
  (onSuccess, onFail) => Invoice.updateInvoiceOptions({ carrierType: 'MEMBER', onSuccess, onFail }),

  // Delivery
  [
    (onSuccess, onFailure) => Delivery.getAllDeliveryModesForCart({ onSuccess, onFailure }),
    { kept: (s) => s.delivery.allDeliveryModes?.zoneDeliveryModeValues?.[0] },
  ],
  (d, f) => Delivery.setDeliveryMode({ deliveryModeId: 'HomeDelivery' }, d, f),
  [
    (onSuccess, onFailure) => Delivery.getDeliveryModeOfCart({ ...full, onSuccess, onFailure }),
    { kept: (s) => s.delivery.deliveryModeOfCart?.deliveryModes?.[0] },
  ],
  [
    (onSuccess, onFailure) => Delivery.getDeliveryAddress({ country: 'HK', onSuccess, onFailure }),
    { kept: (s) => s.delivery.deliveryAddressList?.addresses?.[0] },
  ],
  (d, f, { addressId }) => Delivery.setDeliveryAddress({ addressId }, d, f),
  (d, f, { addressId }) => Delivery.setBillingAddress({ addressId }, d, f),
  (d, f) => Delivery.getLastusedStore(d, f),
  [(d, f) => Delivery.getLastusedAddress('', d, f), { kept: (s) => s.delivery.getLastusedAddressReponse?.id }],
  [
    (d, f) => Delivery.getLastusedBillingAddress('HOME', d, f),
    { leavesBehind: 'a copy of the address that is in no list' },
  ],
  [(d, f) => TimeslotActions.getAllTimeslot({}, d, f), { kept: (s) => s.timeslot.deliverySlotWsDTO?.dateSlots?.[0] }],
  (d, f) =>
    TimeslotActions.setTimeslot({ id: `${new Date(Date.now() + 3 * 86_400_000).toISOString().slice(0, 10)}-10` }, d, f),
  () => TimeslotActions.removeTimeslot(),
  (d, f) => Delivery.removeDeliveryAddressOfCart(undefined, undefined, undefined, d, f),
  () => Delivery.removeDeliveryMode(),

  // Tracking
  () => Cart.setViewBasket({ ...shopper, items: [soldLine] }),
  (_d, _f, { code }) => Cart.setAddToCartToCriteo({ ...shopper, item: code, quantity: 1 }),
  () => Cart.setTrackTransaction({ ...shopper, transactionId: '1', items: [soldLine] }),
  () => Cart.postOmniCheckout({ event: 'checkout' }),
  () => Cart.postOmniPurchase({ event: 'purchase' }),

  // Subscriptions
  (d, f) => {
    // Nests the instance in an object of its own inside the offer, next to the frequency. Both
    // constants are built inside the function, so each call gets fresh objects and nothing is
    // shared with other samples.
    const subscriptionOffer = { frequency: 3, subscriptionInstance: { instance: 1 } };
    // The product is written out here instead of taken from the given `code`, so a change of the
    // given product doesn't reach this sample.
    const parameters = { product: { code: '403200' }, quantity: 1, subscriptionOffer };
    // The body is a block, so the `return` is needed: without it the sample would give undefined
    // instead of the action. The action creator expects everything under the single key
    // `parameters`.
    return Subscription.addSubscriptionProduct({ parameters }, d, f);
  },
  [() => Subscription.createSubscriptionCart({ ...owner, ...full }), { kept: (s) => s.subscription.cartWsDTO?.code }],
  [() => Subscription.getSubscriptionCart(owner), { kept: (s) => s.subscription.cartListWsDTO?.carts?.[0] }],
  (d, f) => Subscription.getSubscriptionHistoryHk({}, d, f),

  // Whole carts, last: some of these leave none behind
  () => Cart.saveCart({ saveCartName: 'Monthly', ...full }),
  () => Cart.getSavedCart(full),
  () => Cart.cloneSavedCart({ name: 'Copy', ...full }),
  () => Cart.patchRestoresavedcart(full),
  () => Cart.flagForDeletion(full),
  [(d, f) => Cart.createCart({}, d, f), { kept: (s) => CartSelectors.cartId(s) || undefined }],
  () => Cart.deleteCart({}),
];

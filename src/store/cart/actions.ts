import { createActions, triplet } from '../create-actions';
import type { CartRequests } from './requests';

const inPayload = ['payload'] as const;
const onFailure = ['payload', 'onSuccess', 'onFailure'] as const;
const onError = ['payload', 'onSuccess', 'onError'] as const;

export const { ActionTypes, Actions: CartActions } = createActions({
  // Loading and creating carts
  ...triplet('getAllCarts', ['payload', 'isFromLogin'], inPayload),
  // `isExpressMode` says which bag was loaded; without it, the current one.
  ...triplet('getACart', inPayload, ['payload', 'isExpressMode']),
  ...triplet('getMiniACart', inPayload, ['payload', 'isExpressMode']),
  // `usage` says which bag the new cart is for; without it, it becomes the current one.
  ...triplet('createCart', ['payload', 'createCartSuccess', 'createCartFailure'], ['payload', 'usage']),
  ...triplet('getCartCount', inPayload, inPayload),
  ...triplet('validateCart', onError, inPayload),
  mybagInit: inPayload,
  updateClpe: inPayload,

  // Entries
  /** Adds a product to the bag. Its name follows the backend's path. */
  getCartsEntries: inPayload,
  // Both say which request is over: its payload leaves the queue.
  getCartsEntriesSuccess: ['payload', 'request'],
  getCartsEntriesFailure: ['error', 'request'],
  ...triplet('deleteCartEntry', inPayload, inPayload),
  ...triplet('updateEntryDetail', inPayload, inPayload),
  ...triplet('updateProductsQuantity', ['payload', 'onSuccess', 'onFail'], inPayload),
  ...triplet('updateEntryDetailByDTO', inPayload, inPayload),
  ...triplet('setEntryDetailByDTO', inPayload, inPayload),
  ...triplet('getCartEntryDetails', inPayload, inPayload),
  ...triplet('addProductToCart', inPayload, inPayload),
  ...triplet('addProductToCartByDTO', inPayload, inPayload),
  ...triplet('postGWPSample', onFailure, inPayload),
  ...triplet('getPromotionBannerList', onFailure, inPayload),
  batchAddCartEntriesFromCart: onFailure,
  validateEntriesCanMove: onFailure,
  moveEntries: onFailure,

  // Saved for later, and saved carts
  ...triplet('getNextTimePurchaseList', onError, inPayload),
  ...triplet('moveCartEntriesToNextTimePurchase', inPayload, inPayload),
  ...triplet('updateNextTimePurchase', inPayload, inPayload),
  ...triplet('moveNextTimePurchase', inPayload, inPayload),
  ...triplet('removeNextTimePurchase', inPayload, inPayload),
  ...triplet('patchRestoresavedcart', inPayload, inPayload),
  ...triplet('cloneSavedCart', inPayload, inPayload),
  ...triplet('flagForDeletion', inPayload, inPayload),
  ...triplet('getSavedCart', inPayload, inPayload),
  ...triplet('saveCart', inPayload, inPayload),
  ...triplet('deleteCart', inPayload, inPayload),

  // Prescriptions, redemption, the orderer and partner cards
  postCartPrescription: inPayload,
  postCartPrescriptionSuccess: inPayload,
  getCartPrescription: inPayload,
  getCartPrescriptionSuccess: inPayload,
  ...triplet('deleteCartPrescription', inPayload, inPayload),
  getOrderPrescription: inPayload,
  ...triplet('createRedemptionCentreCart', onFailure, inPayload),
  ...triplet('addRedemptionProduct', onFailure, inPayload),
  ...triplet('getTop10OrderedMemberRedemptionProducts', onFailure, inPayload),
  ...triplet('getRedemptionProductList', inPayload, inPayload),
  setOrdererInfo: onFailure,
  ...triplet('saveExternalMemberNumber', ['params', 'onSuccess', 'onError'], inPayload),
  ...triplet('deleteExternalMemberNumber', ['params', 'onSuccess', 'onError'], inPayload),
  ...triplet('createGuestUser', inPayload, inPayload),

  // Stock, delivery times and the store that delivers express orders
  postUpdateStockInCart: onFailure,
  getCartDetailsWithStockReservedTime: onFailure,
  getEstimatedDeliveryTime: onFailure,
  ...triplet('getHomeDeliveryExpressStoreId', onError),
  ...triplet('getAddressDeliveryMappingSelectedStore', ['isLogin', 'key', 'onSuccess', 'onFailure'], inPayload),

  // Tracking
  setViewBasket: inPayload,
  setAddToCartToCriteo: inPayload,
  setTrackTransaction: inPayload,
  ...triplet('postOmniCheckout', inPayload, inPayload),
  ...triplet('postOmniPurchase', inPayload, inPayload),

  // Messages between the bag's screens and services
  setIsExpressMode: ['isExpressMode'],
  setIsSubscriptionMode: ['isSubscriptionMode'],
  setAddingCart: ['isAddingCart'],
  setNeedReloadMyBag: ['needReloadMyBag'],
  setLocalExpressStore: ['name', 'storeNumber', 'displayName'],
  mybagInitDone: ['mybagInitDone'],
  updateRedux: ['param'],
}).typed<CartRequests>();

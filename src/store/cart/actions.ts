import type {
  CartModification,
  CartValidationResult,
  CartWsDTO,
  DeliveryEstimate,
  OrderEntryWsDTO,
  PrescriptionList,
} from '@/records/cart';
import type { ServingStores } from '@/records/store';
import { createActions, triplet } from '../create-actions';
import type { Answered, Done, Failed, FailedRaw, NoPayload } from '../request-types';
import type { GuestBag } from './carts';
import type { CartState } from './slice';

/** Without an id a request is about the current cart. */
type InCart = { cartId?: string };
type Fields = { fields?: string };
type PickUpStore = { name?: string } | null;

/** What a line holds. `plan` tells a subscription from the same product bought once, or with another plan. */
export interface LineProduct {
  code: string | undefined;
  plan?: string;
}

/**
 * A line of a bag. The backend knows it by its number, which changes when a line before it is removed, on another device
 * too: with the product the service finds the number that the line has now. Without it the number is sent as it is.
 */
export interface LineName {
  entryNumber: number;
  product?: LineProduct;
}

/** A product on its way into the bag. */
export interface AddToCartPayload {
  code: string | undefined;
  qty: number;
  videoId?: string;
  isLiveStream?: boolean;
  /** Load the quantities again afterwards. */
  callGetACart?: boolean;
  onSuccess?: Answered<CartModification>;
  onFail?: Failed;
}

type Loading = {
  getAllCarts: [
    payload?: {
      isFull?: boolean;
      pageSize?: number;
      currentPage?: number;
      sort?: string;
      /** Also find the store that serves the express bag's address. */
      getNearStore?: boolean;
      skipSetDeliveryMode?: boolean;
      resetStandardModeDelivery?: boolean;
      selectedPickUpStore?: PickUpStore;
      onSuccess?: Answered<{ carts?: CartWsDTO[] }>;
      onFail?: Failed;
    },
    /** Also gives the express bag the store that the guest had chosen. */
    isFromLogin?: boolean,
  ];
  getACart: [
    payload?: InCart & {
      isFull?: boolean;
      isMiniCart?: boolean;
      /** After a sign-out: when the cart cannot be had, the guest gets a new one. */
      isClearUserInfo?: boolean;
      getACartSuccess?: Answered<CartWsDTO>;
      getACartFailure?: FailedRaw;
    },
  ];
  /** Loads the quantities only. */
  getMiniACart: [payload?: InCart & { isLiveStream?: boolean; getMiniACartSuccess?: Done; getMiniACartFailure?: Done }];
  createCart: [
    payload?: GuestBag & {
      /** The codes of the member's carts; without them, those in the store. A new one is told from them. */
      known?: string[];
    },
    createCartSuccess?: Answered<CartWsDTO>,
    createCartFailure?: FailedRaw,
  ];
  getCartCount: [payload?: NoPayload];
  validateCart: [
    payload: InCart & {
      validation: string;
      paymentMode?: string | null;
      paymentDetailsId?: string | null;
      storeId?: string | null;
      useEnrolledCard?: boolean | null;
      /** `onError` is then given the body of the refusal instead of a NetworkError. */
      fullError?: boolean;
    },
    onSuccess?: Answered<CartValidationResult>,
    onError?: FailedRaw,
  ];
  mybagInit: [
    payload: {
      refreshAllCart?: boolean;
      /** Pull to refresh: no overlay. */
      isRefreshing?: boolean;
      isSubscription?: boolean;
      needToTriggerCLPE?: boolean;
      selectedPickUpStore?: PickUpStore;
      validation?: string;
      validateCartonSuccess?: Answered<CartValidationResult>;
      validateCartonFail?: Failed;
      onSuccess?: Done;
      onFailure?: Done;
    },
  ];
  updateClpe: [payload?: InCart];
};

/** The whole line as the backend keeps it; without a number, the one of its product. */
type EntryByDTO = Fields & { OrderEntryWsDTO: OrderEntryWsDTO };

type Entries = {
  /** Adds a product to the bag. Its name follows the backend's path. */
  getCartsEntries: [payload: AddToCartPayload];
  addProductToCart: [payload: Fields & { code: string; qty: number; pickupStore?: string; onSuccess?: Done }];
  addProductToCartByDTO: [payload: EntryByDTO];
  updateEntryDetailByDTO: [payload: EntryByDTO];
  setEntryDetailByDTO: [payload: EntryByDTO];
  getCartEntryDetails: [payload: Fields & { entryNumber: number }];
  /** A line that is no longer there counts as deleted. */
  deleteCartEntry: [payload: InCart & LineName & { onSuccess?: Done; onFail?: Failed }];
  updateEntryDetail: [
    payload: InCart &
      Fields &
      LineName & {
        qty: number;
        pickupStore?: string;
        onSuccess?: Answered<CartModification>;
        onFail?: Failed;
      },
  ];
  updateProductsQuantity: [
    payload: InCart & Fields & { orderId?: string; orderEntries: OrderEntryWsDTO[] },
    onSuccess?: Answered<unknown>,
    onFail?: Failed,
  ];
  postGWPSample: [
    payload: { code: string; promoNumber: number | string; qty: number },
    onSuccess?: Done,
    onFailure?: Done,
  ];
  /** A failure calls nobody. */
  getPromotionBannerList: [payload?: NoPayload, onSuccess?: Answered<{ banners?: { description?: string }[] }>];
  /**
   * `fromCartId` names the cart that gets the lines of the current one. `startedAt` is not sent: it tells a second press
   * from the next add.
   */
  batchAddCartEntriesFromCart: [
    payload: { fromCartId: string; skipCheckStock?: boolean; startedAt?: number },
    onSuccess?: Answered<unknown>,
    onFailure?: Failed,
  ];
  validateEntriesCanMove: [payload?: NoPayload, onSuccess?: Answered<unknown>, onFailure?: Failed];
  /** `products` are those of the lines, in the same order. */
  moveEntries: [
    payload: { entryNumbers: number[]; products?: LineProduct[] },
    onSuccess?: Answered<unknown>,
    onFailure?: Failed,
  ];
};

/** Without `onFail`, `onSuccess` is called after a failure too. */
type Move = { productCodes: string[]; onSuccess?: Done; onFail?: Failed };

type SavedForLater = {
  getNextTimePurchaseList: [
    payload?: NoPayload,
    onSuccess?: Answered<NonNullable<CartState['nexttimepurchase']>>,
    onError?: Done,
  ];
  moveCartEntriesToNextTimePurchase: [payload: InCart & Move];
  moveNextTimePurchase: [payload: Move & { name?: string }];
  /** `productCodes` is one code, here and below. */
  updateNextTimePurchase: [
    payload: InCart & { productCodes: string; quantity: number; onSuccess?: Done; onFail?: Failed },
  ];
  removeNextTimePurchase: [payload: InCart & { productCodes: string; onSuccess?: Done; onFailure?: Failed }];
};

type SavedCarts = {
  saveCart: [payload: Fields & { saveCartName: string; saveCartDescription?: string }];
  getSavedCart: [payload: Fields];
  cloneSavedCart: [payload: Fields & { name: string; description?: string }];
  patchRestoresavedcart: [payload: Fields];
  flagForDeletion: [payload: Fields];
  deleteCart: [payload?: NoPayload];
};

type Extras = {
  postCartPrescription: [
    payload: InCart & {
      /** Addresses of photos. */
      attachments?: string[];
      /** Pictures with their types; one at a time, `index` counts them. */
      fullData?: { uri: string; type?: string | null }[];
      index?: number;
      postCartPrescriptionSuccess?: Done;
      postCartPrescriptionFailure?: Failed;
    },
  ];
  getCartPrescription: [
    payload?: InCart & { getCartPrescriptionSuccess?: Answered<PrescriptionList>; getCartPrescriptionFailure?: Failed },
  ];
  deleteCartPrescription: [
    payload: {
      attachments: { code?: string };
      deleteCartPrescriptionSuccess?: Done;
      deleteCartPrescriptionFailure?: Failed;
    },
  ];
  getOrderPrescription: [
    payload: {
      orderId: string;
      /** The pictures themselves: a media type and Base64. */
      getOrderPrescriptionSuccess?: Answered<PrescriptionList>;
      getOrderPrescriptionFailure?: FailedRaw;
    },
  ];
  createRedemptionCentreCart: [payload?: NoPayload, onSuccess?: Answered<{ carts?: CartWsDTO[] }>, onFailure?: Failed];
  addRedemptionProduct: [
    payload: { cartId: string; productCode: string },
    onSuccess?: Answered<CartModification>,
    onFailure?: Failed,
  ];
  getTop10OrderedMemberRedemptionProducts: [payload?: NoPayload, onSuccess?: Answered<string[]>, onFailure?: Failed];
  getRedemptionProductList: [payload?: NoPayload];
  setOrdererInfo: [
    payload: { name: string; cardNumber: string; mobileNumber: string },
    onSuccess?: Answered<unknown>,
    onFailure?: FailedRaw,
  ];
  saveExternalMemberNumber: [
    params: { externalMemberNumber: string },
    onSuccess?: Answered<unknown>,
    onError?: FailedRaw,
  ];
  createGuestUser: [payload: { email: string }];
  deleteExternalMemberNumber: [params?: NoPayload, onSuccess?: Answered<unknown>, onError?: FailedRaw];
};

type StockAndDelivery = {
  postUpdateStockInCart: [payload: { action: string }, onSuccess?: Answered<unknown>, onFailure?: Failed];
  getCartDetailsWithStockReservedTime: [payload?: NoPayload, onSuccess?: Answered<CartWsDTO>, onFailure?: Failed];
  getEstimatedDeliveryTime: [
    payload?: { isList?: boolean },
    onSuccess?: Answered<DeliveryEstimate>,
    onFailure?: Failed,
  ];
  getHomeDeliveryExpressStoreId: [
    payload: { postalCode?: string; [level: `addresslevel${number}`]: string | undefined },
    onSuccess?: Answered<ServingStores>,
    onError?: Failed,
  ];
  getAddressDeliveryMappingSelectedStore: [
    isLogin: boolean,
    key: string,
    onSuccess?: Answered<string>,
    onFailure?: Failed,
  ];
};

export type Visitor = { pageId?: string; memberNumber?: string };

type TrackingAndFlags = {
  setViewBasket: [payload: Visitor & { items: OrderEntryWsDTO[] }];
  setAddToCartToCriteo: [payload: Visitor & { item: string | undefined; quantity: number }];
  setTrackTransaction: [payload: Visitor & { transactionId: string; items: OrderEntryWsDTO[] }];
  /** What the chat platform is told of a checkout or a purchase. */
  postOmniCheckout: [payload: object];
  postOmniPurchase: [payload: object];
  setIsExpressMode: [isExpressMode: boolean];
  setIsSubscriptionMode: [isSubscriptionMode: boolean];
  setAddingCart: [isAddingCart: boolean];
  setNeedReloadMyBag: [needReloadMyBag: boolean];
  setLocalExpressStore: [name: string, storeNumber: string, displayName: string];
  /** Remembers a guest's bag that is not in the member's yet. Without a bag it forgets the one of that market. */
  setGuestBag: [baseSiteId: string, bag?: GuestBag];
  mybagInitDone: [mybagInitDone: boolean];
  updateRedux: [param: Partial<CartState>];
};

/** What screens ask of the bags. The rows in services/cart read exactly these fields and call these callbacks. */
export type CartRequests = Loading &
  Entries &
  SavedForLater &
  SavedCarts &
  Extras &
  StockAndDelivery &
  TrackingAndFlags;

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
  setGuestBag: ['baseSiteId', 'bag'],
  mybagInitDone: ['mybagInitDone'],
  updateRedux: ['param'],
}).typed<CartRequests>();

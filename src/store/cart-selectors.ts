import type { CartWsDTO } from '@/records/cart';
import { unitsIn } from './cart/carts';
import { expressDestination } from './express-destination';
import { memoize } from './memoize';
import type { RootState } from './root-reducer';
import { UserSelectors } from './user-selectors';

// A single empty cart, so that screens without a bag don't render again after every action.
const noCart: CartWsDTO = {};

const marketCarts = (state: RootState) => state.cart.cart[state.store.region];
const standardCart = (state: RootState) => marketCarts(state)?.standard ?? noCart;
const expressCart = (state: RootState) => marketCarts(state)?.express ?? noCart;
const currentCart = (state: RootState) => (state.cart.isExpressMode ? expressCart(state) : standardCart(state));

const { isGuest } = UserSelectors;
/** Guests know their cart by another id than members. */
const idOf = (state: RootState, cart: CartWsDTO) => (isGuest(state) ? cart.guid : cart.code) ?? '';

const marketConfig = (state: RootState) => state.app.buConfigList[state.store.region];
const cartSwitch = (key: string) => (state: RootState) => Boolean(marketConfig(state)?.CARTS?.[key]);
const showCC = cartSwitch('SHOW_CC');
const showCCE = cartSwitch('SHOW_CCE');
const regionSupportExpress = (state: RootState) =>
  marketConfig(state)?.config?.homepage?.is_express_mode_enabled === true;

/**
 * Everything that screens and services read of the bags. Members have two; a guest's single bag is returned for both.
 */
export const CartSelectors = {
  isMiniCart: (state: RootState) => state.cart.isMiniCart,

  // Carts
  getCartResponse: currentCart,
  getStandardCartResponse: standardCart,
  getExpressCartResponse: expressCart,
  cartId: (state: RootState) => idOf(state, currentCart(state)),
  standardCartId: (state: RootState) => idOf(state, standardCart(state)),
  expressCartId: (state: RootState) => idOf(state, expressCart(state)),
  /** The number on the bag's badges. */
  bagCount: (state: RootState) => unitsIn(currentCart(state)),
  cartGUID: (state: RootState) => currentCart(state).guid,
  currentCartDeliveryModeCode: (state: RootState) => currentCart(state).deliveryMode?.code ?? '',

  // What the market offers
  regionSupportExpress,
  showExpressMode: regionSupportExpress,
  showCCE,
  showFD: cartSwitch('SHOW_FD'),

  // The express bag. A guest's choice of a shop is beside the cart, until a sign-in puts it on the member's.
  expressMode: (state: RootState) => state.cart.isExpressMode,
  isHomeExpressDelivery: (state: RootState) =>
    isGuest(state)
      ? state.cart.homeDeliveryExpressMethod === 'HomeExpressDelivery'
      : Boolean(expressCart(state).deliveryMode?.type?.toUpperCase().includes('HOME')),
  checkExpressAddressSupportDelivey: (state: RootState) =>
    isGuest(state)
      ? state.cart.homeDeliveryExpressId !== ''
      : Boolean(expressCart(state).deliveryAddress?.isHomeExpressDeliverySupported),
  getExpressStoreName: (state: RootState) =>
    (isGuest(state) ? state.cart.homeDeliveryExpressName : expressCart(state).pickupStore?.name) ?? '',
  getExpressStoreId: (state: RootState) =>
    (isGuest(state) ? state.cart.homeDeliveryExpressId : expressCart(state).pickupStore?.ovraStoreNumber) ?? '',
  getAnonymousExpressMethod: (state: RootState) => state.cart.homeDeliveryExpressMethod,
  getAnonymousExpressDisplayName: (state: RootState) => state.cart.homeDeliveryExpress,
  getAnonymousExpressStoreId: (state: RootState) => state.cart.homeDeliveryExpressId,
  /** Where an express order goes, as a text to show. It may have to be read from the device's storage. */
  getExpressDisplayName: memoize(
    (state: RootState) => [isGuest(state), state.cart, state.store.region, marketConfig(state)] as const,
    expressDestination,
  ),

  // No screen uses these yet.
  cart: (state: RootState) => state.cart,
  showCC,
  showClickAndCollect: showCC,
  showClickAndCollectExpress: showCCE,
  getExpressAddressID: (state: RootState) => expressCart(state).deliveryAddress?.id,
};

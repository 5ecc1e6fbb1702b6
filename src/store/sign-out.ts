import { isGuestCart, type MarketCarts } from './cart/carts';
import type { AppAction } from './create-actions';
import { ActionTypes } from './login/actions';
import type { RootState } from './root-reducer';
import { allBut, keep, only, type SliceRules, whole } from './slice-rules';

/** A guest's bag stays. Of a member's bag not even the guid may stay, or the guest would load it as their own. */
const guestsBags = (bags: MarketCarts): MarketCarts =>
  Object.fromEntries(Object.entries(bags).map(([name, bag]) => [name, !bag || isGuestCart(bag) ? bag : {}]));

/**
 * What survives a sign-out: the shop's content and the phone's settings. Of an answer that arrives after its member has
 * signed out, only this is stored.
 */
export const outlastsSignOut: SliceRules = {
  app: allBut('postOfficePostalCode'),
  appData: allBut('formWsDTO', 'error'),
  appDecorate: whole,
  appUi: whole,
  // The member signs in again with the phone's link.
  biometric: whole,
  bottomSheet: whole,
  brand: whole,
  cart: allBut(
    'cart',
    'cartWsDTO',
    'cartVaildateResponse',
    'prescription',
    'nexttimepurchase',
    'redemption',
    'top10OrderedMemberRedemptionProducts',
    'recentOrders',
    'error',
    // A guest would get the shop near the member's home.
    'homeDeliveryExpress',
    'homeDeliveryExpressId',
    'homeDeliveryExpressName',
    'homeDeliveryExpressMethod',
    'storeListResponse',
  ),
  category: allBut('buyItAgainList', 'youMayInterestList', 'purchasedBrandsPerCategory', 'personalizedProductIds'),
  chat: only('chatroomConfigList'),
  country: whole,
  delivery: only('allDeliveryModes'),
  discover: whole,
  flashsale: whole,
  home: whole,
  landing: whole,
  liveStream: allBut('liveStreamGetFollowUserResponse'),
  modiface: allBut('snapImage', 'colorImage'),
  notification: whole,
  nununi: whole,
  pageComponent: whole,
  payment: only('paymentImageList', 'CVSModeListWsDTO'),
  pdp: allBut('targetPromotions', 'personalizedData', 'personalizedChanges', 'isPersonalizedDataDue'),
  review: whole,
  search: allBut('insiderRecommendationProductList'),
  service: whole,
  splash: whole,
  staticContent: whole,
  store: whole,
  storeList: whole,
  storeRegionList: whole,
  // Tokens and profiles are filed by market, and the slice drops those of the one market itself.
  user: allBut(
    'userHasdedId',
    'memberCardData',
    'tempUserProfile',
    'tempCustomerRegistrationFormData',
    'purchaseRegister',
    'hideShopFromMyListButton',
    'hidePriceDropProductButton',
  ),
  uxcam: whole,
  videoShare: whole,
};

/** Whether the action ends the sign-in of the market that is shown. */
export function isSignOut({ store }: RootState, { type, data, payload }: AppAction): boolean {
  if (type === ActionTypes.CLEAR_USER_TOKEN_AND_PROFILE) return data.baseSiteId === store.region;
  return type === ActionTypes.CLEAR_USER_ALL_INFO && !payload?.isSwitchingStore;
}

/** After a sign-out in a market that is not shown: its bags are all that the state still holds of it. */
export function withoutBagsOf(state: RootState, market: string): RootState {
  const { cart } = state.cart;
  return { ...state, cart: { ...state.cart, cart: { ...cart, [market]: guestsBags(cart[market] ?? {}) } } };
}

/** The state without anything of the member's. */
export function withoutMember(state: RootState, initial: RootState): RootState {
  const rest = keep(outlastsSignOut, state, initial);
  const bags = Object.entries(state.cart.cart).map(([market, bags]) => [market, guestsBags(bags)]);
  return { ...rest, cart: { ...rest.cart, cart: Object.fromEntries(bags) } };
}

import { isGuestCart, type MarketCarts } from './cart/carts';
import type { AppAction } from './create-actions';
import { ActionTypes } from './login/actions';
import type { RootState } from './root-reducer';

/** Keeps the allowed part of a slice, and takes the rest from another state of it: usually the initial one. */
type Rule<Slice> = (slice: Slice, initial: Slice) => Slice;

const pick = <Slice>(slice: Slice, fields: (keyof Slice)[]) =>
  Object.fromEntries(fields.map((field) => [field, slice[field]]));

const whole = <Slice>(slice: Slice) => slice;

const allBut =
  <Slice>(...fields: (keyof NoInfer<Slice>)[]): Rule<Slice> =>
  (slice, initial) => ({ ...slice, ...pick(initial, fields) });

const only =
  <Slice>(...fields: (keyof NoInfer<Slice>)[]): Rule<Slice> =>
  (slice, initial) => ({ ...initial, ...pick(slice, fields) });

/** A guest's bag stays. Of a member's bag not even the guid may stay, or the guest would load it as their own. */
const guestsBags = (bags: MarketCarts): MarketCarts =>
  Object.fromEntries(Object.entries(bags).map(([name, bag]) => [name, !bag || isGuestCart(bag) ? bag : {}]));

/** What survives a sign-out: the shop's content and the phone's settings. A slice that is not listed here is reset. */
const lasting: { readonly [Key in keyof RootState]?: Rule<RootState[Key]> } = {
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
    'unsettledOrders',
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
  pdp: allBut('personalizedData', 'personalizedChanges', 'isPersonalizedDataDue'),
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
    'userLikeReviewList',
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

function eachSlice(state: RootState, change: <Key extends keyof RootState>(key: Key) => RootState[Key]): RootState {
  return Object.fromEntries((Object.keys(state) as (keyof RootState)[]).map((key) => [key, change(key)])) as RootState;
}

/** The state without anything of the member's. */
export function withoutMember(state: RootState, initial: RootState): RootState {
  const rest = eachSlice(state, (key) => lasting[key]?.(state[key], initial[key]) ?? initial[key]);
  const bags = Object.entries(state.cart.cart).map(([market, bags]) => [market, guestsBags(bags)]);
  return { ...rest, cart: { ...rest.cart, cart: Object.fromEntries(bags) } };
}

/** Of an answer that arrives after its member has signed out, only what survives a sign-out is stored. */
export const withoutStaleAnswer = (before: RootState, after: RootState): RootState =>
  eachSlice(after, (key) => {
    if (after[key] === before[key]) return before[key];
    return lasting[key]?.(after[key], before[key]) ?? before[key];
  });

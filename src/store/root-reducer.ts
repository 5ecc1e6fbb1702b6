/*
 * Joins the slices into one state and adds the rules that reach across them. `rootReducer` turns
 * outdated actions away, then `withinMarket` runs the slices and settles what a sign-out or a late
 * answer may leave behind. Back in `rootReducer` the markets before and after the action are
 * compared, and a change sends the result through the slices a second time. Both rule sets,
 * `outlastsSignOut` and `outlastsMarket`, are applied after the slices have run, by choosing
 * between the new state and an older or initial one.
 */
import { combineReducers } from 'redux';
import { reducer as address } from './address/slice';
import { reducer as splash } from './advertisement/slice';
import { reducer as app } from './app-config/slice';
import { reducer as appDecorate } from './app-decorate/slice';
import { reducer as bankDay } from './bank-day/slice';
import { reducer as bankPromotion } from './bank-promotion/slice';
import { reducer as biometric } from './biometric/slice';
import { reducer as bottomSheet } from './bottom-sheet/slice';
import { reducer as brand } from './brand/slice';
import { reducer as cart } from './cart/slice';
import { reducer as category } from './category/slice';
import { reducer as citiPayWithPoint } from './citi-pay-with-point/slice';
import { reducer as country } from './country/slice';
import { reducer as coupon } from './coupon-code/slice';
import { reducer as couponDetail } from './coupon-list/slice';
import type { AppAction } from './create-actions';
import { reducer as delivery } from './delivery/slice';
import { reducer as digitalReceiptList } from './digital-receipt/slice';
import { reducer as discover } from './discover/slice';
import { reducer as ecouponvouchers } from './e-coupon-voucher/slice';
import { reducer as eGiftCard } from './e-gift-card/slice';
import { reducer as ePrepay } from './e-prepay-card/slice';
import { reducer as eWallet } from './e-wallet/slice';
import { reducer as flashsale } from './flash-sale/slice';
import { reducer as forgetPassword } from './forget-password/slice';
import { reducer as appData } from './form/slice';
import { reducer as foundationFinder } from './foundation-finder/slice';
import { reducer as freeSample } from './free-sample/slice';
import { reducer as giftCard } from './gift-card/slice';
import { reducer as home } from './home/slice';
import { reducer as inbox } from './inbox/slice';
import { reducer as invoice } from './invoice-option/slice';
import { reducer as landing } from './landing/slice';
import { reducer as chat } from './live-chat/slice';
import { reducer as liveStream } from './live-stream/slice';
import { reducer as appUi } from './loading/slice';
import { ActionTypes } from './login/actions';
import { reducer as user } from './login/slice';
import { MARKET_CHANGED, outlastsMarket } from './market-change';
import { reducer as mcoupon } from './mcoupon/slice';
import { reducer as points } from './member-points/slice';
import { reducer as mission } from './mission/slice';
import { reducer as modiface } from './modiface/slice';
import { reducer as other } from './my-account/slice';
import { reducer as notification } from './notification/slice';
import { reducer as nununi } from './nununi/slice';
import { reducer as oneClickPayCard } from './one-click-pay/slice';
import { reducer as orderHistory } from './order-history/slice';
import { reducer as orderReview } from './order-review/slice';
import { reducer as otpToken } from './otp-token/slice';
import { reducer as pageComponent } from './page-component/slice';
import { reducer as payment } from './payment/slice';
import { reducer as pdp } from './pdp/slice';
import { reducer as prepaidCard } from './prepaid-card/slice';
import { reducer as notifyMe } from './product-interest/slice';
import { reducer as review } from './product-review/slice';
import { reducer as profile } from './profile/slice';
import { reducer as search } from './search/slice';
import { isSignOut, outlastsSignOut, withoutBagsOf, withoutMember } from './sign-out';
import { reducer as glowscan } from './skin-analysis/slice';
import { keep } from './slice-rules';
import { reducer as staticContent } from './static-content/slice';
import { reducer as store } from './store/slice';
import { reducer as storeList } from './store-list/slice';
import { reducer as storeRegionList } from './store-region/slice';
import { reducer as service } from './store-service/slice';
import { reducer as subscription } from './subscription/slice';
import { reducer as timeslot } from './timeslot/slice';
import { reducer as transactionPassword } from './transaction-password/slice';
import { reducer as uxcam } from './uxcam/slice';
import { reducer as vaz2uz } from './vaz2uz/slice';
import { reducer as videoShare } from './video-share/slice';
import { reducer as wishlist } from './wishlist/slice';

/** Every slice under the key by which screens and services read it. */
const slices = combineReducers({
  address,
  app,
  appData,
  appDecorate,
  appUi,
  bankDay,
  bankPromotion,
  biometric,
  bottomSheet,
  brand,
  cart,
  category,
  chat,
  citiPayWithPoint,
  country,
  coupon,
  couponDetail,
  delivery,
  digitalReceiptList,
  discover,
  ecouponvouchers,
  eGiftCard,
  ePrepay,
  eWallet,
  flashsale,
  forgetPassword,
  foundationFinder,
  freeSample,
  giftCard,
  glowscan,
  home,
  inbox,
  invoice,
  landing,
  liveStream,
  mcoupon,
  mission,
  modiface,
  notification,
  notifyMe,
  nununi,
  oneClickPayCard,
  orderHistory,
  orderReview,
  other,
  otpToken,
  pageComponent,
  payment,
  pdp,
  points,
  prepaidCard,
  profile,
  review,
  search,
  service,
  splash,
  staticContent,
  store,
  storeList,
  storeRegionList,
  subscription,
  timeslot,
  transactionPassword,
  user,
  uxcam,
  vaz2uz,
  videoShare,
  wishlist,
});

/**
 * Derived from the combined reducer, so a slice added above joins the type by itself.
 * `sign-out.ts` takes it with `import type`, which leaves no import cycle between the two files at
 * run time.
 */
export type RootState = ReturnType<typeof slices>;

/**
 * With an undefined state `combineReducers` has each slice return its own initial state. The
 * action type must stay one that no slice handles, or the baseline for resets would already
 * contain a change.
 */
const initialState = (): RootState => slices(undefined, { type: '@store/INITIAL' });

/** A sign-out removes everything of the member's, and drops what is still in flight. */
function withinMarket(state: RootState | undefined, action: AppAction): RootState {
  const next = slices(state, action);
  // The fields that outlast a sign-out come from `next`, the others from `state`. `home` is kept
  // whole, so a late answer for it is stored; `wishlist` has no rule, so a late one is dropped.
  // This stands before the sign-out check, so that a late action cannot reset the present member's
  // slices.
  if (state && action.isForFormerMember) return keep(outlastsSignOut, next, state);
  // The slices have already handled the sign-out at this point. What they did not clear themselves
  // is replaced here with initial values, so a new slice without a rule is reset too.
  if (isSignOut(next, action)) return withoutMember(next, initialState());
  // A clearing for the market on display has returned above, so `baseSiteId` is another market
  // here. With tvyhk shown and tvysg cleared, only the bags under tvysg are emptied of members'
  // data.
  return action.type === ActionTypes.CLEAR_USER_TOKEN_AND_PROFILE ? withoutBagsOf(next, action.data.baseSiteId) : next;
}

/**
 * A change of market removes the old market's content, and drops what is still in flight. The answer to an outdated
 * request is for its caller alone.
 */
export function rootReducer(state: RootState | undefined, action: AppAction): RootState {
  // Returning the same object means that no slice runs and subscribers see no change. Without a
  // state the action has to go on, because the slices must first create one.
  if (state && action.isOutdated) return state;
  const next = withinMarket(state, action);
  // Works on the result of `withinMarket`, so an action that carries both marks has to pass both
  // rule sets. It returns before the comparison of regions and so cannot start a change of market.
  if (state && action.isForOldMarket) return keep(outlastsMarket, next, state);
  const oldMarket = state?.store.region;
  // The first region is no change: going from no region to tvyhk keeps `next` as it is, while
  // going from tvyhk to tvysg continues below.
  if (!oldMarket || oldMarket === next.store.region) return next;
  // The cart is handed on whole, whatever `outlastsMarket` says of it. The second pass gives each
  // slice both market names, so that it can adjust what it still holds.
  return slices(
    { ...keep(outlastsMarket, next, initialState()), cart: next.cart },
    { type: MARKET_CHANGED, from: oldMarket, to: next.store.region },
  );
}

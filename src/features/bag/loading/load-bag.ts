import { AppEvents } from '@/alerts/app-events';
import { Dialogs } from '@/alerts/dialogs';
import { InsiderTracker } from '@/analytics/insider-tracker';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import { marketFacts } from '@/config/market-facts';
import { MarketHelper } from '@/config/market-helper';
import { moveGuestBag } from '@/features/login';
import { getCurrentCartErrorCode } from '@/rules/bag/error-entries';
import { AppConfigActions } from '@/store/app-config/actions';
import { CartActions } from '@/store/cart/actions';
import { currentCart } from '@/store/current-cart';
import { dispatch, storeState } from '@/store/current-store';
import { BAG_RELOAD_EVENT } from '../constants';
import { askForRecommendations } from '../recommendations/ask-for-recommendations';
import { attempt } from './attempt';
import { prepareDelivery } from './prepare-delivery';

export interface LoadOptions {
  /** The caller shows its own indicator: no overlay. */
  isRefreshing: boolean;
  /** Whether the promotion engine recalculates the cart. */
  needToTriggerCLPE: boolean;
}

const LOCKER_REFUSED = 'E116003';
const GIFTS_REFUSED = 'E110052';

/** Two refusals are shown at once. The others are shown in the bag, above their lines. */
function showValidationError(): void {
  const code = getCurrentCartErrorCode(storeState().cart.cartVaildateResponse);
  const fallback = I18n.translate('general_default_error_message');
  if (BuConfigFlags.isSetSFLockerDeliveryMode()) {
    if (code === LOCKER_REFUSED) Dialogs.showApiError(MessageCatalogue.getMessage(code) || `${fallback} (${code})`);
  } else if (marketFacts().explainsRefusedBag && code === GIFTS_REFUSED) {
    Dialogs.showApiError(MessageCatalogue.getMessage(`RC_${code}`));
  }
}

/** Loads the carts and their errors into the store. Resolves with whether the current cart has arrived. */
export async function loadBag({ isRefreshing, needToTriggerCLPE }: LoadOptions): Promise<boolean> {
  if (MarketHelper.isShowHKExpressLayout()) AppEvents.emit(BAG_RELOAD_EVENT);
  await new Promise((proceed) => dispatch(AppConfigActions.passWaitingRoom('bag', proceed, false)));
  askForRecommendations();
  await moveGuestBag();
  await prepareDelivery();

  const before = currentCart();
  const { isExpressMode, isSubscriptionMode } = storeState().cart;
  await attempt((onSuccess, onFailure) =>
    CartActions.mybagInit({
      refreshAllCart: true,
      isRefreshing,
      needToTriggerCLPE,
      isSubscription: isSubscriptionMode,
      selectedPickUpStore: before.pickupStore,
      validation: isExpressMode && before.eprescriptionCode ? 'TO_EXPRESS' : 'CART_PAGE',
      validateCartonFail: showValidationError,
      onSuccess,
      onFailure,
    }),
  );

  // The service continues when the carts do not arrive. The stored one cannot be used: its lines may have other
  // numbers.
  const cart = currentCart();
  if (cart === before || !cart.code) return false;
  dispatch(CartActions.getCartPrescription());
  if (!cart.entries?.length) InsiderTracker.clearCart();
  // An order whose payment was left may have been paid since. Its result page explains the empty bag.
  if (storeState().cart.recentOrders.some(({ page, isSettled }) => page === 'CheckoutThankyou' && !isSettled)) {
    import('@/features/payment').then(
      ({ showLeftOrder }) => showLeftOrder(),
      () => undefined,
    );
  }
  InsiderTracker.visitCartPage(cart.entries);
  return true;
}

import { FaEventLog } from '@/analytics/fa-event-log';
import { InsiderStringKey } from '@/analytics/insider-string-key';
import { InsiderTracker } from '@/analytics/insider-tracker';
import { Interruptions } from '@/navigation/interruptions';
import { NavigationService } from '@/navigation/navigation-service';
import { isExpressDeliveryMethod } from '@/rules/bag/delivery-class';
import { MemberSession } from '@/session/member-session';
import { CartSelectors } from '@/store/cart-selectors';
import { currentStore, dispatch } from '@/store/current-store';
import { HomeActions } from '@/store/home/actions';

/** The page for the express destination was opened automatically, and there has been no destination since. */
let isAsking = false;

/** Whether the backend knows the shopper's express destination. */
async function hasDestination(): Promise<boolean> {
  const state = currentStore.state();
  if (!state) return false;
  const { deliveryMode } = CartSelectors.getExpressCartResponse(state);
  const isChosen = CartSelectors.getExpressStoreName(state) && isExpressDeliveryMethod(deliveryMode);
  if (MemberSession.isLogin() && !isChosen) return false;
  return (await CartSelectors.getExpressDisplayName(state)) !== '';
}

const setMode = (isExpress: boolean) => dispatch(HomeActions.setIsExpressMode(isExpress));
const askForDestination = () => NavigationService.push('SelectAddress', { isCheckout: true, isHomePageCall: true });

/** The shopper presses the switch to the other home. Express needs a destination first. */
export async function switchMode(): Promise<void> {
  const toExpress = !currentStore.state()?.cart.isExpressMode;
  InsiderTracker.sendEvent(InsiderStringKey.chooseDelivery, { delivery_mode: toExpress ? 'Express' : 'Standard' });
  if (toExpress && !(await hasDestination())) {
    askForDestination();
    return;
  }
  setMode(toExpress);
  if (toExpress) FaEventLog.sendHomePageSelectedModeEventLog(true);
}

/**
 * The home comes to the front in express mode. Without a destination the shopper is asked for one, once: a shopper who
 * returns without an answer gets the standard home instead of being asked again and again.
 */
export async function checkExpressMode(): Promise<void> {
  const state = currentStore.state();
  if (!state?.cart.isExpressMode) {
    isAsking = false;
  } else if (!CartSelectors.regionSupportExpress(state)) {
    setMode(false);
  } else if (await hasDestination()) {
    isAsking = false;
  } else if (isAsking) {
    isAsking = false;
    setMode(false);
  } else if (Interruptions.areWelcome('Home')) {
    isAsking = true;
    askForDestination();
  }
}

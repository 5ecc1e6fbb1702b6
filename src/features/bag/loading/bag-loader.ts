import { Toast } from '@/alerts/toast';
import { CrashReporting } from '@/analytics/crash-reporting';
import { FaEventLog } from '@/analytics/fa-event-log';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import { MemberSession } from '@/session/member-session';
import { CartActions } from '@/store/cart/actions';
import { CartSelectors } from '@/store/cart-selectors';
import { dispatch, storeState } from '@/store/current-store';
import type { RootState } from '@/store/root-reducer';
import { pageInFront, underOverlay } from '@/store/under-overlay';
import { failureText } from '@/ui/states/page-load';
import { loadBag } from './load-bag';
import { lacksExpressDelivery, setDefaultAddress } from './prepare-delivery';
import { reportViewBasket } from './visit-reports';

/** Identifies a bag by market, member and kind. */
export const bagKey = (state: RootState): string => `${state.store.region} ${CartSelectors.cartId(state)}`;

export const expressAddressParams = { isCheckout: true, isHomePageCall: false };

/** What the promotion engine works on: the bag and its products. */
function contentOf(state: RootState): string {
  const { entries = [] } = CartSelectors.getCartResponse(state);
  return [bagKey(state), ...entries.map(({ product, quantity }) => `${product?.code} ${quantity}`)].join('\n');
}

/** Loads the bag of one screen, one load at a time: an older answer never overwrites a newer one. */
export class BagLoader {
  /** The result of the last load, and its bag. */
  outcome?: { key: string; hasArrived: boolean };
  /** The bag's own, also when a page above it begins the load. */
  private readonly page = pageInFront.key();
  private running?: Promise<void>;
  private next?: { isRefreshing: boolean };
  private isNewVisit = false;
  /** The shopper has returned from a page that covered the bag, by whichever way back. */
  private isReturn = false;
  /** The visit has not been reported: what the store held before the load may be quantities only. */
  private isUnreported = false;
  /** What the last load has brought. */
  private lastContent?: string;
  private hasAskedForAddress = false;
  /** The bags that the advertising partner knows, the standard and the express one: each is reported once. */
  private readonly reportedBags = new Set<boolean>();
  private readonly screen: { redraw(): void; isFocused(): boolean };

  constructor(screen: BagLoader['screen']) {
    this.screen = screen;
  }

  get isLoading(): boolean {
    return this.running !== undefined;
  }

  /** The screen has come to the front. */
  visit = (isReturn = false): Promise<void> => {
    const state = storeState();
    this.isReturn = isReturn;
    // A shopper who comes back without having chosen one must be able to stay.
    if (!isReturn) this.hasAskedForAddress = false;
    const cart = CartSelectors.getCartResponse(state);
    this.isNewVisit = true;
    this.isUnreported = true;
    dispatch(CartActions.setIsSubscriptionMode(cart.cartUsage === 'SUBSCRIPTION_MASTER'));
    // An express cart that is not loaded yet may already have a store.
    const lacksStore = Boolean(cart.code) && !CartSelectors.getExpressStoreName(state);
    return this.show(state.cart.isExpressMode && !lacksStore);
  };

  /** The shopper has chosen a tab. The express bag needs a store that serves it. */
  choose = (isExpress: boolean): void => {
    const lacksStore = isExpress && !CartSelectors.getExpressStoreName(storeState());
    if (lacksStore) NavigationService.navigate('SelectAddress', expressAddressParams);
    else this.show(isExpress);
  };

  /** Calls that come together share a load, those during it one more. If a refresh fails, the bag stays as it is shown. */
  reload = (isRefreshing = false): Promise<void> => {
    if (!MemberSession.isLogin()) return Promise.resolve();
    this.next = { isRefreshing: isRefreshing && this.next?.isRefreshing !== false };
    if (!this.running) {
      this.running = this.loadWhileAsked();
      this.screen.redraw();
    }
    return this.running;
  };

  private async show(isExpress: boolean): Promise<void> {
    if (!MemberSession.isLogin()) {
      // Guests see no products here, and nothing is loaded.
      this.reportVisit();
      return;
    }
    dispatch(CartActions.setIsExpressMode(isExpress));
    // A product is being added: the screen reloads when it has arrived.
    if (!storeState().cart.isAddingCart) await this.reload();
  }

  private async loadWhileAsked(): Promise<void> {
    // A page above may change the bag and close: the changed bag and the visit then both ask for a load, at once.
    await undefined;
    while (this.next) {
      const { isRefreshing } = this.next;
      this.next = undefined;
      dispatch(CartActions.setNeedReloadMyBag(false));
      const load = () => this.load(isRefreshing);
      const hasArrived = await (isRefreshing ? load() : underOverlay(load, { page: this.page })).catch((error) => {
        CrashReporting.captureException(error);
        return false;
      });
      if (hasArrived || !isRefreshing || !this.outcome?.hasArrived) {
        this.outcome = { key: bagKey(storeState()), hasArrived };
      } else Toast.show(I18n.translate(failureText()));
    }
    this.running = undefined;
    this.screen.redraw();
  }

  private async load(isRefreshing: boolean): Promise<boolean> {
    const { isNewVisit } = this;
    this.isNewVisit = false;
    // The promotion engine has already worked on a bag that the shopper finds as they left it.
    const isAsLeft = isNewVisit && this.isReturn && contentOf(storeState()) === this.lastContent;
    if (!(await loadBag({ isRefreshing, needToTriggerCLPE: !isAsLeft }))) return false;
    this.lastContent = contentOf(storeState());
    this.reportVisit();
    const { isExpressMode } = storeState().cart;
    if (!this.reportedBags.has(isExpressMode) && reportViewBasket()) this.reportedBags.add(isExpressMode);
    if (isNewVisit) await setDefaultAddress();
    this.askForExpressAddress();
    return true;
  }

  private reportVisit(): void {
    if (!this.isUnreported) return;
    this.isUnreported = false;
    const state = storeState();
    FaEventLog.sendFocusedTabPageEventLog('Cart', state.cart.isExpressMode, CartSelectors.getCartResponse(state));
  }

  /** Products cannot be ordered by express before the shopper has said where to. Asks once a visit. */
  private askForExpressAddress(): void {
    const state = storeState();
    const cart = CartSelectors.getCartResponse(state);
    if (!state.cart.isExpressMode || !cart.entries?.length || !lacksExpressDelivery(cart)) return;
    if (this.hasAskedForAddress || !this.screen.isFocused()) return;
    this.hasAskedForAddress = true;
    NavigationService.push('SelectAddress', expressAddressParams);
  }
}

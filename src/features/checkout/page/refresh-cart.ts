import { showLeftOrder } from '@/features/payment';
import type { CartWsDTO } from '@/records/cart';
import { getCurrentDeliveryMode } from '@/rules/bag/delivery-class';
import { AppConfigActions } from '@/store/app-config/actions';
import { ask } from '@/store/ask';
import { CartActions } from '@/store/cart/actions';
import { CartSelectors } from '@/store/cart-selectors';
import { currentCart } from '@/store/current-cart';
import { dispatch, storeState } from '@/store/current-store';
import { DeliveryActions } from '@/store/delivery/actions';
import { prefetchPaymentLists, preparePayment } from '../choices/payment-lists';
import { loadContactForm, loadPoints, loadStaffBalance, loadVouchers, loadWalletCards } from './background-loads';
import { emitCheckoutEvent } from './events';
import { loadCart } from './load-cart';
import type { CheckoutSession } from './session';
import { watchReservation } from './stock-reservation';

const CART_ATTEMPTS = 4;
/** With this error the cart keeps its current option. */
const KEEP_DELIVERY_OPTION = 'E140012';

async function validateForExpress(session: CheckoutSession, cart: CartWsDTO): Promise<void> {
  const kind = getCurrentDeliveryMode(cart);
  if (!CartSelectors.regionSupportExpress(storeState()) || kind === 'cvs') return;
  const storeId = kind === 'CC' ? cart.pickupStore?.name : undefined;
  const response = await ask((done, failed) =>
    CartActions.validateCart({ validation: 'TO_EXPRESS', storeId }, done, failed),
  ).then(
    (result) => result ?? {},
    () => undefined,
  );
  // After a refusal the options row still has to highlight the cart's option.
  const mayChoose = response !== undefined && response.errors?.[0]?.msgCode !== KEEP_DELIVERY_OPTION;
  const refreshDeliveryOption = mayChoose && session.refreshDeliveryOption;
  if (session.isOpen) emitCheckoutEvent('updateDeliveryOption', { refreshDeliveryOption, response });
}

async function updateRows(session: CheckoutSession, cart: CartWsDTO): Promise<void> {
  const kind = getCurrentDeliveryMode(cart);
  const needsAddress = kind === 'HD' || kind.includes('XBORDER');
  if (needsAddress && (!cart.deliveryAddress || !storeState().delivery.deliveryAddressList)) {
    await ask((onSuccess, onFailure) => DeliveryActions.getDeliveryAddress({ onSuccess, onFailure })).catch(() => {});
  }
  if (session.isOpen) emitCheckoutEvent('updateCart');
}

/**
 * Loads the cart and everything that depends on it: at every focus, at a pull to refresh, and whenever a row requests
 * it.
 */
export const refreshCart = (session: CheckoutSession): Promise<void> =>
  session.inTurn(async () => {
    if (!session.isOpen) return;
    if (session.state.shortLines.length > 0) session.set({ shortLines: [] });
    await new Promise((proceed) => dispatch(AppConfigActions.passWaitingRoom('checkout', proceed, false)));
    loadWalletCards(session);
    loadPoints(session);
    prefetchPaymentLists(session);
    const [hasArrived] = await Promise.all([loadCart(session, CART_ATTEMPTS), loadStaffBalance(session)]);
    void showLeftOrder();
    const cart = currentCart();
    if (!hasArrived || !session.isOpen || !cart.entries?.length) return;

    watchReservation(session, cart);
    loadContactForm(session);
    loadVouchers();
    await Promise.all([preparePayment(session), validateForExpress(session, cart), updateRows(session, cart)]);
  });

import { Dialogs } from '@/alerts/dialogs';
import { isRefusal } from '@/basics/outcome';
import { checkoutPayment, type PaymentFuncParameters, showLeftOrder } from '@/features/payment';
import { storeState } from '@/store/current-store';
import { LocalStorage, StorageKey } from '@/store/local-storage';
import { preparePayment } from '../choices/payment-lists';
import { currentCart } from '../page/facts';
import { loadCart } from '../page/load-cart';
import type { CheckoutSession } from '../page/session';
import { dropExpiredAttribution } from './attribution';
import { orderOf } from './hand-off';
import { reportLiveStreamProducts } from './live-stream-report';
import { passesOrderChecks, waitsForExtendedForm } from './order-checks';
import { reportOrder } from './order-reports';
import { showFailure } from './show-failure';

/** What the shopper accepts by pressing the button. */
function terms(): string {
  const { amountToPay, paymentMode, paymentInfo, deliveryMode } = currentCart();
  return JSON.stringify([amountToPay?.value, paymentMode?.code, paymentInfo?.id, deliveryMode?.code]);
}

/** After a failed load the page may be outdated. No order is placed from such a page. */
async function catchUp(session: CheckoutSession): Promise<void> {
  if (session.state.cartLoad !== 'arrived' && !(await loadCart(session))) throw new Error('The cart did not arrive');
  await preparePayment(session);
  if (session.paymentListsFor === undefined) throw new Error('The ways to pay did not arrive');
}

async function prepareOrder(session: CheckoutSession): Promise<PaymentFuncParameters | undefined> {
  const shown = terms();
  const isAsShown = () => {
    if (terms() !== shown) Dialogs.showLocal('checkout_main_alert_orderChanged');
    return terms() === shown;
  };
  await catchUp(session);
  if (!isAsShown() || !(await passesOrderChecks(session))) return undefined;

  const [advertisingId, isHaveLiveStreamProduct] = await Promise.all([
    LocalStorage.getItem(StorageKey.CURRENT_ADVERTISING_ID).then((id) => id || undefined),
    reportLiveStreamProducts(currentCart().entries),
    dropExpiredAttribution(),
  ]);
  if (!session.isOpen || !session.host.isFocused() || !isAsShown()) return undefined;
  reportOrder(currentCart(), advertisingId);
  return { ...orderOf(session, advertisingId), isHaveLiveStreamProduct };
}

/** No order can be placed with a bag that is paid for: the shopper may have left an earlier payment too soon. */
async function explainFailure(session: CheckoutSession, error: unknown): Promise<void> {
  if (!isRefusal(error) || !(await session.whileBusy(showLeftOrder))) showFailure(session, error);
}

/** A refusal may have changed the cart, and an order whose answer was lost may have emptied it. */
async function failOrder(session: CheckoutSession, error: unknown): Promise<void> {
  await explainFailure(session, error);
  session.inTurn(() => loadCart(session));
}

/** Handles a press on the main button, from the first check until the payment has taken over. */
export async function placeOrder(session: CheckoutSession): Promise<void> {
  const isOccupied = session.isOrdering || session.state.isBusy || storeState().appUi.loading;
  if (isOccupied || !session.host.isFocused() || waitsForExtendedForm(session)) return;
  session.isOrdering = true;
  try {
    const order = await session.whileBusy(() => prepareOrder(session));
    // From here on the payment controls the overlay: some payment methods ask the shopper first.
    if (order) await checkoutPayment({ ...order, failCallback: (error) => failOrder(session, error) });
  } catch (error) {
    await explainFailure(session, error);
  } finally {
    session.isOrdering = false;
  }
}

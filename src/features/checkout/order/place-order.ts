import { isRefusal } from '@/basics/outcome';
import { checkoutPayment, type PaymentFuncParameters, showLeftOrder } from '@/features/payment';
import type { PriceRecord } from '@/records/product';
import { currentCart } from '@/store/current-cart';
import { storeState } from '@/store/current-store';
import { LocalStorage, StorageKey } from '@/store/local-storage';
import { preparePayment } from '../choices/payment-lists';
import { forgetBalances, loadPoints, loadWalletCards } from '../page/background-loads';
import { loadCart } from '../page/load-cart';
import { refreshCart } from '../page/refresh-cart';
import type { CheckoutSession } from '../page/session';
import { dropExpiredAttribution } from './attribution';
import { reportLiveStreamProducts } from './live-stream-report';
import { lacksEmail, passesOrderChecks, waitsForExtendedForm } from './order-checks';
import { reportOrder } from './order-reports';
import { paymentParameters } from './payment-parameters';
import { showCheckoutFailure } from './show-checkout-failure';
import { takeOffSpentPoints } from './take-off-points';
import { orderChanged, renewEstimate, requireSameAmount, requireSameDays, requireSameTerms, shownTerms } from './terms';

async function prepareOrder(session: CheckoutSession): Promise<PaymentFuncParameters | undefined> {
  const terms = shownTerms(session);
  const { estimate } = session.state;
  // Prices, stock and the bag may have changed since the page was loaded, perhaps by another phone of the member.
  const confirmTerms = async (charged?: PriceRecord) => {
    if (charged) return requireSameAmount(charged);
    if (!(await loadCart(session))) throw new Error('The cart did not arrive');
    requireSameTerms(session, terms);
  };
  await confirmTerms();
  await requireSameDays(session, estimate);
  await preparePayment(session);
  if (session.paymentListsFor === undefined) throw new Error('The ways to pay did not arrive');
  requireSameTerms(session, terms);
  if (!(await passesOrderChecks(session))) return undefined;

  const [advertisingId, isHaveLiveStreamProduct] = await Promise.all([
    LocalStorage.getItem(StorageKey.CURRENT_ADVERTISING_ID).then((id) => id || undefined),
    reportLiveStreamProducts(currentCart().entries),
    dropExpiredAttribution(),
  ]);
  if (!session.isOpen || !session.host.isFocused()) return undefined;
  requireSameTerms(session, terms);
  reportOrder(currentCart(), advertisingId);
  return { ...paymentParameters(session, advertisingId), isHaveLiveStreamProduct, terms, confirmTerms };
}

/** No order can be placed with a bag that is paid for: the shopper may have left an earlier payment too soon. */
async function explainFailure(session: CheckoutSession, error: unknown): Promise<void> {
  // The page says itself that the bag is empty, and leads there.
  if (error === orderChanged && !currentCart().entries?.length) return refreshCart(session);
  if (!isRefusal(error) || (await session.whileBusy(showLeftOrder)) !== 'paid') {
    showCheckoutFailure(session, await takeOffSpentPoints(session, error));
  }
  if (error === orderChanged)
    await session.whileBusy(() => Promise.all([refreshCart(session), renewEstimate(session)]));
}

/** A refusal may have changed the cart, and an order whose answer was lost may have emptied it. */
async function failOrder(session: CheckoutSession, error: unknown): Promise<void> {
  await explainFailure(session, error);
  loadPoints(session);
  loadWalletCards(session);
  if (error !== orderChanged) session.inTurn(() => loadCart(session));
}

/** Handles a press on the main button, from the first check until the payment has taken over. */
export async function placeOrder(session: CheckoutSession): Promise<void> {
  const isOccupied = session.isOrdering || session.state.isBusy || storeState().appUi.loading;
  if (isOccupied || !session.host.isFocused()) return;
  if (lacksEmail(session) || waitsForExtendedForm(session)) return;
  session.isOrdering = true;
  try {
    const order = await session.whileBusy(() => prepareOrder(session));
    // From here on the payment controls the overlay: some payment methods ask the shopper first.
    if (!order) return;
    forgetBalances(session);
    await checkoutPayment({ ...order, failCallback: (error) => failOrder(session, error) });
  } catch (error) {
    await explainFailure(session, error);
  } finally {
    session.isOrdering = false;
  }
}

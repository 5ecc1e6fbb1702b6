import { Toast } from '@/alerts/toast';
import { I18n } from '@/config/language/i18n';
import { showFailure } from '@/flows/show-failure';
import type { GwpPrintMessage, OrderEntryWsDTO } from '@/records/cart';
import { lineName } from '@/rules/bag/line-name';
import { lineAllows } from '@/rules/kinds';
import { ask, change } from '@/store/ask';
import { CartActions } from '@/store/cart/actions';
import { CartSelectors } from '@/store/cart-selectors';
import { currentStore } from '@/store/current-store';
import { underOverlay } from '@/store/under-overlay';
import { pendingQuantities } from '../lines/pending-quantities';
import { reportRemoved, reportSaved } from './line-events';

/** The bag that a change is meant for. */
export interface Target {
  cartCode: string | undefined;
  /** Loads the bag again after the change. Never rejects. */
  reload(): Promise<unknown>;
}

let lastChange: Promise<unknown> = Promise.resolve();

/** Otherwise the shopper has signed out, or changed the market. */
function isStored(code: string | undefined): boolean {
  const state = currentStore.state();
  const { getCartResponse, getStandardCartResponse, getExpressCartResponse } = CartSelectors;
  const bags = state ? [getCartResponse(state), getStandardCartResponse(state), getExpressCartResponse(state)] : [];
  return bags.some((cart) => cart.entries && cart.code === code);
}

/**
 * Runs a change after the previous ones, under the overlay, and loads the bag again. A change that fails is explained.
 * Resolves with whether the bag is now as the shopper wanted it.
 */
function inTurn(target: Target, change: (cartId: string | undefined) => Promise<unknown>): Promise<boolean> {
  async function run(): Promise<boolean> {
    let isMade = false;
    try {
      await change(target.cartCode);
      isMade = true;
    } catch (error) {
      showFailure(error);
    }
    await target.reload();
    return isMade;
  }
  const result = lastChange.then(() => isStored(target.cartCode) && underOverlay(run, { skipWaiting: true }));
  lastChange = result.catch(() => undefined);
  return result;
}

export const changeQuantity = (target: Target, entry: OrderEntryWsDTO, qty: number): Promise<boolean> =>
  inTurn(target, async (cartId) => {
    const request = { cartId, ...lineName(entry), qty };
    const answer = await ask((onSuccess, onFail) => CartActions.updateEntryDetail({ ...request, onSuccess, onFail }));
    if (answer?.statusCode === 'fail') throw new Error('The quantity was refused');
    const granted = answer?.quantity ?? qty;
    if (granted < qty) {
      const text =
        granted > 0 ? I18n.translate('mybag_line_onlyLeft', { count: granted }) : I18n.translate('pdp_label_oos');
      Toast.show(text, { duration: 3000 });
    }
  });

/**
 * The last line goes first. One that cannot be removed keeps no other in the bag, but one that may still be removed does:
 * by then its number could be another product's.
 */
export async function removeLines(target: Target, entries: OrderEntryWsDTO[]): Promise<boolean> {
  if (entries.length === 0) return false;
  await pendingQuantities.flush();
  return inTurn(target, async (cartId) => {
    let failure: unknown;
    for (const entry of [...entries].sort((one, other) => (other.entryNumber ?? 0) - (one.entryNumber ?? 0))) {
      const request = { cartId, ...lineName(entry) };
      const outcome = await change((onSuccess, onFail) =>
        CartActions.deleteCartEntry({ ...request, onSuccess, onFail }),
      );
      if (outcome.kind === 'unconfirmed') throw outcome.error;
      if (outcome.kind === 'done') reportRemoved(entry);
      else failure ??= outcome.error;
    }
    if (failure) throw failure;
  });
}

/** Moves lines into the member's saved list. Those that would lose something there stay in the bag. */
export async function saveLines(target: Target, entries: OrderEntryWsDTO[]): Promise<boolean> {
  const productCodes = entries
    .filter((entry) => lineAllows(entry, 'saveForLater'))
    .flatMap(({ product }) => product?.code ?? []);
  await pendingQuantities.flush();
  return inTurn(target, async (cartId) => {
    await ask((onSuccess, onFail) =>
      CartActions.moveCartEntriesToNextTimePurchase({ cartId, productCodes, onSuccess, onFail }),
    );
    productCodes.forEach(reportSaved);
  });
}

/** Chooses a gift, or removes it when it is the chosen one. */
export async function toggleGift(target: Target, { promoNumber = '', gwpMessageEntity: gift }: GwpPrintMessage) {
  const choice = { code: gift?.product?.code ?? '', promoNumber, qty: gift?.selected ? 0 : (gift?.quantity ?? 1) };
  await pendingQuantities.flush();
  return inTurn(target, () => ask((done, failed) => CartActions.postGWPSample(choice, done, failed)));
}

// The backend identifies a line by its number and renumbers the lines when one is removed. So changes are queued, and
// each looks up its line, in the bag that it was meant for, only when it runs.
import { Toast } from '@/alerts/toast';
import { I18n } from '@/config/language/i18n';
import { showFailure } from '@/flows/show-failure';
import type { CartWsDTO, GwpPrintMessage, OrderEntryWsDTO } from '@/records/cart';
import { lineAllows } from '@/rules/kinds';
import { ask } from '@/store/ask';
import { CartActions } from '@/store/cart/actions';
import { CartSelectors } from '@/store/cart-selectors';
import { currentStore } from '@/store/current-store';
import { underOverlay } from '@/store/under-overlay';
import { isFreeLine, lineKey } from '../lines/line-rules';
import { pendingQuantities } from '../lines/pending-quantities';
import { reportRemoved, reportSaved } from './line-events';

/** The bag that a change is meant for. */
export interface Target {
  cartCode: string | undefined;
  /** Loads the bag again after the change. Never rejects. */
  reload(): Promise<unknown>;
}

/** Lists of lines from before a change. Any change may have renumbered them, because a smaller bag may lose gifts. */
const renumbered = new WeakSet<OrderEntryWsDTO[]>();
let lastChange: Promise<unknown> = Promise.resolve();

function storedCart(code: string | undefined): CartWsDTO | undefined {
  const state = currentStore.state();
  const { getCartResponse, getStandardCartResponse, getExpressCartResponse } = CartSelectors;
  const bags = state ? [getCartResponse(state), getStandardCartResponse(state), getExpressCartResponse(state)] : [];
  return bags.find((cart) => cart.entries && cart.code === code);
}

const linesOf = (cart: CartWsDTO) => cart.entries ?? [];

/** Finds the stored line for a line on the screen. Of two that look alike, the one with the same number. */
function findLine(cart: CartWsDTO, entry: OrderEntryWsDTO): OrderEntryWsDTO | undefined {
  const alike = linesOf(cart).filter((line) => lineKey(line) === lineKey(entry));
  return alike.find(({ entryNumber }) => entryNumber === entry.entryNumber) ?? alike[0];
}

/** The cart with its current line numbers. After a failed reload the store keeps an outdated one. */
async function upToDate(code: string | undefined): Promise<CartWsDTO> {
  const isOutdated = () => renumbered.has(linesOf(storedCart(code) ?? {}));
  if (isOutdated()) {
    await ask((onSuccess, onFail) => CartActions.getAllCarts({ skipSetDeliveryMode: true, onSuccess, onFail }));
  }
  const cart = storedCart(code);
  if (!cart || isOutdated()) throw new Error('The lines of the bag are not known');
  return cart;
}

/** Runs a change after the previous ones, under the overlay. Resolves with whether the change was made. */
function inTurn(target: Target, change: (cart: CartWsDTO) => Promise<boolean>): Promise<boolean> {
  async function run(): Promise<boolean> {
    let isMade = false;
    let needsReload = true;
    try {
      isMade = await change(await upToDate(target.cartCode));
      needsReload = isMade;
    } catch (error) {
      showFailure(error);
    }
    if (needsReload) await target.reload();
    return isMade;
  }
  const result = lastChange.then(() =>
    // Otherwise the shopper has signed out, or changed the market.
    storedCart(target.cartCode) ? underOverlay(run, { skipWaiting: true }) : false,
  );
  lastChange = result.catch(() => undefined);
  return result;
}

export const changeQuantity = (target: Target, entry: OrderEntryWsDTO, qty: number): Promise<boolean> =>
  inTurn(target, async (cart) => {
    const line = findLine(cart, entry);
    if (line?.entryNumber === undefined || line.quantity === qty) return false;
    const request = { cartId: cart.code, entryNumber: line.entryNumber, qty };
    const answer = await ask((onSuccess, onFail) => CartActions.updateEntryDetail({ ...request, onSuccess, onFail }));
    if (answer?.statusCode === 'fail') throw new Error('The quantity was refused');
    const granted = answer?.quantity ?? qty;
    renumbered.add(linesOf(cart));
    if (granted < qty) {
      const text =
        granted > 0 ? I18n.translate('mybag_line_onlyLeft', { count: granted }) : I18n.translate('pdp_label_oos');
      Toast.show(text, { duration: 3000 });
    }
    return true;
  });

/** Removes lines one by one from the highest number down, so that the lower numbers stay valid. */
export async function removeLines(target: Target, entries: OrderEntryWsDTO[]): Promise<boolean> {
  if (entries.length === 0) return false;
  await pendingQuantities.flush();
  return inTurn(target, async (before) => {
    const lines = [...new Set(entries.flatMap((entry) => findLine(before, entry) ?? []))];
    // A gift may be removed automatically at any step, and then the lower numbers change too.
    const holdsGift = linesOf(before).some((line) => line.isGwp || isFreeLine(line));
    const failures: unknown[] = [];
    for (const line of lines.sort((a, b) => (b.entryNumber ?? 0) - (a.entryNumber ?? 0))) {
      const cart = holdsGift ? await upToDate(before.code) : before;
      const entryNumber = findLine(cart, line)?.entryNumber;
      if (entryNumber === undefined) continue;
      try {
        await ask((onSuccess, onFail) =>
          CartActions.deleteCartEntry({ cartId: cart.code, entryNumber, onSuccess, onFail }),
        );
        renumbered.add(linesOf(cart));
        reportRemoved(line);
      } catch (error) {
        failures.push(error);
      }
    }
    if (failures.length > 0) throw failures[0];
    return lines.length > 0;
  });
}

/** Moves lines into the member's saved list. Those that would lose something there stay in the bag. */
export async function saveLines(target: Target, entries: OrderEntryWsDTO[]): Promise<boolean> {
  const productCodes = entries
    .filter((entry) => lineAllows(entry, 'saveForLater'))
    .flatMap(({ product }) => product?.code ?? []);
  await pendingQuantities.flush();
  return inTurn(target, async (cart) => {
    await ask((onSuccess, onFail) =>
      CartActions.moveCartEntriesToNextTimePurchase({ cartId: cart.code, productCodes, onSuccess, onFail }),
    );
    if (productCodes.length > 0) renumbered.add(linesOf(cart));
    productCodes.forEach(reportSaved);
    return true;
  });
}

/**
 * Chooses a gift, or removes it when it is the chosen one. The previous gift is removed, which renumbers the lines too.
 */
export async function toggleGift(target: Target, { promoNumber = '', gwpMessageEntity: gift }: GwpPrintMessage) {
  const choice = { code: gift?.product?.code ?? '', promoNumber, qty: gift?.selected ? 0 : (gift?.quantity ?? 1) };
  await pendingQuantities.flush();
  return inTurn(target, async (cart) => {
    await ask((done, failed) => CartActions.postGWPSample(choice, done, failed));
    renumbered.add(linesOf(cart));
    return true;
  });
}

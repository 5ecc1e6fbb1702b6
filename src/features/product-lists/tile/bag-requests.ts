import type { Outcome } from '@/basics/outcome';
import { showAddedToBag } from '@/flows/show-added-to-bag';
import type { CartModification, OrderEntryWsDTO } from '@/records/cart';
import { lineName } from '@/rules/bag/line-name';
import { lineAllows } from '@/rules/kinds';
import { ProductUtils } from '@/rules/product/product-utils';
import { ask, change } from '@/store/ask';
import { CartActions } from '@/store/cart/actions';
import { CartSelectors } from '@/store/cart-selectors';
import { currentStore } from '@/store/current-store';
import type { RootState } from '@/store/root-reducer';
import type { TileProduct } from '../types';

export type BagOutcome = Outcome<CartModification | undefined>;

/** The line of the current bag in which a stepper counts the product. A subscription to it is another line. */
export function lineInBag(state: RootState | undefined, product?: TileProduct | null): OrderEntryWsDTO | undefined {
  const code = ProductUtils.getProductVariantCode(product);
  if (!state || !code) return undefined;
  const { entries } = CartSelectors.getCartResponse(state);
  return entries?.find((entry) => entry.product?.code === code && lineAllows(entry, 'changeQuantity'));
}

/** A success may say that the bag has refused the change. */
async function outcomeOf(request: Promise<BagOutcome>): Promise<BagOutcome> {
  const outcome = await request;
  const isRefused = outcome.kind === 'done' && outcome.result?.statusCode === 'fail';
  return isRefused ? { kind: 'refused', error: undefined } : outcome;
}

let lastInTurn: Promise<unknown> = Promise.resolve();

/**
 * The bag requests of steppers, in tiles and in strips. Tracking and messages are left to the callers, except for the
 * one that a product is in the bag now.
 */
export const BagRequests = {
  /** Adds what the bag lacks of the quantity. */
  async raise(product: TileProduct | null | undefined, quantity: number): Promise<BagOutcome> {
    const code = ProductUtils.getProductVariantCode(product);
    const line = lineInBag(currentStore.state(), product);
    const qty = quantity - (line?.quantity ?? 0);
    const outcome = await outcomeOf(
      change((onSuccess, onFail) => CartActions.getCartsEntries({ code, qty, onSuccess, onFail })),
    );
    const { statusCode = 'success', quantity: held = quantity } = (outcome.kind === 'done' && outcome.result) || {};
    if (outcome.kind !== 'done' || statusCode !== 'success') return outcome;
    if (!line) showAddedToBag();
    // Another device had changed the line: what counts is the number that the shopper saw and asked for.
    return line && held !== quantity ? BagRequests.set(line, quantity) : outcome;
  },

  /** A line with no units left is removed. */
  async set(line: OrderEntryWsDTO, qty: number): Promise<BagOutcome> {
    const name = lineName(line);
    const outcome = await outcomeOf(
      qty === 0
        ? change((onSuccess, onFail) => CartActions.deleteCartEntry({ ...name, onSuccess, onFail }))
        : change((onSuccess, onFail) => CartActions.updateEntryDetail({ ...name, qty, onSuccess, onFail })),
    );
    // The line may have gone: another device changes the bag too.
    if (outcome.kind === 'refused') void BagRequests.reload();
    return outcome;
  },

  /** Resolves with whether the bag's new content has arrived. */
  reload: (): Promise<boolean> =>
    ask((getMiniACartSuccess, getMiniACartFailure) =>
      CartActions.getMiniACart({ getMiniACartSuccess, getMiniACartFailure }),
    ).then(
      () => true,
      () => false,
    ),

  /** One after another, each with the current bag: removing a line renumbers those below it. */
  inTurn(change: () => Promise<boolean>): Promise<boolean> {
    const outcome = lastInTurn.then(change);
    lastInTurn = outcome.catch(() => undefined);
    return outcome;
  },
};

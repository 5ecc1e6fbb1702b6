import { showAddedToBag } from '@/flows/show-added-to-bag';
import type { CartModification, OrderEntryWsDTO } from '@/records/cart';
import { lineAllows } from '@/rules/kinds';
import { ProductUtils } from '@/rules/product/product-utils';
import { ask } from '@/store/ask';
import { CartActions } from '@/store/cart/actions';
import { CartSelectors } from '@/store/cart-selectors';
import { currentStore } from '@/store/current-store';
import type { RootState } from '@/store/root-reducer';
import type { TileProduct } from '../types';

export interface BagOutcome {
  isDone: boolean;
  answer?: CartModification;
  error?: unknown;
}

/** The line of the current bag in which a stepper counts the product. A subscription to it is another line. */
export function lineInBag(state: RootState | undefined, product?: TileProduct | null): OrderEntryWsDTO | undefined {
  const code = ProductUtils.getProductVariantCode(product);
  if (!state || !code) return undefined;
  const { entries } = CartSelectors.getCartResponse(state);
  return entries?.find((entry) => entry.product?.code === code && lineAllows(entry, 'changeQuantity'));
}

const outcomeOf = (request: Promise<CartModification | undefined>): Promise<BagOutcome> =>
  request.then(
    // A success may say that the bag has refused the change.
    (answer) => ({ isDone: answer?.statusCode !== 'fail', answer }),
    (error) => ({ isDone: false, error }),
  );

let lastInTurn: Promise<unknown> = Promise.resolve();

/**
 * The bag requests of steppers, in tiles and in strips. Tracking and messages are left to the callers, except for the
 * one that a product is in the bag now.
 */
export const BagRequests = {
  async add(product: TileProduct | null | undefined, qty: number): Promise<BagOutcome> {
    const code = ProductUtils.getProductVariantCode(product);
    const isNew = !lineInBag(currentStore.state(), product);
    const outcome = await outcomeOf(
      ask((onSuccess, onFail) => CartActions.getCartsEntries({ code, qty, onSuccess, onFail })),
    );
    const isAdded = outcome.isDone && (outcome.answer?.statusCode ?? 'success') === 'success';
    if (isNew && isAdded) showAddedToBag();
    return outcome;
  },

  /** A line with no units left is removed. */
  lower(entryNumber: number, qty: number): Promise<BagOutcome> {
    return outcomeOf(
      qty === 0
        ? ask((onSuccess, onFail) => CartActions.deleteCartEntry({ entryNumber, onSuccess, onFail }))
        : ask((onSuccess, onFail) => CartActions.updateEntryDetail({ entryNumber, qty, onSuccess, onFail })),
    );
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

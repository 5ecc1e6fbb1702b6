import type { OrderEntryWsDTO } from '@/records/cart';
import { ProductUtils } from '@/rules/product/product-utils';
import { CartActions } from '@/store/cart/actions';
import { CartSelectors } from '@/store/cart-selectors';
import type { AppAction } from '@/store/create-actions';
import { currentStore } from '@/store/current-store';
import type { RootState } from '@/store/root-reducer';
import type { TileProduct } from '../types';

interface BagAnswer {
  quantity?: number;
  /** "noStock", "maxOrderQuantityExceeded", or another for a full success. */
  statusCode?: string;
}
export interface BagOutcome {
  isDone: boolean;
  answer?: BagAnswer;
  error?: unknown;
}

const dispatch = (action: AppAction) => currentStore.get()?.dispatch(action);

/** The line of the current bag that holds the product. */
export function lineInBag(state: RootState | undefined, product?: TileProduct | null): OrderEntryWsDTO | undefined {
  const code = ProductUtils.getProductVariantCode(product);
  if (!state || !code) return undefined;
  return CartSelectors.getCartResponse(state).entries?.find((entry) => entry.product?.code === code);
}

const ask = (request: (callbacks: object) => AppAction): Promise<BagOutcome> =>
  new Promise((resolve) => {
    const onSuccess = (answer?: BagAnswer) => resolve({ isDone: true, answer });
    const onFail = (error?: unknown) => resolve({ isDone: false, error });
    dispatch(request({ onSuccess, onFail }));
  });

let lastInTurn: Promise<unknown> = Promise.resolve();

/** What steppers ask of the bag, in tiles and in strips. Telling shoppers and trackers is left to them. */
export const BagRequests = {
  add(product: TileProduct | null | undefined, qty: number): Promise<BagOutcome> {
    const code = ProductUtils.getProductVariantCode(product);
    return ask((callbacks) => CartActions.getCartsEntries({ code, qty, ...callbacks }));
  },

  /** A line with none left goes. */
  lower(entryNumber: number, qty: number): Promise<BagOutcome> {
    const state = currentStore.state();
    const line = { userId: 'current', cartId: state && CartSelectors.cartId(state), entryNumber };
    return ask((callbacks) =>
      qty === 0
        ? CartActions.deleteCartEntry({ ...line, ...callbacks })
        : CartActions.updateEntryDetail({ ...line, qty, ...callbacks }),
    );
  },

  /** Ends with whether the bag's new content has arrived. */
  reload: (): Promise<boolean> =>
    new Promise((resolve) => {
      const getMiniACartSuccess = () => resolve(true);
      const getMiniACartFailure = () => resolve(false);
      dispatch(CartActions.getMiniACart({ isENTRYQTY: true, getMiniACartSuccess, getMiniACartFailure }));
    }),

  /** One after another, each with the bag as it then is: a line that goes moves up the numbers of those below it. */
  inTurn(change: () => Promise<boolean>): Promise<boolean> {
    const outcome = lastInTurn.then(change);
    lastInTurn = outcome.catch(() => undefined);
    return outcome;
  },
};

import { BuConfigFlags } from '@/config/bu-config-flags';
import { currentStore } from '@/config/current-store';
import type { OrderEntryWsDTO } from '@/records/cart';
import { ProductUtils } from '@/rules/product/product-utils';
import { MemberSession } from '@/session/member-session';
import { CartActions } from '@/store/cart/actions';
import { CartSelectors } from '@/store/cart-selectors';
import type { AppAction } from '@/store/create-actions';
import { LoadingActions } from '@/store/loading/actions';
import type { RootState } from '@/store/root-reducer';
import type { ProductProps, TileProduct } from '../types';
import { tellOutOfStock, tellRefused } from './bag-messages';
import { reportAdded, reportRemoved } from './bag-reports';

interface BagAnswer {
  quantity?: number;
  /** "noStock", "maxOrderQuantityExceeded", or another for a full success. */
  statusCode?: string;
}
interface Outcome {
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

const heldNow = (product?: TileProduct | null) => lineInBag(currentStore.state(), product)?.quantity ?? 0;

const ask = (request: (callbacks: object) => AppAction): Promise<Outcome> =>
  new Promise((resolve) => {
    const onSuccess = (answer?: BagAnswer) => resolve({ isDone: true, answer });
    const onFail = (error?: unknown) => resolve({ isDone: false, error });
    dispatch(request({ onSuccess, onFail }));
  });

const reload = (): Promise<boolean> =>
  new Promise((resolve) => {
    const getMiniACartSuccess = () => resolve(true);
    const getMiniACartFailure = () => resolve(false);
    dispatch(CartActions.getMiniACart({ isENTRYQTY: true, getMiniACartSuccess, getMiniACartFailure }));
  });

function tellAdvertiser({ productData, isCategory, isFromHomePage }: ProductProps, quantity: number): void {
  if (!BuConfigFlags.isFireEvents()) return;
  const page = isCategory ? 'viewCategory' : isFromHomePage ? 'viewHome' : 'viewSearchResult';
  dispatch(
    CartActions.setAddToCartToCriteo({
      pageId: BuConfigFlags.getCriteoPageId(page),
      item: ProductUtils.getProductVariantCode(productData),
      quantity,
      memberNumber: MemberSession.isLogin() ? MemberSession.getMemberNumber() : '',
    }),
  );
}

/** Tells how the bag answered. `tellLimit` explains the stepper that no more units can be had. */
async function settle(
  tile: ProductProps,
  { isDone, answer, error }: Outcome,
  difference: number,
  tellLimit: () => void,
): Promise<boolean> {
  const { productData, index, onPressAddToCart, fullCart, isARViewDesign } = tile;
  if (!isDone) {
    dispatch(LoadingActions.isLoading(false));
    tellRefused(error);
    return false;
  }
  const { statusCode, quantity } = answer ?? {};
  const isOutOfStock = statusCode === 'noStock';
  const isAtLimit = statusCode === 'maxOrderQuantityExceeded';
  if (!isOutOfStock) reportAdded(tile, quantity && quantity > 0 ? quantity : 1, difference);
  if (productData) onPressAddToCart?.(productData, index, quantity ?? 1);
  if (!fullCart) {
    dispatch(LoadingActions.isLoading(false));
    if (isOutOfStock) tellOutOfStock();
    if (isAtLimit) tellLimit();
  }
  const isLoaded = await reload();
  if (isLoaded && productData && !isARViewDesign) onPressAddToCart?.(productData, index);
  dispatch(LoadingActions.isLoading(false));
  return !isOutOfStock && !isAtLimit;
}

function add(tile: ProductProps, quantity: number, held: number, tellLimit: () => void): Promise<boolean> {
  const { productData, onAddToCart, isSaveForLater } = tile;
  const difference = quantity - held;
  if (productData) onAddToCart?.(productData);
  if (isSaveForLater) return settle(tile, { isDone: true, answer: { quantity: -1 } }, difference, tellLimit);
  const code = ProductUtils.getProductVariantCode(productData);
  const outcome = ask((callbacks) => CartActions.getCartsEntries({ code, qty: difference, ...callbacks }));
  tellAdvertiser(tile, quantity);
  return outcome.then((result) => settle(tile, result, difference, tellLimit));
}

async function takeOut(tile: ProductProps, line: object, held: number): Promise<boolean> {
  const { productData, index, onPressAddToCart } = tile;
  const outcome = ask((callbacks) => CartActions.deleteCartEntry({ ...line, ...callbacks }));
  if (productData) onPressAddToCart?.(productData, index);
  const { isDone, error } = await outcome;
  if (isDone) {
    reportRemoved(tile, held);
    await reload();
  } else tellRefused(error);
  dispatch(LoadingActions.isLoading(false));
  return isDone;
}

async function lower(tile: ProductProps, quantity: number, tellLimit: () => void): Promise<boolean> {
  const state = currentStore.state();
  const { entryNumber, quantity: held = 0 } = lineInBag(state, tile.productData) ?? {};
  if (!state || entryNumber === undefined) return false;
  const line = { userId: 'current', cartId: CartSelectors.cartId(state), entryNumber };
  if (quantity === 0) return takeOut(tile, line, held);
  const outcome = await ask((callbacks) => CartActions.updateEntryDetail({ ...line, qty: quantity, ...callbacks }));
  return settle(tile, outcome, quantity - held, tellLimit);
}

let lastLowering: Promise<unknown> = Promise.resolve();

/**
 * Asks the bag to hold this many of the tile's product. The promise ends when the bag was loaded anew, with false when
 * it did not agree.
 */
export function changeQuantity(tile: ProductProps, quantity: number, tellLimit: () => void): Promise<boolean> {
  const held = heldNow(tile.productData);
  if (quantity > held) return add(tile, quantity, held, tellLimit);
  // One after another, each with the bag as it then is: a line that goes moves up the numbers of those below it.
  const lowering = lastLowering.then(() => lower(tile, quantity, tellLimit));
  lastLowering = lowering.catch(() => undefined);
  return lowering;
}

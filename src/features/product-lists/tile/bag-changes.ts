import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import type { CartModification, OrderEntryWsDTO } from '@/records/cart';
import { ProductUtils } from '@/rules/product/product-utils';
import { MemberSession } from '@/session/member-session';
import { CartActions } from '@/store/cart/actions';
import { currentStore, dispatch } from '@/store/current-store';
import type { ProductProps, TileProduct } from '../types';
import { showOutOfStock, showRefusal } from './bag-messages';
import { reportAdded, reportRemoved } from './bag-reports';
import { type BagOutcome, BagRequests, lineInBag } from './bag-requests';
import { settleBagChange } from './settle-bag-change';
import { addWithoutPage } from './warning-pop-up';

const heldNow = (product?: TileProduct | null) => lineInBag(currentStore.state(), product)?.quantity ?? 0;

function notifyAdvertiser({ productData, isCategory, isFromHomePage }: ProductProps, quantity: number): void {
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

/**
 * Reports and shows the bag's answer. `unitsOf` counts how many units were added, or below 0 taken out. `showLimit`
 * explains beside the stepper that no more units are available.
 */
async function settle(
  tile: ProductProps,
  outcome: BagOutcome,
  unitsOf: (answer: CartModification) => number,
  showLimit: () => void,
): Promise<boolean> {
  const { productData, index, onPressAddToCart, fullCart, isARViewDesign } = tile;
  if (outcome.kind !== 'done') {
    showRefusal(outcome.error);
    return false;
  }
  const answer = outcome.result ?? {};
  const { statusCode, quantity } = answer;
  const change = unitsOf(answer);
  const isOutOfStock = statusCode === 'noStock';
  const isAtLimit = statusCode === 'maxOrderQuantityExceeded';
  if (!isOutOfStock && change > 0) reportAdded(tile, change);
  if (!isOutOfStock && change < 0) reportRemoved(tile, -change);
  if (productData) onPressAddToCart?.(productData, index, quantity ?? 1);
  if (!fullCart) {
    if (isOutOfStock) showOutOfStock();
    if (isAtLimit) showLimit();
  }
  const isLoaded = await BagRequests.reload();
  if (isLoaded && productData && !isARViewDesign) onPressAddToCart?.(productData, index);
  return isLoaded && !isOutOfStock && !isAtLimit;
}

async function raise(tile: ProductProps, quantity: number, held: number, showLimit: () => void): Promise<boolean> {
  const { productData, onAddToCart, isSaveForLater } = tile;
  const unitsOf = ({ quantityAdded = quantity - held }: CartModification) => quantityAdded;
  if (productData) onAddToCart?.(productData);
  if (isSaveForLater) return settle(tile, { kind: 'done', result: { quantity: -1 } }, unitsOf, showLimit);
  const outcome = BagRequests.raise(productData, quantity);
  notifyAdvertiser(tile, quantity);
  return settle(tile, await outcome, unitsOf, showLimit);
}

async function takeOut(tile: ProductProps, line: OrderEntryWsDTO): Promise<boolean> {
  const { productData, index, onPressAddToCart } = tile;
  const outcome = BagRequests.set(line, 0);
  if (productData) onPressAddToCart?.(productData, index);
  return settleBagChange(await outcome, () => reportRemoved(tile, line.quantity ?? 0));
}

async function lower(tile: ProductProps, quantity: number, showLimit: () => void): Promise<boolean> {
  const line = lineInBag(currentStore.state(), tile.productData);
  if (!line) return false;
  if (quantity === 0) return takeOut(tile, line);
  const unitsOf = (answer: CartModification) => (answer.quantity ?? quantity) - (line.quantity ?? 0);
  return settle(tile, await BagRequests.set(line, quantity), unitsOf, showLimit);
}

/**
 * Sets the quantity of the tile's product in the bag. The promise settles when the bag was reloaded, with false when it
 * was refused or the bag could not be reloaded.
 */
export function changeQuantity(tile: ProductProps, quantity: number, showLimit: () => void): Promise<boolean> {
  const held = heldNow(tile.productData);
  if (quantity > held) return addWithoutPage(tile.productData, held, () => raise(tile, quantity, held, showLimit));
  return BagRequests.inTurn(() => lower(tile, quantity, showLimit));
}

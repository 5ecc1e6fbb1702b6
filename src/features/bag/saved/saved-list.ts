// Changes to the list that a member keeps beside the current bag. Each shows its own failure.
import { Toast } from '@/alerts/toast';
import { I18n } from '@/config/language/i18n';
import { showFailure } from '@/flows/show-failure';
import type { OrderEntryWsDTO } from '@/records/cart';
import { ask } from '@/store/ask';
import { CartActions } from '@/store/cart/actions';
import { CartSelectors } from '@/store/cart-selectors';
import { storeState } from '@/store/current-store';
import { reportReturnedToBag } from '../changes/line-events';
import { pendingQuantities } from '../lines/pending-quantities';

const codeOf = ({ product }: OrderEntryWsDTO) => product?.code ?? '';

async function succeeds(request: Promise<unknown>): Promise<boolean> {
  try {
    await request;
    return true;
  } catch (error) {
    showFailure(error);
    return false;
  }
}

/** Moves a saved product back into the current bag. The caller reloads list and bag. */
export async function returnToCurrentBag(code: string): Promise<boolean> {
  await pendingQuantities.flush();
  const isExpress = CartSelectors.getCartResponse(storeState()).cartUsage === 'EXPRESS';
  const move = { productCodes: [code], name: isExpress ? 'WishlistForExpressCart' : 'WishlistForSelectiveCart' };
  return succeeds(ask((onSuccess, onFail) => CartActions.moveNextTimePurchase({ ...move, onSuccess, onFail })));
}

/** The same from the list's own page, which also reports and confirms it. */
export async function moveSavedToBag(entry: OrderEntryWsDTO): Promise<boolean> {
  if (!(await returnToCurrentBag(codeOf(entry)))) return false;
  reportReturnedToBag(entry);
  Toast.show(I18n.translate('mybag_save_for_later_added_to_bag'), { isDone: true });
  return true;
}

/**
 * The cart is passed explicitly because the quantity is sent a moment after the press, when the other bag may be shown.
 */
export const changeSavedQuantity = (cartId: string, entry: OrderEntryWsDTO, quantity: number): Promise<boolean> =>
  succeeds(
    ask((onSuccess, onFail) =>
      CartActions.updateNextTimePurchase({ cartId, productCodes: codeOf(entry), quantity, onSuccess, onFail }),
    ),
  );

function removeOne(cartId: string, entry: OrderEntryWsDTO, retries: number): Promise<unknown> {
  const removing = ask((onSuccess, onFailure) =>
    CartActions.removeNextTimePurchase({ cartId, productCodes: codeOf(entry), onSuccess, onFailure }),
  );
  return retries > 0 ? removing.catch(() => removeOne(cartId, entry, retries - 1)) : removing;
}

/** Removes all concurrently and waits for them. Returns whether any was removed. */
export async function removeSaved(cartId: string, entries: OrderEntryWsDTO[], retries = 0): Promise<boolean> {
  const outcomes = await Promise.allSettled(entries.map((entry) => removeOne(cartId, entry, retries)));
  const failure = outcomes.find((outcome) => outcome.status === 'rejected');
  if (failure) showFailure(failure.reason);
  return outcomes.some(({ status }) => status === 'fulfilled');
}

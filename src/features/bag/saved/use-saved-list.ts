import { useMemo } from 'react';
import type { OrderEntryWsDTO } from '@/records/cart';
import { ask } from '@/store/ask';
import { CartActions } from '@/store/cart/actions';
import { CartSelectors } from '@/store/cart-selectors';
import { underOverlay } from '@/store/under-overlay';
import { useAppSelector } from '@/store/use-app-selector';
import { useLoad } from '@/ui/states/page-load';
import { openProduct, wishFor } from '../changes/line-actions';
import type { LineActions } from '../lines/line-props';
import { pendingQuantities } from '../lines/pending-quantities';
import { useSaleReload } from '../loading/use-sale-reload';
import { changeSavedQuantity, moveSavedToBag, removeSaved } from './saved-list';

const RETRIES = 3;

/** The saved list of the current bag, and what can be done with its lines. */
export function useSavedList() {
  const cartId = useAppSelector(CartSelectors.cartId);
  const load = useLoad(() => ask((done, failed) => CartActions.getNextTimePurchaseList('', done, failed)), cartId);

  useSaleReload(load.data?.orderEntries, load.refresh);

  const changes = useMemo(() => {
    const change = (request: () => Promise<boolean>) =>
      underOverlay(
        async () => {
          if (await request()) await load.refresh();
        },
        { skipWaiting: true },
      );
    let isBusy = false;
    /** Lines are moved one press at a time, with the quantities that their steppers show. */
    async function takeOut(request: () => Promise<boolean>): Promise<void> {
      if (isBusy) return;
      isBusy = true;
      await pendingQuantities.flush();
      await change(request);
      isBusy = false;
    }
    const actions: LineActions = {
      onPressProduct: openProduct,
      onPressSaveForLater: (entry) => takeOut(() => moveSavedToBag(entry)),
      onPressAddToWishList: (entry) => wishFor([entry]),
      onPressDelete: (entry) => takeOut(() => removeSaved(cartId, [entry])),
      onChangeQtyAction: async (entry, quantity) => {
        if (quantity === 0) return change(() => removeSaved(cartId, [entry]));
        if (await changeSavedQuantity(cartId, entry, quantity)) await load.refresh();
      },
    };
    const removeAll = (entries: OrderEntryWsDTO[]) =>
      entries.length > 0 && takeOut(() => removeSaved(cartId, entries, RETRIES));
    return { actions, removeAll };
  }, [cartId, load]);

  return { load, ...changes };
}

import { Dialogs } from '@/alerts/dialogs';
import { Toast } from '@/alerts/toast';
import { reportAddedToBag } from '@/analytics/bag-additions';
import { InsiderTracker } from '@/analytics/insider-tracker';
import { I18n } from '@/config/language/i18n';
import { showFailure } from '@/flows/show-failure';
import type { CartModification, CartWsDTO, OrderEntryWsDTO } from '@/records/cart';
import type { OrderRecord } from '@/records/order';
import { lineAllows } from '@/rules/kinds';
import { isNeverPaid } from '@/rules/orders/payment-fields';
import { ProductUtils } from '@/rules/product/product-utils';
import { ask } from '@/store/ask';
import { CartActions } from '@/store/cart/actions';
import { CartSelectors } from '@/store/cart-selectors';
import { expressCart } from '@/store/current-cart';
import { dispatch, storeState } from '@/store/current-store';

/** What the bag lacks of these products. */
function missingIn({ entries: lines = [] }: CartWsDTO, entries: OrderEntryWsDTO[]): OrderEntryWsDTO[] {
  const inBag = (code: string | undefined) =>
    lines
      .filter((line) => line.product?.code === code && lineAllows(line, 'orderAgain'))
      .reduce((units, { quantity = 0 }) => units + quantity, 0);
  return entries
    .map((entry) => ({ ...entry, quantity: (entry.quantity ?? 0) - inBag(entry.product?.code) }))
    .filter(({ quantity }) => quantity > 0);
}

/**
 * Adds products of an order to the bag again. Those of an order that was never paid are still in its own bag, the
 * standard or the express one: that bag gets only what it lacks, and is opened. Returns whether the bag has any of them
 * now.
 */
export async function orderAgain(order: OrderRecord, entries: OrderEntryWsDTO[]): Promise<boolean> {
  if (!isNeverPaid(order)) return addToBagAgain(order.code, entries);
  try {
    // Unlike a single bag, which may be gone, the list is never without one.
    await ask((onSuccess, onFail) =>
      CartActions.getAllCarts({ isFull: true, skipSetDeliveryMode: true, onSuccess, onFail }),
    );
    // The market may have closed its express shop since.
    const isExpress = order.cartUsage === 'EXPRESS' && Boolean(expressCart().code);
    const bag = isExpress ? expressCart() : CartSelectors.getStandardCartResponse(storeState());
    const missing = missingIn(bag, entries);
    const isInBag = missing.length === 0 || (await addToBagAgain(order.code, missing, bag.code));
    if (isInBag) dispatch(CartActions.setIsExpressMode(isExpress));
    return isInBag;
  } catch (error) {
    showFailure(error);
    return false;
  }
}

/**
 * Adds ordered products to a bag again, by default to the one that is open. Returns whether any was added, and tells the
 * member which were not.
 */
export async function addToBagAgain(
  orderId: string | undefined,
  entries: OrderEntryWsDTO[],
  cartId?: string,
): Promise<boolean> {
  const orderEntries = entries.map(({ product, quantity }) => ({ product: { code: product?.code }, quantity }));
  try {
    const answer = await ask((done, failed) =>
      CartActions.updateProductsQuantity({ cartId, fields: 'DEFAULT', orderId, orderEntries }, done, failed),
    );
    // The backend answers for each entry separately; stock may have run out since the order was loaded.
    const { cartModifications: changes = [] } = (answer ?? {}) as { cartModifications?: CartModification[] };
    const added = entries
      .map(({ product, quantity = 1 }, index) => ({ product, quantity: changes[index]?.quantityAdded ?? quantity }))
      .filter(({ quantity }) => quantity !== 0);
    for (const { product, quantity } of added) {
      reportAddedToBag({ item: ProductUtils.getAnalyticsParameters(product), quantity });
      InsiderTracker.addToCart(product);
    }
    if (added.length === 0) Dialogs.showLocal('orderHistory_reorder_label_noneAdded');
    else if (changes.some(({ statusCode = 'success' }) => statusCode !== 'success')) {
      Toast.show(I18n.translate('orderHistory_reorder_label_someAdded'), { duration: 4000 });
    }
    return added.length > 0;
  } catch (error) {
    showFailure(error);
    return false;
  }
}

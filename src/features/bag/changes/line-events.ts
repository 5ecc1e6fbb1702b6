// Analytics events about the lines of a bag and of its saved list.
import { AppsFlyerTracker } from '@/analytics/apps-flyer-tracker';
import { reportAddedToBag } from '@/analytics/bag-additions';
import { FaEventLog } from '@/analytics/fa-event-log';
import { InsiderStringKey } from '@/analytics/insider-string-key';
import { InsiderTracker } from '@/analytics/insider-tracker';
import { OmniChatTracker } from '@/analytics/omni-chat-tracker';
import { reportWished as reportWish } from '@/analytics/personal-list-events';
import { UxcamEvents } from '@/analytics/uxcam-events';
import type { OrderEntryWsDTO } from '@/records/cart';
import { ProductUtils } from '@/rules/product/product-utils';
import { isExpressMode } from '@/store/current-cart';

/**
 * The list name fills both list arguments. The two step events pass 'Checkout', and the other
 * callers here keep 'cart'.
 */
const itemOf = ({ product }: OrderEntryWsDTO, list = 'cart') =>
  ProductUtils.getAnalyticsParameters(product, list, list);

/** One unit more. The value is that of all units: `quantity` is what the line then holds. */
export function reportStepUp(entry: OrderEntryWsDTO, quantity: number): void {
  const item = itemOf(entry, 'Checkout');
  // With a price of 50 and a line that goes from 2 to 3, the value is 150 and `eventValue` is 3,
  // while the event's quantity stays 1.
  const value = item.productPrice * quantity;
  reportAddedToBag({ item, quantity: 1, value, shopEvent: { eventValue: quantity } });
}

/** One unit less. The value is that of the line before the press. */
export function reportStepDown(entry: OrderEntryWsDTO): void {
  FaEventLog.sendRemoveFromCartEventLog(isExpressMode(), itemOf(entry, 'Checkout'), entry, 1);
}

/**
 * Counts the whole line as removed and tells every tracker the same quantity. A line without a
 * quantity is reported as 0.
 */
export function reportRemoved(entry: OrderEntryWsDTO): void {
  const { product, quantity = 0 } = entry;
  // The spread comes first, so the line's quantity replaces one that the analytics parameters may
  // carry.
  const item = { ...itemOf(entry), quantity };
  FaEventLog.sendRemoveFromCartEventLog(isExpressMode(), item, entry, quantity);
  AppsFlyerTracker.sendRemoveFromCartEventLog(item);
  InsiderTracker.removeFromCart(product?.code ?? '');
  UxcamEvents.removeFromCartEvent({ name: item.productName, price: item.productPrice, quantity });
  // The amount covers the whole line: 3 units at 20 give 60. The last argument is built anew
  // without a list name, so it is not the `item` above.
  OmniChatTracker.postOmniRemoveFromCart(
    ProductUtils.getPDPBrandName(product),
    ProductUtils.getCategoryName(product),
    item.productId,
    quantity * item.productPrice,
    quantity,
    ProductUtils.getAnalyticsParameters(product),
  );
}

/**
 * The quantity is the caller's and may differ from the one on the entry.
 */
export function reportWished(entry: OrderEntryWsDTO, quantity: number): void {
  const item = { ...itemOf(entry), quantity };
  reportWish({
    item,
    isExpress: isExpressMode(),
    quantity: String(quantity),
    details: { item_id: ProductUtils.getProductVariantCode(entry.product) },
  });
}

export function reportSaved(productCode: string): void {
  // A string pattern replaces just the first match: 'BP_123' becomes '123', and a code without the
  // prefix passes unchanged.
  InsiderTracker.sendEvent(InsiderStringKey.saveForLater, { item_id: productCode.replace('BP_', '') });
}

export function reportReturnedToBag(entry: OrderEntryWsDTO): void {
  const { product } = entry;
  if (!product) return;
  // `||` makes a quantity of 0 count as 1, as a missing one does.
  reportAddedToBag({ item: itemOf(entry), quantity: entry.quantity || 1, shopEvent: {}, advertised: {} });
  InsiderTracker.addToCart(product);
}

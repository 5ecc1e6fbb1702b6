// What the vendors hear when a member changes the wish list or asks for a notice that a product is back in stock.
import { AppsFlyerTracker } from './apps-flyer-tracker';
import type { AnalyticsItem } from './event-items';
import { FaEventLog } from './fa-event-log';
import { FaEventName } from './fa-event-name';
import { FacebookEventLog } from './facebook-event-log';
import { InsiderStringKey } from './insider-string-key';
import { InsiderTracker } from './insider-tracker';
import { UxcamEvents } from './uxcam-events';

interface Change {
  item: AnalyticsItem;
  isExpress: boolean;
}

interface Wish extends Change {
  quantity?: number | string;
  /** The item's price, unless the page counts several units. */
  value?: number | string;
  /** The product as the attribution service knows it, if other than `item`. */
  attributed?: AnalyticsItem;
  /** For the CRM service. */
  details: { item_id: string; product_name?: string; category_name?: string; brand_name?: string };
}

export function reportWished({ item, isExpress, quantity = '1', value, attributed = item, details }: Wish): void {
  const { productName: name, productPrice: price } = item;
  FaEventLog.sendAddToWishEventLog(isExpress, quantity, '', item);
  FacebookEventLog.sendAddToWishEventLog(value ?? price, item);
  AppsFlyerTracker.sendAddToWishListEventLog(attributed);
  UxcamEvents.addToWishListEvent({ name, price });
  InsiderTracker.setAddToWishListCustomAttribute(name);
  InsiderTracker.sendEvent(InsiderStringKey.addToWishlist, details);
}

export function reportUnwished({ item, isExpress }: Change): void {
  const { REMOVE_FROM_WISHLIST, REMOVE_FROM_WISHLIST_EXPRESS } = FaEventName;
  FaEventLog.sendDeleteFormWishListEventLog(isExpress ? REMOVE_FROM_WISHLIST_EXPRESS : REMOVE_FROM_WISHLIST, item);
  UxcamEvents.removeFromWishListEvent({ name: item.productName, price: item.productPrice });
}

/** `item.category` names the product's categories. */
export function reportInterest({ item, isExpress, variantCode }: Change & { variantCode: string }): void {
  FaEventLog.sendAddToNotifyEventLog(isExpress, item);
  InsiderTracker.sendEvent('notify_me', { item_id: variantCode });
}

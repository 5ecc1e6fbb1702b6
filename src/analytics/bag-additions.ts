import { isExpressMode } from '@/store/current-cart';
import { AppsFlyerTracker } from './apps-flyer-tracker';
import type { AnalyticsItem } from './event-items';
import { FaEventLog } from './fa-event-log';
import { FacebookEventLog } from './facebook-event-log';
import type { AddToCartEvent } from './product-events';

interface BagAddition {
  item: AnalyticsItem;
  /** The units that were added, not those that the bag holds. */
  quantity: number;
  /** The price of the added units, if nothing else is given. */
  value?: number;
  /** Sends `add_to_cart`, with these fields in place of the usual ones. */
  shopEvent?: Partial<AddToCartEvent>;
  /** Tells the advertisers. The attribution service gets these instead of item and quantity. */
  advertised?: { item?: AnalyticsItem; quantity?: number };
}

/**
 * Every control that adds to the bag calls this once for each product: an event of every addition is a line here. The
 * events of a single control are sent beside it, some of them already when it is pressed. Gifts that are chosen in the
 * bag, and moves between the standard and the express bag, are no additions.
 */
export function reportAddedToBag({ item, quantity, shopEvent, advertised, ...addition }: BagAddition): void {
  // The bag may have refused them.
  if (quantity <= 0) return;
  const { value = Number(item.productPrice) * quantity } = addition;
  const units = String(quantity);
  if (shopEvent) {
    FaEventLog.sendAddToCartEventLog({ item, isExpress: isExpressMode(), value, quantity: units, ...shopEvent });
  }
  if (advertised) {
    FacebookEventLog.sendAddToCartEventLog(value, units, item);
    AppsFlyerTracker.sendAddToCartEventLog(advertised.item ?? item, advertised.quantity ?? quantity);
  }
}

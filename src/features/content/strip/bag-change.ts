/*
 * Brings the bag to the quantity chosen on a tile and reports the difference to analytics.
 * changeBag compares the new quantity with the one held and takes the path for raising or
 * lowering; in both, settleBagChange judges the response and runs the report.
 */
import { reportAddedToBag } from '@/analytics/bag-additions';
import { FaEventLog } from '@/analytics/fa-event-log';
import { O2aiTracker } from '@/analytics/o2ai-tracker';
import { addWithoutPage, BagRequests, lineInBag, settleBagChange } from '@/features/product-lists';
import type { Recommendation } from '@/flows/recommended-products';
import type { ProductWsDTO } from '@/records/product';
import { ProductUtils } from '@/rules/product/product-utils';
import { isExpressMode } from '@/store/current-cart';
import { currentStore } from '@/store/current-store';

const itemOf = (product: ProductWsDTO) => ProductUtils.getAnalyticsParameters(product, 'plp', 'plp');

function reportAdded(product: ProductWsDTO, units: number, source?: Recommendation): void {
  if (units <= 0) return;
  reportAddedToBag({ item: itemOf(product), quantity: units, shopEvent: { eventValue: units } });
  O2aiTracker.postO2aiAddToBasket(product, source);
}

async function raise(product: ProductWsDTO, quantity: number, held: number, source?: Recommendation): Promise<boolean> {
  const outcome = await BagRequests.raise(product, quantity);
  // Without quantityAdded in the response, the difference counts: going from 1 to 3 reports 2
  // units.
  return settleBagChange(outcome, ({ quantityAdded = quantity - held }) => reportAdded(product, quantityAdded, source));
}

async function lower(product: ProductWsDTO, quantity: number): Promise<boolean> {
  // Read when the turn comes, not when the stepper was pressed, so the line is the one in the
  // store at that moment.
  const line = lineInBag(currentStore.state(), product);
  if (!line) return false;
  return settleBagChange(await BagRequests.set(line, quantity), (answer) => {
    // A line of 3 that is set to 2 reports 1 unit. Setting it to 0 reports nothing here.
    const units = (line.quantity ?? 0) - (answer.quantity ?? quantity);
    if (quantity > 0)
      FaEventLog.sendRemoveFromCartEventLog(isExpressMode(), itemOf(product), { quantity: units }, units);
  });
}

/**
 * Sets the quantity of a product in the bag. Resolves with false when it was refused; the shopper has been told then.
 */
export function changeBag(product: ProductWsDTO, quantity: number, source?: Recommendation): Promise<boolean> {
  const held = lineInBag(currentStore.state(), product)?.quantity ?? 0;
  if (quantity > held) return addWithoutPage(product, held, () => raise(product, quantity, held, source));
  return BagRequests.inTurn(() => lower(product, quantity));
}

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
  const item = itemOf(product);
  const value = Number(item.productPrice) * units;
  const quantity = String(units);
  FaEventLog.sendAddToCartEventLog({ item, isExpress: isExpressMode(), value, quantity, eventValue: units });
  O2aiTracker.postO2aiAddToBasket(product, source);
}

async function add(product: ProductWsDTO, quantity: number, source?: Recommendation): Promise<boolean> {
  const outcome = await BagRequests.add(product, quantity);
  return settleBagChange(outcome, () => reportAdded(product, outcome.answer?.quantityAdded ?? quantity, source));
}

async function lower(product: ProductWsDTO, quantity: number): Promise<boolean> {
  const { entryNumber, quantity: held = 0 } = lineInBag(currentStore.state(), product) ?? {};
  if (entryNumber === undefined) return false;
  const outcome = await BagRequests.lower(entryNumber, quantity);
  return settleBagChange(outcome, () => {
    const units = held - (outcome.answer?.quantity ?? quantity);
    if (quantity > 0)
      FaEventLog.sendRemoveFromCartEventLog(isExpressMode(), itemOf(product), { quantity: units }, units);
  });
}

/**
 * Sets the quantity of a product in the bag. Resolves with false when it was refused; the shopper has been told then.
 */
export function changeBag(product: ProductWsDTO, quantity: number, source?: Recommendation): Promise<boolean> {
  const held = lineInBag(currentStore.state(), product)?.quantity ?? 0;
  if (quantity > held) return addWithoutPage(product, held, () => add(product, quantity - held, source));
  return BagRequests.inTurn(() => lower(product, quantity));
}

import { Toast } from '@/alerts/toast';
import { FaEventLog } from '@/analytics/fa-event-log';
import { O2aiTracker } from '@/analytics/o2ai-tracker';
import { I18n } from '@/config/language/i18n';
import {
  addWithoutPage,
  type BagOutcome,
  BagRequests,
  lineInBag,
  showOutOfStock,
  showRefusal,
} from '@/features/product-lists';
import type { Recommendation } from '@/flows/recommended-products';
import type { ProductWsDTO } from '@/records/product';
import { ProductUtils } from '@/rules/product/product-utils';
import { currentStore } from '@/store/current-store';

/** Tells the shopper that the bag refused the change, and reloads the bag. */
async function settle({ isDone, answer, error }: BagOutcome): Promise<boolean> {
  if (!isDone) {
    showRefusal(error);
    return false;
  }
  const isOut = answer?.statusCode === 'noStock';
  const isLimited = answer?.statusCode === 'maxOrderQuantityExceeded';
  if (isOut) showOutOfStock();
  if (isLimited) Toast.show(I18n.translate('orderHistory_detail_label_max_quantity_reached'));
  await BagRequests.reload();
  return !isOut && !isLimited;
}

const itemOf = (product: ProductWsDTO) => ProductUtils.getAnalyticsParameters(product, 'plp', 'plp');
const isExpress = () => Boolean(currentStore.state()?.cart.isExpressMode);

function add(product: ProductWsDTO, quantity: number, source?: Recommendation): Promise<boolean> {
  const outcome = BagRequests.add(product, quantity);
  const item = itemOf(product);
  FaEventLog.sendAddToCartEventLog(
    isExpress(),
    Number(item.productPrice) * quantity,
    String(quantity),
    '',
    item,
    'Checkout',
    'AddToBasketEvent',
    item.productId,
    quantity,
    false,
  );
  O2aiTracker.postO2aiAddToBasket(product, source);
  return outcome.then(settle);
}

async function lower(product: ProductWsDTO, quantity: number): Promise<boolean> {
  const line = lineInBag(currentStore.state(), product);
  if (line?.entryNumber === undefined) return false;
  const outcome = BagRequests.lower(line.entryNumber, quantity);
  if (quantity > 0) FaEventLog.sendRemoveFromCartEventLog(isExpress(), itemOf(product), line);
  return outcome.then(settle);
}

/**
 * Sets the quantity of a product in the bag. Resolves with false when it was refused; the shopper has been told then.
 */
export function changeBag(product: ProductWsDTO, quantity: number, source?: Recommendation): Promise<boolean> {
  const held = lineInBag(currentStore.state(), product)?.quantity ?? 0;
  if (quantity > held) return addWithoutPage(product, held, () => add(product, quantity - held, source));
  return BagRequests.inTurn(() => lower(product, quantity));
}

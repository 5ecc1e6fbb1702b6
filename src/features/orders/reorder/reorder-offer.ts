import type { OrderEntryWsDTO } from '@/records/cart';
import type { OrderRecord } from '@/records/order';
import { lineAllows, lineKind } from '@/rules/kinds';
import { ProductUtils } from '@/rules/product/product-utils';
import { type Delivery, type DeliveryLine, type DeliveryScope, deliveriesOf } from '../deliveries/deliveries';
import { withLines } from '../selection/selection';

export interface ReorderOffer {
  groups: Delivery[];
  outOfStock: DeliveryLine[];
  noLongerExist: DeliveryLine[];
  /** Their plans are chosen on the products' pages. */
  subscriptions: DeliveryLine[];
}

function stateOf({ entry: { product } }: DeliveryLine) {
  if (ProductUtils.isNoLongerExist(product)) return 'gone';
  return ProductUtils.isOutOfStock(product) ? 'soldOut' : 'sold';
}

/** The products of an order that can be bought again, and those that cannot. Samples and gifts are not for sale. */
export function reorderOfferOf(order: OrderRecord, scope?: DeliveryScope): ReorderOffer {
  const deliveries = deliveriesOf(order, scope);
  const bought = withLines(deliveries, ({ entry }) => lineAllows(entry, 'orderAgain', order));
  const subscribed = withLines(deliveries, ({ entry }) => lineKind(entry, order) === 'subscription');
  const lines = bought.flatMap((delivery) => delivery.lines);
  return {
    groups: withLines(bought, (line) => stateOf(line) === 'sold'),
    outOfStock: lines.filter((line) => stateOf(line) === 'soldOut'),
    noLongerExist: lines.filter((line) => stateOf(line) === 'gone'),
    subscriptions: subscribed.flatMap((delivery) => delivery.lines),
  };
}

/** One entry for each selected product, with the units of all its lines. */
export function entriesToAdd(groups: Delivery[], selected: string[]): OrderEntryWsDTO[] {
  const lines = groups.flatMap((group) => group.lines);
  return selected.flatMap((code) => {
    const own = lines.filter(({ entry }) => entry.product?.code === code);
    const quantity = own.reduce((units, line) => units + line.quantity, 0);
    return own.length > 0 ? [{ product: own[0]?.entry.product, quantity: quantity || 1 }] : [];
  });
}

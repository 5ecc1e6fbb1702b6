import type { DeliveryOption } from '../shop/delivery';
import type { Market } from '../shop/markets';
import { suppliers } from '../shop/products';
import { inMarket, type LineTotals } from './totals';

/** What one party charges for its part of a bag. */
export interface DeliveryCharge {
  /** A supplier's code; the chain itself has none. */
  supplier?: string;
  fee: number;
  /** The amount missing for free delivery by this party; 0 where it is free, or never is. */
  awayFromFree: number;
}

/** The chain first, then each supplier with its own fee and threshold. A code only waives the chain's fee. */
export function deliveryCharges(
  lines: LineTotals[],
  market: Market,
  option: DeliveryOption | undefined,
  hasFreeDeliveryCode: boolean,
): DeliveryCharge[] {
  const supplierOf = ({ line }: LineTotals) => line.variant.product.traits.supplier;
  const parties = new Set([undefined, ...lines.map(supplierOf)]);
  return [...parties].flatMap((supplier) => {
    const own = lines.filter((line) => supplierOf(line) === supplier);
    if (own.length === 0) return [];
    const terms = suppliers[supplier as keyof typeof suppliers] ?? {
      fee: option?.fee ?? 0,
      freeFrom: option?.freeAbove ? market.freeDelivery : undefined,
    };
    const spent = own.reduce((sum, { total }) => sum + total, 0);
    const away = terms.freeFrom === undefined ? undefined : inMarket(market, terms.freeFrom) - spent;
    const isShipped = own.some(({ line }) => !line.variant.product.traits.isVirtual);
    const isFree =
      !option || !isShipped || (away !== undefined && (away < 0.005 || (hasFreeDeliveryCode && !supplier)));
    return [{ supplier, fee: isFree ? 0 : inMarket(market, terms.fee), awayFromFree: isFree ? 0 : (away ?? 0) }];
  });
}

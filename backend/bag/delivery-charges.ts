import { type DeliveryOption, type DeliveryTerms, supplierTerms } from '../shop/delivery';
import type { Market } from '../shop/markets';
import type { LineTotals } from './totals';

/** What one party charges for its part of a bag. */
export interface DeliveryCharge {
  /** A supplier's code; the chain itself has none. */
  supplier?: string;
  fee: number;
  /** The fee before anything waived it. */
  fullFee: number;
  /** A code for free delivery waives the fee, or will once the delivery is chosen. */
  isWaivedByCode: boolean;
  /** The amount missing for free delivery by this party; 0 where it is free, or never is. */
  awayFromFree: number;
}

/** The chain first, then each supplier with its own fee and threshold. A code only waives the chain's standard fee. */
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
    const terms: DeliveryTerms = supplier ? supplierTerms(market, supplier) : (option ?? { fee: 0 });
    const isShipped = own.some(({ line }) => !line.variant.product.traits.isVirtual);
    const fullFee = option && isShipped ? terms.fee : 0;
    const spent = own.reduce((sum, { total }) => sum + total, 0);
    const away = terms.freeFrom === undefined ? 0 : terms.freeFrom - spent;
    const isReached = terms.freeFrom !== undefined && away < 0.005;
    const canBeWaived = option ? fullFee > 0 && terms.freeFrom !== undefined && !isReached : isShipped;
    const isWaivedByCode = hasFreeDeliveryCode && !supplier && canBeWaived;
    const isFree = fullFee === 0 || isReached || isWaivedByCode;
    return [{ supplier, fee: isFree ? 0 : fullFee, fullFee, isWaivedByCode, awayFromFree: isFree ? 0 : away }];
  });
}

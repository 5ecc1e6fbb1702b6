import type { Calls } from '../call';
import { ordersOf } from '../calls/orders';
import { productRecord } from '../shop/product-record';

export const boughtBeforeCalls = {
  /** The products of the member's paid orders, the latest first, without cards and vouchers. */
  buyItAgainApi(call) {
    const variants = ordersOf(call)
      .filter(({ steps, payment, cancelReason }) => !cancelReason && (steps > 0 || payment?.state === 'paid'))
      .flatMap(({ cart }) => cart.lines.map(({ variant }) => variant))
      .filter(({ product: { traits } }) => !traits.isMemberCard && !traits.isVirtual);
    const bought = [...new Set(variants)].slice(0, Number(call.query.maxNoOfProducts) || undefined);
    return {
      products: bought.map((variant) => productRecord(call, variant)),
      pagination: { totalResults: bought.length },
    };
  },
} satisfies Calls;

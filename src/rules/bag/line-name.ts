import type { OrderEntryWsDTO } from '@/records/cart';
import type { LineName, LineProduct } from '@/store/cart/actions';

export function lineProduct({ product, selectedSubscriptionOffer: offer }: OrderEntryWsDTO): LineProduct {
  const plan = [offer?.frequency, offer?.subscriptionInstance?.instance].filter(Boolean).join(' ');
  return { code: product?.code, ...(plan && { plan }) };
}

/** Names a line in a request. */
export const lineName = (entry: OrderEntryWsDTO): LineName => ({
  entryNumber: entry.entryNumber ?? 0,
  product: lineProduct(entry),
});

export const holdsProduct = (entry: OrderEntryWsDTO, { code, plan }: LineProduct): boolean => {
  const held = lineProduct(entry);
  return held.code === code && held.plan === plan;
};

/**
 * The line that is meant, in lines that may have been numbered anew. Of two that hold the same, such as a product and a
 * gift, it is the one with the same number. A line without a product is known by its number only.
 */
export function findLine<Line extends OrderEntryWsDTO>(
  lines: Line[],
  { entryNumber, product }: LineName,
): Line | undefined {
  if (!product?.code) return lines.find((line) => line.entryNumber === entryNumber);
  const numbered = lines.find((line) => line.entryNumber === entryNumber);
  if (numbered && (!numbered.product?.code || holdsProduct(numbered, product))) return numbered;
  return lines.find((line) => holdsProduct(line, product));
}

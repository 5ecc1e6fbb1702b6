import { marketFacts } from '@/config/market-facts';
import type { ProductWsDTO } from '@/records/product';

/** The products with as many sponsored ones as the market has positions for. */
export function sortBySponsoredProduct(products: ProductWsDTO[] = [], sponsored: ProductWsDTO[] = []): ProductWsDTO[] {
  const all = [...products];
  // A position after the end means the end.
  for (const [at, place] of (marketFacts().sponsoredPositions ?? []).entries()) {
    const product = sponsored[at];
    if (product) all.splice(place, 0, product);
  }
  return all;
}

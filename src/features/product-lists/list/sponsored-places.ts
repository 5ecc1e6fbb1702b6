import type { ProductWsDTO } from '@/records/product';
import { currentStore } from '@/store/current-store';

/** The positions of sponsored products among the others, counted from 0 including previous ones. */
const places: Partial<Record<string, number[]>> = {
  tvyhk: [2, 7],
  tvytw: [0, 1, 9, 13, 17, 21, 25, 29],
};

/** The products with as many sponsored ones as the market has positions for. */
export function sortBySponsoredProduct(products: ProductWsDTO[] = [], sponsored: ProductWsDTO[] = []): ProductWsDTO[] {
  const all = [...products];
  // A position after the end means the end.
  for (const [at, place] of (places[currentStore.region()] ?? []).entries()) {
    const product = sponsored[at];
    if (product) all.splice(place, 0, product);
  }
  return all;
}

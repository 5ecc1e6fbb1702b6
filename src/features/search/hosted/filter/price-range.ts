import { floor10 } from '@/basics/floor10';
import type { SearchFacet } from '@/records/product';
import { OPEN_END } from '@/rules/product-list/filter-query';
import type { Facets, PriceRange } from '../result-query';

type Prices = NonNullable<Facets['prices']>;

/** The prices and the chosen range in the commerce backend's terms, which the price slider reads. */
export function asSliderInput(prices: Prices, range?: PriceRange): { facet: SearchFacet; queryValue: string } {
  const { min, max = OPEN_END } = range ?? prices;
  return {
    facet: { code: 'priceValue', values: [{ code: String(prices.min) }, { code: String(prices.max) }] },
    queryValue: `%5B${floor10(min, 1)}+TO+${max}%5D`,
  };
}

/**
 * The range of two thumbs. The slider ends at the highest price without its cents: a thumb there excludes nothing, and
 * with both at their ends there is no range.
 */
export function chosenRange(lower: number, upper: number, prices: Prices): PriceRange | undefined {
  if (upper < Math.trunc(prices.max)) return { min: lower, max: upper };
  return lower > prices.min ? { min: lower } : undefined;
}

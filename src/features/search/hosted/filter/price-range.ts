import type { SearchFacet } from '@/records/product';
import { OPEN_END, upperBound, writePriceRange } from '@/rules/product-list/filter-query';
import type { Facets, PriceRange } from '../result-query';

type Prices = NonNullable<Facets['prices']>;

/** The prices and the chosen range in the commerce backend's terms, which the price slider reads. */
export function asSliderInput({ min, max }: Prices, range?: PriceRange): { facet: SearchFacet; queryValue: string } {
  return {
    facet: { code: 'priceValue', values: [{ code: String(min) }, { code: String(max) }] },
    queryValue: range ? writePriceRange('', range.min, range.max ?? OPEN_END) : '',
  };
}

/** The range of two thumbs. One at the upper end excludes nothing, and with both at their ends there is no range. */
export function chosenRange(lower: number, upper: number, prices: Prices): PriceRange | undefined {
  const max = upperBound(upper, asSliderInput(prices).facet, '');
  if (max !== OPEN_END) return { min: lower, max };
  return lower > prices.min ? { min: lower } : undefined;
}

import type { ComponentProps } from 'react';
import type { ProductSearchResult, SearchFacet, SearchFacetValue } from '@/records/product';
import { upperBound, writePriceRange } from '@/rules/product-list/filter-query';
import { Common } from './Common';
import { FilterPrice } from './FilterPrice';
import type { PriceBounds } from './types';

/** A price range in the form of a facet's value, so that it is searched like any other choice. */
export interface PriceRangeChoice extends SearchFacetValue {
  currentPrice: PriceBounds;
}

type Slider = ComponentProps<typeof FilterPrice>;

interface Props extends Pick<Slider, 'priceHeader' | 'colorOption' | 'onPriceChangeStart' | 'onPriceChangeEnd'> {
  facet?: SearchFacet;
  /** The answer to be filtered; by default the list's own. */
  productData?: ProductSearchResult;
  apiData?: ProductSearchResult;
  onPriceChange?: (choice: PriceRangeChoice) => void;
  /** A hosted search only takes the bounds. */
  isAlgolia?: boolean;
  hideBottomLine?: boolean;
}

/** The filter panel's section for the price. */
export function Price(props: Props) {
  const { facet, productData, apiData, onPriceChange, isAlgolia = false, hideBottomLine, ...slider } = props;
  const query = (productData ?? apiData)?.currentQuery?.query?.value ?? '';

  const choose = (lower: number, upper: number) =>
    onPriceChange?.({
      count: 1,
      name: 'app_custom_price',
      selected: true,
      query: { query: { value: isAlgolia ? '' : writePriceRange(query, lower, upperBound(upper, facet, query)) } },
      // Analytics groups them in tens.
      currentPrice: { min: lower / 10, max: upper / 10 },
    });
  return (
    <Common title={facet?.name} hideBottomLine={hideBottomLine}>
      <FilterPrice key={query} facet={facet} queryValue={query} onPriceChange={choose} {...slider} />
    </Common>
  );
}

import type { ComponentProps } from 'react';
import { AlgoliaInsights } from '@/analytics/algolia-insights';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { Common, FilterPrice, priceColours } from '@/features/product-filters';
import { type Facets, PRICE, type PriceRange } from '../result-query';
import { asSliderInput, chosenRange } from './price-range';

interface Props extends Pick<ComponentProps<typeof FilterPrice>, 'onPriceChangeStart' | 'onPriceChangeEnd'> {
  indexName: string;
  prices: Facets['prices'];
  range?: PriceRange;
  refine: (range?: PriceRange) => void;
}

/** The filter's section for the price. Hidden when all products have the same price. */
export function Range({ indexName, prices, range, refine, ...drag }: Props) {
  if (!prices || (prices.min === prices.max && !range)) return null;
  const choose = (lower: number, upper: number) => {
    const chosen = chosenRange(lower, upper, prices);
    refine(chosen);
    const bounds = { min: lower, max: chosen?.max ?? prices.max };
    AlgoliaInsights.sendEventFilterClicked(indexName, `${PRICE}:${JSON.stringify(bounds)}`);
  };
  return (
    <Common title={I18n.translate('search_algolia_filter_price_value')}>
      <FilterPrice
        key={`${prices.min} ${prices.max}`}
        {...asSliderInput(prices, range)}
        {...drag}
        isAlgolia
        priceHeader={BuConfigFlags.getCurrency()}
        colorOption={priceColours}
        onPriceChange={choose}
      />
    </Common>
  );
}

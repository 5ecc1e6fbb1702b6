/*
 * Turns a search answer into a flat list of labels, each with the search that takes the choice
 * away. Selected facet values come first, in the order of the facets, and a price range read from
 * the query text goes last. What the unfiltered answer already has selected is left out, its price
 * range included.
 */
import { I18n } from '@/config/language/i18n';
import type { ProductSearchResult, SearchFacet, SearchFacetValue } from '@/records/product';
import { formatMoney, toFormattedValue } from '@/rules/product/currency';
import { OPEN_END, readRange, withoutFacet } from '@/rules/product-list/filter-query';

export interface ChosenValue {
  label: string;
  /** The search that removes the choice. */
  value: SearchFacetValue;
}

/**
 * A value named `true` says nothing by itself, so the facet's name is used. A path is cut to its
 * last step: `Skin> Face> Serum` gives `Serum`.
 */
const labelOf = (facet: SearchFacet, { name = '' }: SearchFacetValue): string => {
  if (name === 'true')
    return facet.code === 'isStorePickupAllowed' ? I18n.translate('filter_click') : (facet.name ?? '');
  if (facet.name === I18n.translate('search_algolia_filter_rating')) return `${name} ★`;
  return name.split('> ').at(-1) ?? '';
};

const selectedIn = (facet: SearchFacet) => facet.values?.filter(({ selected }) => selected) ?? [];
const rangeIn = (answer: ProductSearchResult | undefined) => {
  const query = answer?.currentQuery?.query?.value;
  return query?.includes('priceValue') ? readRange(query) : undefined;
};

/**
 * The shopper's choices, each with the search that removes it. Filters that define the list itself are not included.
 */
export function chosenValues(
  answer: ProductSearchResult | undefined,
  unfiltered: ProductSearchResult | undefined,
  priceHeader: string,
): ChosenValue[] {
  // The key joins facet and value, since two facets can share a code such as `true`. Without an
  // unfiltered answer the set is empty and nothing is held back.
  const given = new Set(
    unfiltered?.facets?.flatMap((facet) => selectedIn(facet).map(({ code, name }) => `${facet.code}:${code ?? name}`)),
  );
  const chosen = (answer?.facets ?? []).flatMap((facet) =>
    selectedIn(facet)
      .filter(({ code, name }) => !given.has(`${facet.code}:${code ?? name}`))
      .map((value) => ({ label: labelOf(facet, value), value })),
  );
  const price = rangeIn(answer);
  if (price && !rangeIn(unfiltered)) {
    const value = withoutFacet(answer?.currentQuery?.query?.value ?? '', 'priceValue');
    // Without decimals. Where no currency sign precedes prices, the market's follows them.
    const model = priceHeader ? `${priceHeader}0` : toFormattedValue('0') || '0';
    const [lower, upper] = [price.lower, price.upper].map((bound) => formatMoney(Number(bound), model));
    // With an open end only the lower bound is shown, followed by a plus.
    const label = price.upper === OPEN_END ? `${lower}+` : `${lower} – ${upper}`;
    chosen.push({ label, value: { name: 'app_custom_price', query: { query: { value } } } });
  }
  return chosen;
}

import { I18n } from '@/config/language/i18n';
import type { ProductSearchResult, SearchFacet, SearchFacetValue } from '@/records/product';
import { OPEN_END, readRange, withoutFacet } from '@/rules/product-list/filter-query';
import { boundText } from './bound-text';

export interface ChosenValue {
  label: string;
  /** The search that removes the choice. */
  value: SearchFacetValue;
}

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
    const [lower, upper] = [price.lower, price.upper].map((bound) => boundText(Number(bound), priceHeader));
    const label = price.upper === OPEN_END ? `${lower}+` : `${lower} – ${upper}`;
    chosen.push({ label, value: { name: 'app_custom_price', query: { query: { value } } } });
  }
  return chosen;
}

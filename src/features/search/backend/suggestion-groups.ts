import { asList } from '@/basics/as-list';
import type { Autocomplete } from '@/records/search';
import type { TextPart } from '@/rules/product/highlighted-parts';
import { ProductUtils } from '@/rules/product/product-utils';

export interface SuggestionGroup {
  titleKey: string;
  /** Shown, and searched for when it is pressed. */
  names: string[];
}

/** The facets under which the backend suggests categories and brands. */
const AUTO_SUGGESTION = { Category: 'category', Brand: 'productBrandCode' };

const distinct = (names: (string | undefined)[]) => [...new Set(asList(names))].filter(Boolean);

export const suggestedKeywords = (reply?: Autocomplete): string[] =>
  distinct(asList(reply?.suggestions).map(({ term }) => term));

/** Keywords, brands, categories and products, without empty groups. */
export function suggestionGroups(reply?: Autocomplete): SuggestionGroup[] {
  const valuesOf = (code: string) =>
    asList(reply?.facets).flatMap((facet) => (facet.code === code ? asList(facet.values).map(({ name }) => name) : []));
  const products = asList(reply?.products).map((product) => ProductUtils.getPDPProductName(product));
  return [
    { titleKey: 'search_main_label_suggested_keywords', names: suggestedKeywords(reply) },
    { titleKey: 'search_main_label_brands', names: distinct(valuesOf(AUTO_SUGGESTION.Brand)) },
    { titleKey: 'search_main_label_suggested_categories', names: distinct(valuesOf(AUTO_SUGGESTION.Category)) },
    { titleKey: 'search_main_label_suggested_products', names: distinct(products) },
  ].filter(({ names }) => names.length > 0);
}

/** A name, split at the first case-insensitive match with the typed text. */
export function matchedParts(name: string, typed: string): TextPart[] {
  const start = name.toLowerCase().indexOf(typed.toLowerCase());
  const end = start + typed.length;
  const pieces = start < 0 ? [name] : [name.slice(0, start), name.slice(start, end), name.slice(end)];
  return pieces.map((value, at) => ({ value, isHighlighted: at === 1 })).filter(({ value }) => value !== '');
}

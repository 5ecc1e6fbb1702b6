/*
 * Gathers products, keywords, categories and help pages for a half-typed text. One list of queries
 * goes to the client, and the answers are told apart by position alone, so the order of pushing
 * and the order of unpacking must change together. The suggestion index is asked twice: with the
 * raw text for keywords, with the preview query for categories.
 */
import { asList } from '@/basics/as-list';
import type { IndexAnswer, IndexQuery } from '@/platform/hosted-index';
import { toMultilingualField } from '@/rules/product/record-kind';
import { type HostedIndex, productHits, statsOf } from '../hosted-index';
import { productQuery } from '../result-query';

const PREVIEW = 4;
const KEYWORDS = 3;

/** Other shoppers' searches. Under the name of a product index it contains the result counts there. */
type Suggestion = { objectID: string; query: string } & Record<string, unknown>;

interface Statistics {
  facets?: { exact_matches?: Record<string, { value?: string }[] | undefined> };
}

interface HelpPage {
  objectID: string;
  Title?: string;
  Url?: string;
}

export const categoryAttribute = () => toMultilingualField('category_lv1');

const hitsOf = <Hit>(answer?: IndexAnswer<object>) => asList(answer?.hits) as Hit[];

/** All suggestions for a text that is being typed, in one request. */
export async function findAhead(index: HostedIndex, text: string) {
  const { client, productIndex, suggestionIndex, faqIndex } = index;
  const preview = { query: productQuery(index.expressStoreToken, text), hitsPerPage: PREVIEW, clickAnalytics: true };
  const queries: IndexQuery[] = [{ indexName: productIndex, ...preview }];
  if (suggestionIndex) {
    queries.push({ indexName: suggestionIndex, query: text }, { indexName: suggestionIndex, ...preview });
  }
  if (faqIndex) queries.push({ indexName: faqIndex, ...preview });

  // With both optional indexes, the others are keywords, categories and pages; with the help index
  // alone they are just pages, so pages are read from the end.
  const [products, ...others] = await client.search(queries);
  // Without a suggestion index the first of the others would be help pages, so both names stay
  // undefined.
  const [keywords, inCategories] = suggestionIndex ? others : [];
  // Takes the first exact category match under this product index; a gap at any level gives
  // undefined, and the suggestion is then left out of the categories.
  const categoryOf = (hit: Suggestion) =>
    (hit[productIndex] as Statistics | undefined)?.facets?.exact_matches?.[categoryAttribute()]?.[0]?.value;
  return {
    products: productHits(products),
    stats: products && statsOf(products),
    keywords: hitsOf<Suggestion>(keywords)
      .filter((hit) => hit[productIndex])
      .slice(0, KEYWORDS),
    categories: hitsOf<Suggestion>(inCategories).flatMap((hit) => {
      const category = categoryOf(hit);
      return category ? { hit, category } : [];
    }),
    // The app only opens web pages from the index.
    pages: hitsOf<HelpPage>(faqIndex ? others.at(-1) : undefined).filter(({ Url }) => /^https?:\/\//i.test(Url ?? '')),
  };
}

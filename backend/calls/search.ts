/*
 * Answers the app's search: result pages, suggestions while typing, popular terms and search by
 * photo. Typed text goes through findProducts, and its hits supply both the products and the
 * keywords of the suggestions. For a photo, one fixed word in the caller's language takes the
 * place of a typed term, and the image calls return that word or the first products found with it.
 */
import { languages } from '@/config/language/languages';
import type { Call, Calls } from '../call';
import { Refusal } from '../refusal';
import { indexSettings } from '../search/hosted/service';
import { keywordsOf, searchesIn } from '../search/keywords';
import { findProducts, searchPage } from '../search/search';
import { wordTest } from '../search/words';
import { brands } from '../shop/brands';
import { categories } from '../shop/categories';
import { languagesOf } from '../shop/languages';
import { productRecord } from '../shop/product-record';

function recognise({ body, text }: Call): string {
  // A request without a body is refused like one with an empty image. The picture's content is not
  // examined.
  if (typeof body?.image !== 'string' || !body.image) throw new Refusal('E400', 'The request holds no image');
  return text(['serum', '精華', 'เซรั่ม', 'serum', 'serum']);
}

const lookAlikes = (call: Call) => findProducts(recognise(call), call).found.slice(0, 4);

export const searchCalls = {
  productListSearchApi: searchPage,

  searchAutocompleteApi(call) {
    const term = (call.path.term ?? '').toLowerCase();
    // Colons structure a query value, as in the ones built below, so typed ones become spaces and
    // count as plain text.
    const { found } = findProducts(term.replace(/:/g, ' '), call);
    const hasTerm = wordTest([term]);
    // Matches are filtered before the cut to five, so an entry late in the list can still appear.
    // A category with the code 120 would get the query "::category:120".
    const names = (list: { code: string; name: string }[], key: string) => ({
      code: key,
      values: list
        .filter(({ name }) => hasTerm(name.toLowerCase()))
        .slice(0, 5)
        .map(({ code, name }) => ({ name, query: { query: { value: `::${key}:${code}` } } })),
    });
    // The names are put into the caller's language first, because the facets compare and show
    // plain strings.
    const all = [...categories.values()].map(({ code, name }) => ({ code, name: call.text(name) }));
    // Products are found by their names in other languages too; keywords that show the typed text come first.
    const shows = (keyword: string) => Number(hasTerm(keyword.toLowerCase()));
    // The sort is stable, so within both groups the order of keywordsOf stays. For the typed text
    // "serum", the keywords mask, serum, cream become serum, mask, cream.
    const keywords = [...keywordsOf(call, found).keys()].sort((a, b) => shows(b) - shows(a));
    return {
      facets: [names(all, 'category'), names(brands, 'productBrandCode')],
      products: found.slice(0, 5).map((product) => productRecord(call, product.variants[0], true)),
      suggestions: keywords.slice(0, 6).map((keyword) => ({ term: keyword })),
    };
  },

  getAlgoliaSearchIndex: indexSettings,

  // Every photo shows a serum; the three services differ in their answers.
  hybrisImageSearchApi(call) {
    const keyword = recognise(call);
    if (call.market.id !== 'tvyid') return { data: { keyword } };
    return { data: { products: lookAlikes(call).map(({ variants }) => productRecord(call, variants[0], true)) } };
  },
  imageSearchListApi: (call) => ({
    firstResultProducts: [],
    secondResultResultProducts: lookAlikes(call).map(({ variants }) => ({ productID: variants[0].code })),
  }),
  productImageSearchApi: (call) => ({ keyword: recognise(call) }),

  // The trend follows from the position alone: ranks 1, 2 and 3 are up, same and down, and rank 4
  // is up again.
  getTopTenSearchApi: ({ language }) => ({
    keywords: searchesIn(language).map((modifykeyword, at) => ({
      rank: at + 1,
      modifykeyword,
      trend: ['up', 'same', 'down'][at % 3],
    })),
  }),
  // Gives one entry for each language of the market; the first of a language's codes decides the
  // key.
  getGuessYouWantToSearchApi: ({ market }) =>
    Object.fromEntries(
      languagesOf(market.id).map(({ codes, plain }) => [
        `reference_keyword_${languages[market.id]?.ooc[codes[0]]}`,
        searchesIn(plain),
      ]),
    ),
  postOmniChat: () => ({}),
} satisfies Calls;

import { languages } from '@/config/language/languages';
import type { Calls } from '../call';
import { findProducts, searchPage } from '../search/search';
import { brands } from '../shop/brands';
import { categories } from '../shop/categories';
import { inLanguage, type LanguageCode, languagesOf } from '../shop/languages';
import { productRecord } from '../shop/product-record';

const topSearches: Record<string, string[]> = {
  en: [
    'serum',
    'sunscreen',
    'lipstick',
    'shampoo',
    'sheet mask',
    'collagen',
    'cushion',
    'hand cream',
    'yuzu',
    'baby wipes',
  ],
  zh: ['精華', '防曬', '唇膏', '洗髮', '面膜', '膠原蛋白', '氣墊', '護手霜', '柚子', '濕巾'],
  th: ['เซรั่ม', 'กันแดด', 'ลิปสติก', 'แชมพู', 'มาสก์', 'คอลลาเจน', 'คุชชั่น', 'ครีมทามือ', 'ส้มยูซุ', 'ทิชชู่เปียก'],
  id: ['serum', 'tabir surya', 'lipstik', 'sampo', 'masker', 'kolagen', 'cushion', 'krim tangan', 'yuzu', 'tisu basah'],
  vi: [
    'serum',
    'chống nắng',
    'son thỏi',
    'dầu gội',
    'mặt nạ',
    'collagen',
    'phấn nước',
    'kem dưỡng da tay',
    'yuzu',
    'khăn ướt',
  ],
};

const searchesIn = (language: LanguageCode) =>
  (topSearches[language.slice(0, 2)] ?? []).map((word) => inLanguage([word, word, word, word, word], language));

export const searchCalls: Calls = {
  productListSearchApi: searchPage,

  searchAutocompleteApi(call) {
    const term = (call.path.term ?? '').toLowerCase();
    const { found } = findProducts(term.replace(/:/g, ' '), call);
    const names = (list: { code: string; name: string }[], key: string) => ({
      code: key,
      values: list
        .filter(({ name }) => name.toLowerCase().includes(term))
        .slice(0, 5)
        .map(({ code, name }) => ({ name, query: { query: { value: `::${key}:${code}` } } })),
    });
    const all = [...categories.values()].map(({ code, name }) => ({ code, name: call.text(name) }));
    return {
      facets: [names(all, 'category'), names(brands, 'productBrandCode')],
      products: found.slice(0, 5).map((product) => productRecord(call, product.variants[0], true)),
      suggestions: found.slice(0, 5).map(({ kind }) => ({ term: call.text(kind.name) })),
    };
  },

  // Without an index the app searches at the commerce backend.
  getAlgoliaSearchIndex: () => ({}),
  hybrisImageSearchApi: (call) => ({
    data: { keyword: inLanguage(['serum', '精華', 'เซรั่ม', 'serum', 'serum'], call.language) },
  }),
  imageSearchListApi: () => ({ firstResultProducts: [], secondResultResultProducts: [] }),
  productImageSearchApi: ({ text }) => ({ keyword: text(['serum', '精華', 'เซรั่ม', 'serum', 'serum']) }),
  getTopTenSearchApi: ({ language }) => ({
    keywords: searchesIn(language).map((modifykeyword, at) => ({
      rank: at + 1,
      modifykeyword,
      trend: ['up', 'same', 'down'][at % 3],
    })),
  }),
  getGuessYouWantToSearchApi: ({ market }) =>
    Object.fromEntries(
      languagesOf(market.id).map(({ isocode, plain }) => [
        `reference_keyword_${languages[market.id]?.ooc[isocode]}`,
        searchesIn(plain),
      ]),
    ),
  postOmniChat: () => ({}),
};

import { searchedWords, titleOfSearch } from './list-title';

const categories = [
  { categoryCode: '1', name: 'Care' },
  {
    categoryCode: '2',
    name: 'Make-up',
    subCategoryList: [{ categoryCode: '20', subCategoryList: [{ categoryCode: '201', name: 'Lipstick' }] }],
  },
];
const brands = [
  { code: 'x', name: 'All', brandUrl: '/b/brandList' },
  { name: 'Acme', brandUrl: '/all-brands/b/77' },
  { code: '88', name: 'Bloom' },
];
const products = [{ masterBrand: { code: '99', name: 'Dew' } }];

test.each<[value: string, search: Parameters<typeof titleOfSearch>[1], title: string | undefined]>([
  ['Serums', { category: '1' }, 'Serums'],
  ['201', { category: '201' }, 'Make-up'],
  ['99', { category: '201' }, 'Dew'],
  ['77', { brand: '77' }, 'Acme'],
  ['88', { productBrandCode: '88' }, 'Bloom'],
  ['201', { brand: '201' }, undefined],
  ['12345', {}, '12345'],
  ['88', { fullQuery: 'q' }, 'Bloom'],
])('a list filtered by %s is named after it', (facetValueName, search, title) => {
  expect(titleOfSearch([{ facetValueName }], search, { products, categories, brands })).toBe(title);
});

test.each([
  ['face cream:bestSeller:category:1', 'face cream'],
  [':bestSeller:category:1', undefined],
  ['BP_400020 BP_400040', undefined],
  ['400020', undefined],
])('a list of "%s" is named %s until it is filtered', (fullQuery, title) => {
  expect(searchedWords(fullQuery)).toBe(title);
});

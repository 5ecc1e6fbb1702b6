import { fakeStore } from '@test/fake-store';
import { currentStore } from '@/store/current-store';
import { listName } from './list-name';
import { sortBySponsoredProduct } from './paging/sponsored-positions';
import type { ProductListProps } from './product-list-props';

const notSet = 'not set';
const lips = { searchCategory: 'Makeup/Lips', productType: { name: 'Lipstick', categoryCode: 'C9' }, category: 'C9' };

test.each<[ProductListProps, id: string, name: string, detail: string]>([
  [{ brandname: 'Acme', productBrandCode: 'B1' }, 'B1', 'brand_Acme', 'BrandListPage|Acme'],
  [{ productBrandCode: 'B1' }, notSet, notSet, notSet],
  [{ isFromSearch: true, query: 'lip' }, 'search_lip', 'search_lip', 'Search|lip'],
  [{ isFromSearch: true }, notSet, notSet, notSet],
  [{ ...lips, selectedSubCategory: { name: 'Lipstick' } }, 'C9', 'category_Makeup|Lipstick', notSet],
  [{ ...lips, selectedSubCategory: { name: 'Lips' } }, 'C9', 'category_Makeup|Lips|Lipstick', notSet],
  [{ category: 'C1', listTitle: 'Care' }, 'C1', 'category_Care', 'CategoryListPage|Care'],
  [
    { cameFromTemplate: 'PromoCarousel', promotionPayload: { name: 'Sale' } },
    'promotion_Sale',
    'promotion_Sale',
    notSet,
  ],
  [
    { cameFromTemplate: 'PromoCarousel', promotionPayload: { name: 'Sale' }, category: 'C1' },
    'category_Sale',
    'category_Sale',
    notSet,
  ],
  [{ isFromHomePage: true, listTitle: 'For you' }, 'For you', 'homepage_For you', notSet],
  [{}, notSet, notSet, notSet],
])('the list %j is named after its type', (props, item_list_id, item_list_name, item_list_detail) => {
  expect(listName(props)).toEqual({ item_list_id, item_list_name, item_list_detail });
});

test.each([
  ['tvyhk', 'abcdefgh', '12', 'ab1cdef2gh'],
  ['tvyhk', 'abc', '123', 'ab1c2'],
  ['tvytw', '', '1', '1'],
  ['tvytw', 'abc', '12', '12abc'],
  ['tvysg', 'abc', '12', 'abc'],
])('in %s sponsored products have their positions', (region, own, sponsored, expected) => {
  currentStore.keep(fakeStore({ store: { region } } as object));
  const products = (codes: string) => [...codes].map((code) => ({ code }));
  expect(sortBySponsoredProduct(products(own), products(sponsored))).toEqual(products(expected));
});

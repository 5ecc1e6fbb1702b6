/*
 * Checks in one table what the store list selectors return for filled, empty and missing answers.
 * Each row holds a selector's name, the answer it is given and the value expected, and one test
 * body serves them all.
 */
import { StoreListDefaults } from './store-list-defaults';
import { StoreListSelectors as Selectors } from './store-list-selectors';

const stores = [{ name: 'K11' }];
/**
 * The `id` is the position in the list: "Macau", the second key of `data`, is expected with id 1.
 */
const entry = (id: number, value: string) => ({ id, value, display: value });

// The rows for the current page and the page size answer with 5 but expect 0 and 20, because these
// two selectors ignore the answer.
test.each([
  ['getStores', { stores }, stores],
  ['getStores', { stores: [] }, []],
  ['getStores', {}, []],
  ['getStores', null, []],
  ['getSearchedStores', { stores }, stores],
  ['getSearchedStores', {}, []],
  ['getTotalPage', { pagination: { totalPages: 3 } }, 3],
  ['getTotalPage', {}, 0],
  ['getTotalPage', undefined, 0],
  ['getCurrentPage', { pagination: { currentPage: 5 } }, 0],
  ['getPageSize', { pagination: { pageSize: 5 } }, 20],
  ['getStoreListResponse', { stores }, { stores }],
  ['getStoreListResponse', null, StoreListDefaults.StoreList],
  [
    'getServiceList',
    { sorts: [{ name: 'Pharmacy' }, { name: 'Parking' }] },
    [entry(0, 'Pharmacy'), entry(1, 'Parking')],
  ],
  ['getServiceList', null, []],
  ['getStoreRegionListResponse', { data: { Kowloon: ['Mong Kok'] } }, { Kowloon: ['Mong Kok'] }],
  ['getStoreRegionListResponse', undefined, []],
  [
    'getStoreRegionSelectionList',
    { data: { Kowloon: ['Mong Kok'], Macau: [] } },
    [entry(0, 'Kowloon'), entry(1, 'Macau')],
  ],
  ['getStoreRegionSelectionList', undefined, []],
] as const)('%s of %j', (selector, response, expected) => {
  // The selectors take different kinds of answer. A parameter of type `never` lets one variable
  // hold whichever the row names.
  const select: (response: never) => unknown = Selectors[selector];
  expect(select(response as never)).toEqual(expected);
});

import { fakeStore } from '@test/fake-store';
import { currentStore } from '@/store/current-store';
import { CategoryDeepLink } from './category-deep-link';

const third = { categoryCode: '111', name: 'Toners' };
const second = { categoryCode: '11', name: 'Face', subCategoryList: [{ categoryCode: '110' }, third] };
const tree = [
  { categoryCode: '0', name: 'Hair' },
  { categoryCode: '1', name: 'Skin', subCategoryList: [{ categoryCode: '10' }, second] },
  { categoryCode: '111', name: 'The same code, later in the tree' },
];

const common = { selectedSubCategory: second, subCategoryLv2: tree[1]?.subCategoryList };

test.each([
  ['1', 'LandingPage', { code: '1', landingPageType: 'Category', title: 'Skin' }],
  ['11', 'CategoryDetailPage', { ...common, awooSearchCategory: 'Skin||Face' }],
  [
    '111',
    'CategoryDetailPage',
    { ...common, selectedSubCategoryLv3Position: 1, awooSearchCategory: 'Skin||Face||Toners' },
  ],
])('the code %s opens %s', (code, route, params) => {
  const navigate = jest.fn();
  const onFound = jest.fn();
  expect(CategoryDeepLink.getTargetData(tree, code, { navigate }, onFound)).toBe(false);
  expect(navigate.mock.calls).toEqual([[route, params]]);
  expect(onFound).toHaveBeenCalledWith(1);
});

test('the tree is loaded first, with the loading overlay', () => {
  const store = fakeStore({ category: { categoryInited: false } });
  CategoryDeepLink.initStore(store);
  const navigate = jest.fn();
  const onResult = jest.fn();
  const onFailure = jest.fn();
  CategoryDeepLink.categoryDeepLinkHandle('1', { navigate }, onResult, onFailure);
  const [, request] = store.actions;
  request?.successCallBack(tree);
  expect(navigate).toHaveBeenCalledTimes(1);
  CategoryDeepLink.categoryDeepLinkHandle('2', { navigate }, onResult, onFailure);
  store.actions[4]?.successCallBack(tree);
  request?.failCallBack();
  expect(onResult.mock.calls).toEqual([[true], [false]]);
  expect(onFailure).toHaveBeenCalledTimes(1);
  expect(store.actions.map(({ isLoading, loading }) => isLoading ?? loading)).toEqual([
    true,
    undefined,
    false,
    true,
    undefined,
    false,
    false,
  ]);
});

test('the category opens also for a caller without a callback', () => {
  currentStore.keep(fakeStore({ category: { categoryInited: true, categoryList: tree } }));
  const navigate = jest.fn();
  CategoryDeepLink.categoryDeepLinkHandle('11', { navigate });
  expect(navigate).toHaveBeenCalledWith('CategoryDetailPage', expect.anything());
});

import { fakeStore } from '@test/fake-store';
import { recordingStore } from '@test/recording-store';
import { CategoryActions } from '@/store/category/actions';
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

test('the tree is loaded first, under the overlay', async () => {
  const store = recordingStore();
  const navigate = jest.fn();
  const isBlocked = () => store.getState().appUi.loading;
  const open = (code: string) =>
    new Promise((onResult, onFailure) => {
      CategoryDeepLink.categoryDeepLinkHandle(code, { navigate }, onResult, () => onFailure('not loaded'));
    });
  // The category tab is open and still loads the tree itself.
  store.dispatch(CategoryActions.updateNormalData({ categoryInited: true }));
  const first = open('1');
  expect(isBlocked()).toBe(true);
  store.last('GET_PRODUCT_CATEGORY_LIST').successCallBack(tree);
  expect([await first, isBlocked()]).toEqual([true, false]);
  expect(navigate).toHaveBeenCalledTimes(1);

  const unknown = open('2');
  store.last('GET_PRODUCT_CATEGORY_LIST').successCallBack(tree);
  expect(await unknown).toBe(false);
  const failing = open('1');
  store.last('GET_PRODUCT_CATEGORY_LIST').failCallBack();
  await expect(failing).rejects.toBe('not loaded');
  expect(isBlocked()).toBe(false);
});

test('the category opens also for a caller without a callback', () => {
  currentStore.keep(fakeStore({ category: { categoryInited: true, categoryList: tree } }));
  const navigate = jest.fn();
  CategoryDeepLink.categoryDeepLinkHandle('11', { navigate });
  expect(navigate).toHaveBeenCalledWith('CategoryDetailPage', expect.anything());
});

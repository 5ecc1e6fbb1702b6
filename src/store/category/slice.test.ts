import { CategoryActions } from './actions';
import { initialState, reducer } from './slice';

const slot = (slotId: string, ...uids: string[]) => ({
  slotId,
  components: { component: uids.map((uid) => ({ uid })) },
});

test('the category tab shows the components of all navigation slots except the brand tab', () => {
  const contentSlot = [
    slot('Web3NavigationBarSlot', 'skin', 'Web3BrandBarTabComponent'),
    slot('Footer', 'imprint'),
    { slotId: 'Web3NavigationBarSlot' },
    slot('Web3NavigationBarSlot', 'hair'),
  ];
  const page = CategoryActions.getCmsContentPagesSuccess({ contentSlots: { contentSlot } });
  expect(reducer(initialState, page).contentSlot).toEqual([{ uid: 'skin' }, { uid: 'hair' }]);
  expect(reducer(initialState, CategoryActions.getCmsContentPagesSuccess({})).contentSlot).toEqual([]);
});

test('recommended products are those of the requested language', () => {
  const answer = {
    lang: 'zh_hk',
    tag_zh_hk: { products: ['812345'], total: 1, currentPage: 0 },
    tag_en: { products: [] },
  };
  const state = reducer(initialState, CategoryActions.getPersonalizedProductIdSuccess(answer));
  expect(state.personalizedProductIds).toEqual(['812345']);
});

import type { AppAction } from '../create-actions';
import { PdpActions } from './actions';
import { initialState, type PersonalizedData, reducer } from './slice';

const lists = (wishlistProductCodeList: string[], productInterestsProductCodeList: string[] = []) => ({
  wishlistProductCodeList,
  productInterestsProductCodeList,
});

test.each<[string, PersonalizedData | undefined, AppAction, PersonalizedData | undefined]>([
  [
    'adds new codes',
    lists(['B', 'C'], ['N']),
    PdpActions.setWishlistPersonalized(['A', 'B']),
    lists(['B', 'C', 'A'], ['N']),
  ],
  ['starts both lists', undefined, PdpActions.setWishlistPersonalized(['A']), lists(['A'])],
  ['removes codes', lists(['B', 'C', 'A'], ['C']), PdpActions.delWishlistPersonalized(['C']), lists(['B', 'A'], ['C'])],
  ['removes nothing from no list', undefined, PdpActions.delWishlistPersonalized(['C']), undefined],
  ['adds to the other list', lists(['A'], ['N']), PdpActions.setNotifyMePersonalized(['A']), lists(['A'], ['N', 'A'])],
  ['removes from the other list', lists(['N'], ['N']), PdpActions.delNotifyMePersonalized(['N']), lists(['N'])],
])('personal lists: %s', (_case, personalizedData, action, expected) => {
  expect(reducer({ ...initialState, personalizedData }, action).personalizedData).toEqual(expected);
});

test('changes by the member while the lists load are kept after the response, also after that of an earlier request', () => {
  const { getPersonalizedData, getPersonalizedDataSuccess, setWishlistPersonalized, delWishlistPersonalized } =
    PdpActions;
  const actions = [
    getPersonalizedData(),
    setWishlistPersonalized(['A']),
    getPersonalizedData(),
    PdpActions.setNotifyMePersonalized(['N']),
    delWishlistPersonalized(['B']),
    PdpActions.pdpUnmount(),
    getPersonalizedDataSuccess(lists(['B', 'C'])),
  ];
  const state = actions.reduce(reducer, initialState);
  expect(state.personalizedData).toEqual(lists(['C', 'A'], ['N']));
  const later = [getPersonalizedData(), getPersonalizedDataSuccess(lists(['B']))].reduce(reducer, state);
  expect(later.personalizedData).toEqual(lists(['B']));
});

test('the next product starts empty, the lists of the member stay', () => {
  const product = PdpActions.getProductDetailSuccess({ code: 'BP_812345' });
  const wishes = PdpActions.getPersonalizedDataSuccess(lists(['812345']));
  const state = [product, wishes, PdpActions.pdpInitDone(true), PdpActions.pdpUnmount()].reduce(reducer, initialState);
  expect(state).toMatchObject({ pdpInitDone: false, personalizedData: lists(['812345']) });
  expect(state.pdpData).toBeUndefined();
});

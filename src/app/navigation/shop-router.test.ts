import { CommonActions, StackActions, StackRouter } from '@react-navigation/native';
import { toLink } from './incoming-links';
import { redirect, shopRouter } from './shop-router';

jest.mock('../store', () => ({ store: {} }));

const payloadOf = (action: object) => redirect(action as Parameters<typeof redirect>[0]).payload;

test('a tab is opened through the tab screen', () => {
  expect(payloadOf(StackActions.replace('Cart', { a: 1 }))).toMatchObject({
    name: 'Main',
    params: { screen: 'Cart', params: { a: 1 } },
  });
});

test('navigating to an open screen returns to it, and keeps its parameters unless new ones are given', () => {
  expect(payloadOf(CommonActions.navigate('ProductDetailPage'))).toMatchObject({ pop: true, merge: true });
  expect(payloadOf(CommonActions.navigate('ProductDetailPage', { id: 2 }))).toMatchObject({ pop: true, merge: false });
  expect(payloadOf(StackActions.push('ProductDetailPage'))).not.toHaveProperty('pop');
});

test('a web page opens over a form, and not in place of an earlier web page below it', () => {
  const original = StackRouter({});
  const router = { ...original, ...shopRouter(original as never) } as typeof original;
  const options = { routeNames: ['Main', 'Webview', 'Registers'], routeParamList: {}, routeGetIdList: {} };
  const routes = options.routeNames.map((name) => ({ name, key: name }));
  const state = router.getRehydratedState({ routes }, options);
  const next = router.getStateForAction(state, CommonActions.navigate('Webview', { url: 'terms' }), options);
  expect(next?.routes.map(({ name }) => name)).toEqual(['Main', 'Webview', 'Registers', 'Webview']);
});

test('two quick presses open a page once; another page or a later press opens a new one', () => {
  const clock = jest.spyOn(Date, 'now').mockReturnValue(1_000_000);
  const original = StackRouter({});
  const router = { ...original, ...shopRouter(original as never) } as typeof original;
  const routeNames = ['Main', 'ProductDetailPage'];
  const options = { routeNames, routeParamList: {}, routeGetIdList: {} };
  let state = router.getInitialState(options);
  const press = (productCode: string) => {
    const request = StackActions.push('ProductDetailPage', { productCode, onClose: () => undefined });
    state = router.getStateForAction(state, request, options) as typeof state;
    return state.routes.length;
  };
  expect([press('a'), press('a'), press('b')]).toEqual([2, 2, 3]);
  clock.mockReturnValue(1_001_000);
  expect(press('b')).toBe(4);
  clock.mockRestore();
});

test.each([
  ['tvyhk/PDP/123', 'tolvary://tvyhk/PDP/123'],
  ['PDP/123', 'tolvary://tvyhk/PDP/123'],
  ['tvysg/PDP/1', 'tolvary://tvyhk/tvysg/PDP/1'],
  ['promo-abc?utm_source=x', 'tolvary://tvyhk/promo-abc'],
  ['promo-abc&a=1?b=2', 'tolvary://tvyhk/promo-abc&a=1?b=2'],
])('the path %s becomes %s', (path, link) => {
  expect(toLink(path, 'tvyhk')).toBe(link);
});

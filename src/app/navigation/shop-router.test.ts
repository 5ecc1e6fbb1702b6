import { CommonActions, StackActions, StackRouter } from '@react-navigation/native';
import { features } from '@/features';
import { registerFeatures } from '@/navigation/features';
import { toLink } from './incoming-links';
import { redirect, shopRouter } from './shop-router';

jest.mock('../store', () => ({ store: {} }));

beforeAll(() => registerFeatures(features));

/** The root stack with these pages open, and what each request makes of it. */
function openStack(...names: string[]) {
  const original = StackRouter({});
  const router = { ...original, ...shopRouter(original as never) } as typeof original;
  const options = { routeNames: ['Main', ...names], routeParamList: {}, routeGetIdList: {} };
  const routes = options.routeNames.map((name) => ({ name, key: name, params: { of: 'the first' } }));
  let state = router.getRehydratedState({ routes }, options);
  return (request: Parameters<typeof router.getStateForAction>[1]) => {
    state = router.getStateForAction(state, request, options) as typeof state;
    return state.routes.map(({ name }) => name);
  };
}

const payloadOf = (action: object) => redirect(action as Parameters<typeof redirect>[0]).payload;

test('a tab is opened through the tab screen', () => {
  expect(payloadOf(StackActions.replace('Cart', { a: 1 }))).toMatchObject({
    name: 'Main',
    params: { screen: 'Cart', params: { a: 1 } },
  });
});

test('going back to an open screen keeps its parameters unless new ones are given', () => {
  expect(payloadOf(CommonActions.navigate('store_locator'))).toMatchObject({ pop: true, merge: true });
  expect(payloadOf(CommonActions.navigate('store_locator', { tabIdx: 1 }))).toMatchObject({ pop: true, merge: false });
});

test.each([
  ['a product', 'ProductDetailPage', { productCode: 'b' }, true],
  ['the terms of a form', 'Webview', { url: 'terms' }, true],
  ['a form for another order', 'OrderHistoryEnquiryFormPage', { orderCode: 'b' }, true],
  ['the form of the next who signs in', 'QX1_BIND_CARD', { username: 'b' }, true],
  ['a scan for a field', 'BarCodeScanner', { callback: () => undefined }, true],
  ['the product on which a guest signed in', 'ProductDetailPage', undefined, false],
  ['the stores, with the filters that were chosen for them', 'store_locator', { search: {} }, false],
  ['the checkout, with a chosen gift card', 'CheckoutMain', { isSelectEgift: true }, false],
])('%s: %s opens over the pages in front, or closes them to return', (_, name, params, isOnTop) => {
  const request = openStack(name, 'Registers');
  const below = ['Main', name];
  expect(request(CommonActions.navigate(name, params))).toEqual(isOnTop ? [...below, 'Registers', name] : below);
});

test('two quick presses open a page once; another page or a later press opens a new one', () => {
  const clock = jest.spyOn(Date, 'now').mockReturnValue(1_000_000);
  const request = openStack('ProductDetailPage');
  const paramsOf = (productCode: string) => ({ productCode, recommendData: [{}], onClose: () => undefined });
  const push = (code: string) => request(StackActions.push('ProductDetailPage', paramsOf(code))).length;
  expect([push('a'), push('a'), push('b')]).toEqual([3, 3, 4]);
  clock.mockReturnValue(1_001_000);
  expect(push('b')).toBe(5);
  // What is in front already is not opened again.
  expect(request(CommonActions.navigate('ProductDetailPage', paramsOf('b')))).toHaveLength(5);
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

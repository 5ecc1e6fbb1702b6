import { CommonActions, StackActions } from '@react-navigation/native';
import { CrashReporting } from '@/analytics/crash-reporting';
import { toLink } from './incoming-links';
import { redirect } from './shop-router';

jest.mock('../store', () => ({ store: {} }));

const routes = ['SplashPage', 'Main', 'ProductDetailPage'];
const payloadOf = (action: object, tellsUnknown = true) =>
  redirect(routes, action as Parameters<typeof redirect>[1], tellsUnknown).payload;

test('a tab is reached through the tab screen', () => {
  expect(payloadOf(StackActions.replace('Cart', { a: 1 }))).toMatchObject({
    name: 'Main',
    params: { screen: 'Cart', params: { a: 1 } },
  });
});

test('a screen that is open is returned to, and keeps its parameters unless new ones are given', () => {
  expect(payloadOf(CommonActions.navigate('ProductDetailPage'))).toMatchObject({ pop: true, merge: true });
  expect(payloadOf(CommonActions.navigate('ProductDetailPage', { id: 2 }))).toMatchObject({ pop: true, merge: false });
  expect(payloadOf(StackActions.push('ProductDetailPage'))).not.toHaveProperty('pop');
});

test('an unknown screen is told of in test builds, and reported in the shops too', () => {
  const report = jest.spyOn(CrashReporting, 'captureWarning');
  const action = StackActions.push('Nowhere');
  expect(payloadOf(action)).toMatchObject({ name: 'NotAvailable', params: { name: 'Nowhere' } });
  report.mockClear();
  expect(payloadOf(action, false)).toMatchObject({ name: 'Nowhere' });
  payloadOf(StackActions.push('ProductDetailPage'), false);
  expect(report.mock.calls).toEqual([['No screen for the route Nowhere']]);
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

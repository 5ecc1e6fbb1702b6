import { CommonActions, StackActions } from '@react-navigation/native';
import { toLink } from './incoming-links';
import { redirect } from './shop-router';

jest.mock('../store', () => ({ store: {} }));

const payloadOf = (action: object) => redirect(action as Parameters<typeof redirect>[0]).payload;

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

test.each([
  ['tvyhk/PDP/123', 'tolvary://tvyhk/PDP/123'],
  ['PDP/123', 'tolvary://tvyhk/PDP/123'],
  ['tvysg/PDP/1', 'tolvary://tvyhk/tvysg/PDP/1'],
  ['promo-abc?utm_source=x', 'tolvary://tvyhk/promo-abc'],
  ['promo-abc&a=1?b=2', 'tolvary://tvyhk/promo-abc&a=1?b=2'],
])('the path %s becomes %s', (path, link) => {
  expect(toLink(path, 'tvyhk')).toBe(link);
});

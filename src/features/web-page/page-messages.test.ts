import { readMessage } from './page-messages';

test.each([
  { kind: 'addToCart', code: '400020', qty: 2 },
  { kind: 'addToWishList', code: '400020' },
  { kind: 'request', address: 'https://example.com/entries?code=1' },
])('%j is read', (message) => {
  expect(readMessage(JSON.stringify(message))).toEqual(message);
});

test.each([
  { kind: 'request', address: 5 },
  { kind: 'addToCart', code: ['400020'] },
  ...[-3, 0, 1.5, '2', null, 1e21].map((qty) => ({ kind: 'addToCart', code: '400020', qty })),
  null,
  'words',
])('%j is ignored', (message) => {
  expect(readMessage(JSON.stringify(message))).toBeUndefined();
});

import { currentStore } from '@/store/current-store';
import { LocalStorage } from '@/store/local-storage';
import { getAnalyticsParam } from './analytics-param';
import { saveHistoryProduct } from './history';

describe('the viewed products', () => {
  test.each([
    ['move one that is seen again to the front', '["a","b","c"]', 'c', 'cab'],
    ['drop the oldest of eleven', JSON.stringify([...'abcdefghij']), 'k', 'kabcdefghi'],
    ['lose none of pages opened at once', '', 'abc', 'cba'],
    ['begin anew after an unreadable entry', '{broken', 'a', 'a'],
    ['begin anew after one that is no list', '{"a":1}', 'a', 'a'],
  ])('%s', async (_what, stored, viewed, kept) => {
    const key = `HISTORY_PRODUCT_${currentStore.region()}`;
    await LocalStorage.saveItem(key, stored);
    await Promise.all([...viewed].map(saveHistoryProduct));
    expect(await LocalStorage.getItem(key)).toBe(JSON.stringify([...kept]));
  });
});

test.each([
  [false, { productPrice: 40, productValue: 120 }],
  [true, { productPrice: 0, productValue: 0 }],
])('a report of three units (sold out: %s)', (isSoldOut, worth) => {
  const product = { code: 'BP_1', price: { value: 40, currencyIso: 'HKD' } };
  const facts = { product, variant: {}, isSoldOut, quantity: 3, taxonomy: ['Skin care'], params: {} };
  expect(getAnalyticsParam(facts)).toMatchObject({
    ...worth,
    productId: 'BP_1',
    currency: 'HKD',
    item_category: 'Skin care',
    item_category2: 'not set',
  });
});

import { type AppStore, currentStore } from '@/store/current-store';

import { StaticContentLookup } from './static-content-lookup';

const entry = (id: number, key: string, category?: string) => ({ id, key, value: `${key}-${id}`, category });

const storeWith = (staticContentList?: unknown[]) =>
  ({ getState: () => ({ app: { staticContentList }, mcoupon: {} }) }) as unknown as AppStore;

test('works before any content is loaded', () => {
  expect(StaticContentLookup.find('FAQ')).toBe(false);
  expect(StaticContentLookup.getFAQ()).toBeNull();
  expect(StaticContentLookup.getMCouponCount()).toBeNull();
  currentStore.keep(storeWith());
  expect(StaticContentLookup.find('FAQ')).toBe(false);
  expect(StaticContentLookup.getMemberBenefit()).toBeNull();
  expect(StaticContentLookup.getMCouponCount()).toBe(0);
});

test('finds entries by key and by category', () => {
  const card = 'CARD_PURCHASE_INFO';
  currentStore.keep(
    storeWith([entry(3, 'a', card), entry(1, 'b', card), entry(2, 'FAQ', 'MemberBenefit'), entry(4, 'FAQ')]),
  );
  expect(StaticContentLookup.find('FAQ')).toBe('FAQ-2');
  expect(StaticContentLookup.find('none')).toBeUndefined();
  expect(StaticContentLookup.getPurchaseCardInfo()?.map(({ id }) => id)).toEqual([1, 3]);
  expect(StaticContentLookup.getMemberBenefit()?.map(({ id }) => id)).toEqual([2]);
});

import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import type { ProductWsDTO } from '@/records/product';
import { PageStore } from './page-store';
import type { PageActions, PageListener } from './types';

function pageWith(variant: ProductWsDTO, listeners: PageListener[] = []) {
  const fixed = { params: { productCode: 'BP_1' }, prevRouteName: '', actions: {} as PageActions };
  const store = new PageStore(fixed, listeners);
  const show = (next: ProductWsDTO) => store.setContent({ data: { pdpDataWithVariantData: { code: '1', ...next } } });
  show(variant);
  return { store, show };
}

test.each<[number, ProductWsDTO, number]>([
  [6, { maxOrderQuantity: 5 }, 5],
  [6, { maxOrderQuantity: 5, flashSalePrice: { remainingQuota: -3 } }, 3],
  [2, {}, 1],
  [-3, { maxOrderQuantity: 5 }, 1],
  [1.5, { maxOrderQuantity: 5 }, 1],
  [Number.NaN, { maxOrderQuantity: 5 }, 1],
])('a quantity of %d for %j becomes %d', (quantity, variant, expected) => {
  const { store } = pageWith(variant);
  store.setControls({ quantity });
  expect(store.state.quantity).toBe(expected);
});

test('quantity and subscription are kept after a reload, within the limits of the variant', () => {
  jest.spyOn(BuConfigFlags, 'isSubscriptionEnable').mockReturnValue(true);
  const variant = () => ({ maxOrderQuantity: 9, subscriptionOfferList: [{ name: 'monthly', frequency: 1 }] });
  const { store, show } = pageWith(variant());
  const chosen = () => [store.state.quantity, store.state.page?.subscribeOption?.name];
  store.setControls({ quantity: 8 });
  store.setContent({ chosenOffer: store.state.page?.variant.subscriptionOfferList?.[0] });
  show(variant());
  expect(chosen()).toEqual([8, 'monthly']);
  store.setContent({ isExpressMode: true });
  expect(chosen()).toEqual([8, undefined]);
  store.setContent({ isExpressMode: false });
  show({ code: '2', maxOrderQuantity: 2, subscriptionOfferList: [{ name: 'weekly' }] });
  expect(chosen()).toEqual([2, undefined]);
});

test('the best promotion made for the member follows those of the product, once', () => {
  const { store } = pageWith({});
  const codes = (...ofProduct: string[]) => {
    const pdpPromotionTags = { ovraPromotions: ofProduct.map((code) => ({ code })) };
    const targetPromotions = { ovraPromotions: [{ code: 'own' }, { code: 'second' }] };
    store.setContent({ data: { ...store.content.data, pdpPromotionTags, targetPromotions } });
    return store.state.page?.promotions.map(({ code }) => code);
  };
  expect([codes('tag'), codes('own', 'tag')]).toEqual([
    ['tag', 'own'],
    ['own', 'tag'],
  ]);
});

test('a listener that throws does not stop the others, and additional content of an earlier visit is ignored', () => {
  const heard = jest.fn();
  const broken = () => {
    throw new Error('broken');
  };
  const { store } = pageWith({}, [broken, heard]);
  store.emit({ type: 'started' });
  const { keep } = heard.mock.calls[0][1];
  keep({ vopBanner: 'in time' });
  store.endVisit();
  keep({ vopBanner: 'late' });
  expect(store.state.page?.extras.vopBanner).toBe('in time');
});

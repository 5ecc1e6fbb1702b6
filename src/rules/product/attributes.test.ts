import { inMarket } from '@test/in-market';
import type { ProductWsDTO } from '@/records/product';
import { ProductUtils } from './product-utils';

const claims = {
  clean: ProductUtils.getIsCleanBeauty,
  halal: ProductUtils.getIsHalal,
  organic: ProductUtils.getIsOrganic,
  japan: ProductUtils.getIsJBeauty,
  korea: ProductUtils.getIsKBeauty,
  size: ProductUtils.getIsSizeForYou,
  sustainable: ProductUtils.getIsSustainablePaper,
  prescription: ProductUtils.getIsPrescriptionProduct,
  supplier: ProductUtils.getIsSDD,
  virtual: ProductUtils.getIsVirtualProduct,
};
const classified = (name: string, value?: string, code = 'catalog/1.0/ecoclassificationcategory') => ({
  classifications: [{ code, features: [{ name, code: `eco.${name}`, featureValues: value ? [{ value }] : [] }] }],
});

test.each<[object, string]>([
  [{ ovraCleanBeauty: true, ovraHalal: '1', ovraIsOrganic: 1, ovraVolume: true }, 'clean halal organic size'],
  [{ ovraCleanBeauty: 'true', ovraBetterPackaging: [], ovraIsSDD: 'True' }, ''],
  [{ ovraLatestTrends: 'New, k-beauty' }, 'korea'],
  [{ ovraRefillPackType: 'Refill pouch' }, 'sustainable'],
  [{ ovraBetterIngredients: ['Vegan'] }, 'sustainable'],
  [{ ovraPrescription: true, ovraIsSDD: 'true', ovraIsVirtualProduct: true }, 'prescription supplier virtual'],
  [classified('ovrahalal', 'True'), 'halal'],
  [classified('ovraHalal', 'false'), ''],
  [classified('ovraHalal', 'true', 'SizeClassification'), ''],
  [classified('ovraOrganic', 'true'), 'organic'],
  [classified('ovraLatestTrends', 'J-Beauty'), 'japan'],
  [classified('ovraVolume'), 'size'],
  [classified('ovrabetterpackaging', 'Recycled'), 'sustainable'],
  [classified('OVRABETTERPACKAGING', 'Recycled'), ''],
  [classified('ovrarefillpacktype', 'Reuse'), 'sustainable'],
  [classified('ovrarefillpack', 'false'), ''],
  [{ objectID: 'x', cleanBeauty: 'TRUE', halal: true, latestTrends_th: 'K-Beauty' }, 'clean halal korea'],
  [{ objectID: 'x', volume_th: ['Travel'], betterPackaging_en: 'Glass', prescription: true }, 'size prescription'],
])('%j claims: %s', (product, expected) => {
  inMarket('tvyth', { language: 'th-TH' });
  const made = Object.entries(claims).filter(([, holds]) => holds(product));
  expect(made.map(([name]) => name).join(' ')).toBe(expected);
});

test('subscriptions are only for markets that offer them', () => {
  const products = [
    { subscriptionOfferList: [{}] },
    { ovraSubscribable: true },
    { objectID: 'x', subscription: true },
    {},
  ];
  inMarket('tvytw', { config: { SUBSCRIPTION: { ENABLE: true } } });
  expect(products.map(ProductUtils.getIsSubscription)).toEqual([true, true, true, false]);
  inMarket('tvytw');
  expect(products.some(ProductUtils.getIsSubscription)).toBe(false);
});

const march = { ovraPreOrderStartDate: '2026-03-01T00:00:00Z', ovraPreOrderEndDate: '2026-03-31T00:00:00Z' };

test.each<[string, string, ProductWsDTO, boolean]>([
  ['tvyhk', '2026-03-15', march, true],
  ['tvyhk', '2026-04-15', { ...march, preOrder: true }, false],
  ['tvyhk', '2026-04-15', { preOrder: true }, true],
  ['tvysg', '2026-03-15', march, false],
  ['tvysg', '2026-04-15', { ...march, product: { preOrder: true } }, true],
])('a pre-order in %s on %s: %#', (market, date, product, expected) => {
  const app = { serverTime: { date, receivedAt: Date.now() } };
  inMarket(market, { app, config: { PREORDER: { ENABLE: true } } });
  expect(ProductUtils.getIsPreOrder(product)).toBe(expected);
  inMarket(market, { app });
  expect(ProductUtils.getIsPreOrder(product)).toBe(false);
});

test('the delivery date is a day of the market, or shown unchanged if it is not a valid date', () => {
  inMarket('tvyhk');
  const day = (ovraPreOrderDeliveryDate?: string) => ProductUtils.getPreOrderDeliveryDate({ ovraPreOrderDeliveryDate });
  expect(['2026-04-20T16:00:00.000Z', 'Late April', undefined].map(day)).toEqual([
    '21/04/2026',
    'Late April',
    undefined,
  ]);
});

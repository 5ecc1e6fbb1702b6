import { currentStore } from '@/config/current-store';
import type { ProductWsDTO } from '@/records/product';
import type { RootState } from '@/store/root-reducer';
import { ProductUtils } from './product-utils';

const now = '2026-03-01T04:00:00Z';

/** As far as the rules read it. */
function inMarket(region: string, language = 'en-HK', more: object = {}) {
  const app = { serverTime: { date: now, receivedAt: Date.now() }, buConfigList: {}, appMsgList: [] };
  const state = { store: { region, language }, app, cart: {}, ...more } as unknown as RootState;
  currentStore.keep({ getState: () => state, dispatch: ((action: unknown) => action) as never });
}

const hkd = (value: number) => ({ value, formattedValue: `HK$${value.toFixed(2)}`, currencyIso: 'HKD' });
const sale = (startDate: string, endDate: string) => ({ startDate, endDate, flashSalePriceData: hkd(60) });
const serum: ProductWsDTO = { code: 'BP_100', name: 'Serum', ovraPrice: hkd(100), ovraMarkDownPrice: hkd(80) };

beforeEach(() => inMarket('tvyhk'));

test.each<[string, ProductWsDTO, unknown, unknown]>([
  ['marked down', serum, 'HK$80.00', 'HK$100.00'],
  ['regular', { ovraPrice: hkd(100) }, 'HK$100.00', ''],
  [
    'in a flash sale',
    { ...serum, flashSalePrice: sale('2026-03-01T03:00:00Z', '2026-03-01T05:00:00Z') },
    'HK$60.00',
    'HK$100.00',
  ],
  ['in the second it begins', { ...serum, flashSalePrice: sale(now, '2026-03-01T05:00:00Z') }, 'HK$60.00', 'HK$100.00'],
  ['in the second it ends', { ...serum, flashSalePrice: sale('2026-03-01T03:00:00Z', now) }, 'HK$80.00', 'HK$100.00'],
  ['a variant', { priceData: hkd(20) }, 'HK$20.00', ''],
  ['a row with a price as text', { price: 'HK$12' }, 'HK$12', ''],
  ['without any price', {}, '', ''],
])('prices: %s', (_, product, current, struckThrough) => {
  expect(ProductUtils.getPDPCurrentPrice(product)).toBe(current);
  expect(ProductUtils.getPDPMarkDownPrice(product)).toBe(struckThrough);
});

test.each([
  ['tvyhk', 'en-HK', 20, 'HK$12345.60'],
  ['tvytw', 'zh-TW', 8, '$12,346'],
  ['tvyid', 'id-ID', 20, 'Rp12.346'],
  ['tvyvn', 'vi-VN', 20, '12,346₫'],
  ['tvymy', 'en-MY', 20, 'RM 12345.60'],
])('discounts in %s', (region, language, percentage, saving) => {
  inMarket(region, language);
  expect(ProductUtils.getMarkDownPricePercentage(serum)).toBe(percentage);
  const data = { ovraPrice: { value: 20000 }, ovraMarkDownPrice: { value: 7654.4 } };
  expect(ProductUtils.getDiscountedValue('{R1}', { normalPrice: { data } })).toBe(saving);
});

test.each([
  [{}, false, false],
  [{ stock: {} }, true, true],
  [{ stock: { stockLevelStatus: 'APPROVED' } }, true, false],
  [{ stock: { stockLevelStatus: 'backInStock' } }, false, true],
  [{ stock: {}, baseOptions: [{ selected: { stock: { stockLevelStatus: 'inStock' } } }] }, false, false],
])('stock of %j', (product, out, back) => {
  expect([ProductUtils.isOutOfStock(product), ProductUtils.isBackInStock(product)]).toEqual([out, back]);
});

test.each([
  [{ maxOrderQuantity: 6 }, { remainingQuota: -4 }, 4, 'flash_sales_pdp'],
  [{ maxOrderQuantity: 6 }, { remainingQuota: 9 }, 6, 'orderHistory_detail'],
  [{ maxOrderQuantity: 6 }, undefined, 6, 'orderHistory_detail'],
  [{}, { remainingQuota: 4 }, 4, 'orderHistory_detail'],
  [{}, undefined, 0, 'orderHistory_detail'],
])('the most units of %j in a sale of %j', (product, flashSale, most, reason) => {
  expect(ProductUtils.getStockLevel(product, flashSale)).toBe(most);
  expect(ProductUtils.getMaximumQtyReachedToolTipsMessage(product, flashSale)).toContain(reason);
});

test('the gallery shows views in order, videos last in theirs, and nothing twice', () => {
  const picture = (qualifier: string, url = `https://img.test/${qualifier}.jpg`) => ({
    qualifier,
    url,
    imageType: 'GALLERY',
    format: 'zoom',
  });
  const video = {
    ...picture('front', 'https://img.test/v.mp4'),
    mimeType: 'video/mp4',
    previewImageURL: 'https://img.test/v.jpg',
  };
  const images = [picture('back'), video, picture('front'), picture('front')];
  expect(ProductUtils.getPDPProductImageArray({ images }).map(({ url }) => url)).toEqual([
    'https://img.test/front.jpg',
    'https://img.test/v.jpg',
    'https://img.test/back.jpg',
  ]);
});

test('a claim is found in the product or in its classification', () => {
  const classifications = [
    { code: 'x-ecoclassificationcategory', features: [{ name: 'OVRAHALAL', featureValues: [{ value: 'True' }] }] },
  ];
  expect(ProductUtils.getIsHalal({ classifications })).toBe(true);
  expect(ProductUtils.getIsHalal({ ovraHalal: true })).toBe(true);
  expect(ProductUtils.getIsOrganic({ classifications })).toBe(false);
  expect(ProductUtils.getIsKBeauty({ ovraLatestTrends: 'New, K-Beauty' })).toBe(true);
});

test('what a product offers of the market’s ways of delivery', () => {
  const option = (mapToKey: string, mapTo = mapToKey) => ({ mapToKey, mapTo });
  const keys = (product: ProductWsDTO, options: object[], market: string) =>
    ProductUtils.getProductDeliveryMethod(product, options, market).map(({ mapToKey }) => mapToKey);

  const singapore = [option('home_delivery'), option('STORE_PICKUP'), option('SF_LOCKER')];
  expect(keys({ ovraIsStorePickupAllowed: true }, singapore, 'tvysg')).toEqual(['home_delivery', 'STORE_PICKUP']);
  expect(keys({}, singapore, 'tvysg')).toEqual(['home_delivery']);

  const hongKong = [option('HOME'), option('PICKUP_IN_STORE', 'Click and collect'), option('PAY_N_PICK')];
  const ovraCountryDeliveryModeMap = [
    { value: { zoneDeliveryModes: [{ type: 'PICKUP_IN_STORE' }, { type: 'HOME' }] } },
  ];
  expect(keys({ ovraCountryDeliveryModeMap, ovraIsZarnel2: true }, hongKong, 'tvyhk')).toEqual(['HOME', 'PAY_N_PICK']);
  expect(keys({}, hongKong, 'tvyhk')).toEqual([]);
});

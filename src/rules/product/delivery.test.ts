import { inMarket } from '@test/in-market';
import type { PaymentDeliveryOption, ProductWsDTO } from '@/records/product';
import { ProductUtils } from './product-utils';

const option = (mapToKey: string, mapTo = mapToKey): PaymentDeliveryOption => ({ mapToKey, mapTo });
const offered = (product: ProductWsDTO, options: PaymentDeliveryOption[], market: string) =>
  ProductUtils.getProductDeliveryMethod(product, options, market)
    .map(({ mapTo }) => mapTo)
    .join(', ');
const pickup = { ovraIsStorePickupAllowed: true };

test.each<[string, boolean, ProductWsDTO, string]>([
  ['tvysg', false, {}, 'Home_Delivery, HOME_EXPRESS'],
  ['tvysg', true, pickup, 'Home_Delivery, STORE_PICKUP, cvs, HOME_EXPRESS, PICKUP_EXPRESS'],
  ['tvymy', false, { ovraXBorderDeliveryRegion: 'SG' }, 'Home_Delivery, xborder, HOME_EXPRESS'],
  ['tvytw', true, {}, 'HOME_EXPRESS'],
  ['tvysg', false, { ...pickup, preOrder: true }, 'Home_Delivery, STORE_PICKUP, cvs'],
  ['tvytw', true, { ovraIsSDD: true }, ''],
  ['tvytw', true, pickup, 'HOME_EXPRESS, PICKUP_EXPRESS'],
])('delivery modes in %s, express bag %s, for %j', (market, isExpressMode, product, expected) => {
  inMarket(market, { config: { PREORDER: { ENABLE: true } }, cart: { isExpressMode } });
  const keys = ['Home_Delivery', 'STORE_PICKUP', 'cvs', 'xborder', 'HOME_EXPRESS', 'PICKUP_EXPRESS', 'SF_LOCKER'];
  const options = keys.map((key) => option(key));
  expect(offered(product, options, market)).toBe(expected);
});

describe('Hong Kong uses the zones of the product', () => {
  const options = [
    option('PICKUP_EXPRESS', 'Macau CCE'),
    option('PICKUP_EXPRESS', 'Express pickup'),
    option('HOME', 'Home'),
    option('PICKUP_IN_STORE', 'Click and collect'),
    option('SF_LOCKER', 'Locker'),
    option('PAY_N_PICK', 'Pay and pick'),
  ];
  const zone = (...zoneDeliveryModes: { type: string; code?: string }[]) => ({ value: { zoneDeliveryModes } });
  const zones = {
    ovraCountryDeliveryModeMap: [
      zone({ type: 'PICKUP_IN_STORE' }, { type: 'HOME' }, { type: 'PICKUP_EXPRESS' }),
      zone({ type: 'PICKUP_EXPRESS', code: 'MacauPickupExpressDelivery-tvyhk' }),
    ],
  };

  test.each<[string, boolean, object, string]>([
    ['all', false, { ...zones, ...pickup }, 'Click and collect, Home, Express pickup, Macau CCE, Locker'],
    ['too large to fetch', false, { ...zones, isSFLockerNotAllowed: true }, 'Home, Express pickup, Macau CCE'],
    ['in the express bag', true, { ...zones, ...pickup }, 'Express pickup, Macau CCE'],
    ['a supplier’s', false, { ...zones, ...pickup, ovraIsSDD: 'true' }, 'Click and collect, Home, Locker'],
    ['an empty map', false, { ovraCountryDeliveryModeMap: null, ovraIsZarnel2: true }, 'Locker, Pay and pick'],
    ['no map', false, { ovraIsZarnel2: true }, ''],
  ])('%s', (_, isExpressMode, product, expected) => {
    const config = { CARTS: { SF_LOCKER_DELIVERY_ENABLE: true, ENABLE_MACAU_CCE: true } };
    inMarket('tvyhk', { config, cart: { isExpressMode } });
    expect(offered(product, options, 'tvyhk')).toBe(expected);
  });
});

test.each([
  [option('cvs', 'CVS Pickup'), 'cvs'],
  [option('store_pickup', 'Store Pickup'), 'CC'],
  [option('xborder', 'HOME_XBORDER'), 'XBORDER_HD'],
  [option('xborder', 'XBORDER_THREEPL'), 'XBORDER_SF'],
  [option('SF_LOCKER', 'Locker'), 'SF_LOCKER'],
  [{}, 'HD'],
])('%j is of the class %s', (one, expected) => {
  expect(ProductUtils.getCurrentDeliveryMode(one)).toBe(expected);
});

test.each<[string, object, string | undefined]>([
  ['tvysg', { ovraDisplayGrossWeight: 0.3, ovraWeight: '250' }, '0.3 kg'],
  ['tvysg', { ovraDisplayGrossWeight: null, ovraWeight: '250.7' }, '250 g'],
  ['tvysg', { ovraWeight: '1000' }, '1000 g'],
  ['tvysg', { ovraWeight: '1001' }, '1.001 kg'],
  ['tvyvn', { ovraDisplayGrossWeight: 0.25 }, '0.25 kg'],
  ['tvysg', { ovraWeight: 'light' }, undefined],
  ['tvyth', { ovraWeight: '250' }, undefined],
])('in %s %j weighs %s', (market, product, weight) => {
  inMarket(market);
  expect(ProductUtils.getProductShippingWeight(product)).toBe(weight);
});

import { inMarket } from '@test/in-market';
import { I18n } from '@/config/language/i18n';
import type { ProductWsDTO, SupplierDetail } from '@/records/product';
import { deliveryTerms, supplierTabs } from './supplier-rules';

beforeAll(async () => {
  inMarket('tvyhk');
  await I18n.setI18nConfig('en-HK');
});

const fee = { supplierDeliveryCharge: { value: 25, formattedValue: 'HK$&25' } };

test.each<[ProductWsDTO, SupplierDetail | undefined, string[]]>([
  [{ ...fee, supplierPromise: '3 days' }, undefined, ['• Delivery fee: HK$&25', '• Delivery time: 3 days']],
  [{ supplierDeliveryThreshold: { value: 0, formattedValue: '$0' }, supplierDeliveryCharge: { value: 5 } }, {}, []],
  [
    fee,
    { deliveryChargeRemark: '<ul><li>No\n<b>fee</b><br /></li></ul>', deliveryTimeRemark: '' },
    ['<p>• No <b>fee</b></p>'],
  ],
])('the terms of %j with %j', (product, detail, lines) => {
  expect(deliveryTerms(product, detail).map((term) => ('html' in term ? term.html : term.text))).toEqual(lines);
});

test('categories without products have no tab', () => {
  const links = [0, '0', '2', undefined, 1].map((count, at) => ({ category: `c${at}`, count }));
  expect(supplierTabs(links).map(({ key }) => key)).toEqual(['c2', 'c4']);
});

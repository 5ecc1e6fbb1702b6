import { inMarket } from '@test/in-market';
import { I18n } from '@/config/language/i18n';
import { fillTemplate, giftText, offerTitle } from './offer-texts';

beforeAll(async () => {
  inMarket('tvyhk');
  await I18n.setI18nConfig('en-HK');
});

test.each([
  ['MONTHLY', 1, 'Plan: 4 deliveries, 1 month apart'],
  ['MONTHLY', 3, 'Plan: 4 deliveries, 3 months apart'],
  ['WEEKLY', 1, 'Plan'],
])('the title of a %s offer with the instance %i', (instanceType, instance, title) => {
  expect(offerTitle({ name: 'Plan', frequency: 4, subscriptionInstance: { instanceType, instance } })).toBe(title);
});

const voucher = { type: 'VOUCHER', voucherAmount: { formattedValue: '$50' } };

test.each([
  [[{ type: 'PRODUCT' }, voucher], '$50 voucher, gift'],
  [[{ type: 'VOUCHER' }, { type: 'PRODUCT' }], 'gift'],
  [[], ''],
])('the gifts %j', (subscriptionGift, text) => {
  expect(giftText({ subscriptionGift })).toBe(text);
});

test('an example is inserted into the template unchanged', () => {
  expect(fillTemplate('<p>{{ value }}</p>', 'HK$&nbsp;5')).toBe('<p>HK$&nbsp;5</p>');
});

import { inMarket } from '@test/in-market';
import { I18n } from '@/config/language/i18n';
import { fillTemplate, giftText, offerTitle } from './offer-texts';

beforeAll(async () => {
  inMarket('tvyhk');
  await I18n.setI18nConfig('en-HK');
});

test.each([
  ['MONTHLY', 2, 'Plan: 2 a month for 6 months'],
  ['MONTHLY', undefined, 'Plan:  a month for 6 months'],
  ['WEEKLY', 2, 'Plan'],
])('the title of a %s offer of frequency %s', (instanceType, frequency, title) => {
  expect(offerTitle({ name: 'Plan', frequency, subscriptionInstance: { instanceType, instance: 6 } })).toBe(title);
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

import { inMarket } from '@test/in-market';
import { Platform } from 'react-native';
import { PAYMENT } from '@/records/scan-and-go';
import { gatewayRequest, gatewayResult } from './gateway';
import { cardsFor, configArguments, filterPaymentMethods } from './methods';

const visa = { id: 'c1', cardNumber: '4242', cardType: { code: 'visa' } };
const amex = { id: 'c2', cardNumber: '3782', maskedAccountNumber: '**82', cardType: 'AE' };

test.each([
  ['HK', true, PAYMENT.VISA_MASTER, visa, ['WIRECARD', 'x', 'c1', 'mail', false]],
  ['SG', true, PAYMENT.VISA_MASTER, visa, ['CYBERSOURCE', 'x', 'c1', 'mail', false, '4242', 'visa']],
  ['SG', true, PAYMENT.AE, amex, ['CYBERSOURCE_AE', 'x', 'c2', 'mail', false, '3782', 'AE']],
  ['SG', false, PAYMENT.AE, undefined, ['CYBERSOURCE_AE', 'x', '', 'mail']],
  ['SG', true, PAYMENT.ENETS, amex, ['ENETS', 'x', null, 'mail', false, '**82', 'AE']],
  ['SG', false, PAYMENT.ENETS, amex, ['ENETS']],
  ['HK', true, PAYMENT.MPGS, undefined, ['MASTERCARD', 'x', null, 'mail', true]],
  ['TH', true, PAYMENT.VISA_MASTER, undefined, undefined],
])('the page is requested in %s, with saved cards %s, for %s', (country, isTokenizationEnable, key, card, expected) => {
  const payer = { country, isTokenizationEnable, xToken: 'x', memberEmail: 'mail' };
  expect(configArguments({ key, card, isSaveCard: !card }, payer)).toEqual(expected);
});

test.each([
  ['tvysg', 'android', 'ALIPAY_HK VISA_MASTER APPLE_PAY', 'VISA_MASTER'],
  ['tvysg', 'ios', 'AE ENETS MPGS', 'AE'],
  ['tvyhk', 'ios', 'ENETS MPGS ANDROID_PAY APPLE_PAY', 'ENETS MPGS APPLE_PAY'],
  ['tvyhk', 'android', 'VISA_MASTER AE', 'VISA_MASTER'],
  ['tvyth', 'android', 'ALIPAY_HK VISA_MASTER', 'VISA_MASTER'],
  ['tvymy', 'android', 'VISA_MASTER ALIPAY_HK', 'ALIPAY_HK'],
] as const)('of the methods in %s on %s, %s: %s', (market, system, offered, expected) => {
  inMarket(market);
  jest.replaceProperty(Platform, 'OS', system);
  const listed = (names: string) => names.split(' ').map((name) => ({ key: PAYMENT[name as keyof typeof PAYMENT] }));
  expect(filterPaymentMethods([...listed(offered), { key: 'UNKNOWN' }])).toEqual(listed(expected));
});

test('a method offers the cards of its kind that have not expired', () => {
  expect(cardsFor(PAYMENT.VISA_MASTER, [visa, amex, { ...visa, id: 'c3', dimmed: true }])).toEqual([visa]);
});

test('the first address is the gateway, the following pairs are its form; a script is not accepted as an address', () => {
  const pairs = (...all: [string, string][]) => ({ params: all.map(([key, value]) => ({ key, value })) });
  const config = pairs(['url', 'https%3A%2F%2Fpay.test'], ['name', 'a &b'], ['url', 'https://other.test']);
  expect(gatewayRequest(config, PAYMENT.MPGS, 'SG')).toEqual({ url: 'https://pay.test', body: 'name=a%20%26b&' });
  expect(gatewayRequest(pairs(['url', 'javascript:steal()']), PAYMENT.AE, 'SG')).toBeUndefined();
});

test('no other site can report a payment', () => {
  expect(gatewayResult('https://other.test/SAG/gateway/return?responseCode=00')).toBeUndefined();
});

import { inMarket } from '@test/in-market';
import { I18n } from '@/config/language/i18n';
import type { OrderRecord } from '@/records/order';
import { cancelQuestion } from './cancel-question';

beforeAll(async () => {
  inMarket('tvyhk');
  await I18n.setI18nConfig('en-HK');
});

const oil = { product: { name: 'Fish Oil' } };
const subscribed = { ...oil, selectedSubscriptionOffer: { frequency: 3 } };
test.each<[string, OrderRecord, string]>([
  ['an ordinary order', { entries: [oil] }, 'Do you want to cancel this order?\nThis cannot be undone.'],
  ['an order that begins a subscription', { entries: [subscribed, {}] }, 'The subscription to Fish Oil ends with it.'],
  [
    'a subscription',
    { cartUsage: 'SUBSCRIPTION_MASTER', entries: [subscribed] },
    'cancel the subscription to Fish Oil',
  ],
  ['one delivery of it', { cartUsage: 'SUBSCRIPTION', entries: [oil] }, 'The subscription goes on'],
])('cancelling %s says what ends', (_, order, expected) => {
  expect(cancelQuestion(order)).toContain(expected);
});

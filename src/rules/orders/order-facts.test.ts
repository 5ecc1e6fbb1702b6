import { inMarket } from '@test/in-market';
import type { OrderRecord } from '@/records/order';
import { recipientOf } from './order-facts';

const mei = { firstName: 'Mei', lastName: 'Lam', displayAddress1: '12 Garden Road' };

test.each<[string, string, OrderRecord, string[]]>([
  [
    'the locker, not the home',
    'tvyhk',
    { deliveryZone: { code: 'sf' }, deliveryAddress: mei },
    ['Mei Lam', 'Locker 7'],
  ],
  ['the home', 'tvyhk', { deliveryAddress: mei }, ['Mei Lam', '12 Garden Road']],
  ['the person beside the invoice', 'tvytw', { deliveryAddress: mei }, ['Mei Lam', '12 Garden Road']],
])('an order names %s', (_, market, order, expected) => {
  inMarket(market, { config: { CARTS: { SF_LOCKER_DELIVERY_ENABLE: true } } });
  const facts = recipientOf({ ...order, deliveryMode: { type: 'HOME' }, pickupStore: { displayName: 'Locker 7' } });
  expect(facts.flatMap(([, value]) => value || [])).toEqual(expected);
});

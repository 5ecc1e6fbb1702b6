import { inMarket } from '@test/in-market';
import { byDate, getSlotBySlotId, isSunday, offersTimeSlots } from './slot-rules';

const livingIn = (isocode?: string) => ({ deliveryAddress: { country: { isocode } } });
const locker = { deliveryMode: { type: 'HOME' }, deliveryZone: { code: 'sf' } };

test.each([
  ['at home', 'tvyhk', livingIn('HK'), false, true],
  ['without a country', 'tvyhk', livingIn(), false, true],
  ['in Macau', 'tvyhk', livingIn('MO'), false, false],
  ['abroad', 'tvysg', livingIn('MY'), false, false],
  ['abroad, in a market without that rule', 'tvyth', livingIn('MY'), false, true],
  ['without an address', 'tvysg', {}, false, false],
  ['to a locker with slots', 'tvyhk', locker, true, true],
  ['to a locker without', 'tvyhk', locker, false, false],
])('a cart %s (%s)', (_, market, cart, SF_LOCKER_TIME_SLOT_ENABLE, isReady) => {
  inMarket(market, { config: { CARTS: { SF_LOCKER_DELIVERY_ENABLE: true, SF_LOCKER_TIME_SLOT_ENABLE } } });
  expect(offersTimeSlots(cart, market)).toBe(isReady);
});

test('days are sorted, and a slot is found after a day without any', () => {
  const slot = { id: '7', startDate: '', endDate: '' };
  const days = byDate([{ key: '2027-01-03', value: { slots: [slot] } }, { key: '2026-12-31' }]);
  expect(days.map((day) => [day.key, isSunday(day)])).toEqual([
    ['2026-12-31', false],
    ['2027-01-03', true],
  ]);
  expect(['7', '8', ''].map((id) => getSlotBySlotId(id, days))).toEqual([slot, undefined, undefined]);
});

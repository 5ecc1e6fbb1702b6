import { inMarket } from '@test/in-market';
import { byDate, dayLabel, getSlotBySlotId, hoursLabel, isSunday, offersTimeSlots } from './slot-rules';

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

test.each([
  ['tvyhk', '2027-01-03T00:00:00+0800', '2027-01-03T10:00:00+08:00', '2027-01-03T06:00:00Z'],
  ['tvysg', '2027-01-02T16:00:00Z', '2027-01-03T02:00:00+0000', '2027-01-03T06:00:00+0000'],
  ['tvyth', '2027-01-03', '2027-01-03T03:00:00Z', '2027-01-03T14:00:00'],
])('a slot in %s has the day and the hours of the market, wherever the phone is', (market, key, startDate, endDate) => {
  inMarket(market);
  const day = { key, value: { slots: [] } };
  expect([isSunday(day), dayLabel(key), dayLabel(startDate)]).toEqual([true, 'Sun (03/1)', 'Sun (03/1)']);
  expect(hoursLabel({ id: '7', startDate, endDate })).toBe('10:00 - 14:00');
});

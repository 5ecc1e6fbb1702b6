import { firstTab, HOME_TAB, PICKUP_TAB } from './first-tab';
import { homeExpressMode, pickupExpressMode } from './mode-rules';
import { areasOf, isPharmacyOpen } from './pickup/pickup-rules';

test.each([
  [{ isHomeExpressDelivery: true }, HOME_TAB],
  [{}, PICKUP_TAB],
  [{ selectedTabIndex: 0 }, HOME_TAB],
  [{ selectedTabIndex: 1, isHomeExpressDelivery: true }, PICKUP_TAB],
  [{ selectedTabIndex: 0, showFD: false }, PICKUP_TAB],
  [{ selectedTabIndex: 1, showCCE: false }, HOME_TAB],
  [{ showCCE: false, showFD: false }, HOME_TAB],
])('the first tab for %j', (facts, tab) => {
  expect(firstTab({ isHomeExpressDelivery: false, showCCE: true, showFD: true, ...facts })).toBe(tab);
});

describe('the mode', () => {
  const modes = [
    ['Home1', 'HOME_EXPRESS'],
    ['Pickup', 'PICKUP_EXPRESS'],
    ['Home2', 'HOME_EXPRESS'],
    ['MacauPickup', 'PICKUP_EXPRESS'],
  ].map(([code, type]) => ({ deliveryMode: { code, type } }));

  test('for a home is the last of its type', () => {
    expect(homeExpressMode(modes)?.deliveryMode?.code).toBe('Home2');
  });

  test.each([
    ['HK', 4, 'Pickup'],
    ['MO', 4, 'MacauPickup'],
    ['MO', 3, 'Pickup'],
    ['HK', 1, undefined],
  ])('for a store in %s, of the first %i, is %s', (isocode, count, code) => {
    const store = { address: { country: { isocode } } };
    expect(pickupExpressMode(modes.slice(0, count), store)?.deliveryMode?.code).toBe(code);
  });
});

test.each([
  ['tvyhk', '', ['Kowloon']],
  ['tvyhk', 'Macau', ['Macau']],
  ['tvysg', '', ['Kowloon', 'Macau']],
])('the areas in %s for the territory "%s"', (market, territory, areas) => {
  expect(areasOf(market, { Kowloon: [], Macau: [] }, territory, 'Macau')).toEqual(areas);
});

describe('a pharmacy', () => {
  const from = (hour: number) => ({ openingTime: { hour, minute: 30 }, closingTime: { hour: 18, minute: 0 } });
  const pharmacyOpeningList = [from(9), { ...from(9), closed: true }, {}, from(9), from(9), from(9), from(12)];

  // 1 January 2024 was a Monday.
  test.each([
    ['2024-01-01T09:29', false],
    ['2024-01-01T09:30', true],
    ['2024-01-01T18:00', true],
    ['2024-01-01T18:01', false],
    ['2024-01-02T12:00', false],
    ['2024-01-03T12:00', false],
    ['2024-01-07T10:00', false],
    ['2024-01-07T13:00', true],
  ])('at %s is open: %s', (time, isOpen) => {
    expect(isPharmacyOpen({ openingHours: { pharmacyOpeningList } }, new Date(time))).toBe(isOpen);
  });

  test('without hours is closed', () => expect(isPharmacyOpen({}, new Date())).toBe(false));
});

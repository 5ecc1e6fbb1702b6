import { inMarket } from '@test/in-market';
import { mapFocus } from './map-focus';
import { hoursSummary, shownDistance, sortStores } from './store-facts';

test("stores are sorted by the market's field, then by distance", () => {
  inMarket('tvyhk', { config: { PHYSICAL_STORE: { SORTING_FIELD: 'displayKey' } } });
  const stores = [
    { name: 'no key', distanceKm: 0 },
    { name: 'far', displayKey: 2, distanceKm: 9 },
    { name: 'tenth', displayKey: 10 },
    { name: 'near', displayKey: 2, distanceKm: 1 },
  ];
  expect(sortStores(stores).map(({ name }) => name)).toEqual(['near', 'far', 'tenth', 'no key']);
});

test.each([
  [{ userLat: 22, userLng: 114 }, '1 km'],
  [{ userLat: 22, userLng: 9999 }, undefined],
  [{ userLat: 22, userLng: 114, shouldSearchNearby: false }, undefined],
])('the distance for %j', (facts, shown) => {
  expect(shownDistance({ formattedDistance: '1 km' }, facts)).toBe(shown);
});

test('a closed day splits the group of days around it', () => {
  const day = (weekDay: string, closed = false) => ({
    weekDay,
    closed,
    openingTime: { formattedHour: '9' },
    closingTime: { formattedHour: '18' },
  });
  const weekDayOpeningList = [day('Mon'), day('Tue'), day('Wed', true), day('Thu')];
  expect(hoursSummary({ weekDayOpeningList })).toBe('Mon–Tue 9–18\nThu 9–18');
});

test('the map centres on the selected store, otherwise the shopper, otherwise all stores', () => {
  const store = { geoPoint: { latitude: 22, longitude: 114 } };
  const shopper = { latitude: 22.1, longitude: 114 };
  expect(mapFocus([store], store, shopper)).toMatchObject(store.geoPoint);
  expect(mapFocus([store], {}, shopper)).toMatchObject(shopper);
  expect(mapFocus([{}, store])).toMatchObject(store.geoPoint);
  expect(mapFocus([store], undefined, { latitude: 51, longitude: 0 })).toMatchObject(store.geoPoint);
  expect(mapFocus([{}])).toBeUndefined();
});

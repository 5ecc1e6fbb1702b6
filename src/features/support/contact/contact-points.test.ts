import { distanceBetween, mapAddressOf, pointsOf } from './contact-points';

const central = { title: 'Central (G/F) & more', latitude: 22.2819, longitude: 114.1582 };

test('only entries with a valid position get a marker', () => {
  expect(pointsOf([{ title: 'Hotline' }, { latitude: 9999, longitude: 9999 }, central])).toEqual([central]);
});

test('distances are rounded to kilometres', () => {
  expect(distanceBetween(central, central)).toBe(0);
  expect(distanceBetween({ latitude: 0, longitude: 100 }, { latitude: 1, longitude: 100 })).toBe(111);
});

test.each([
  ['ios', 'maps:0,0?q=Central%20%28G%2FF%29%20%26%20more@22.2819,114.1582'],
  ['android', 'geo:0,0?q=22.2819,114.1582(Central%20%28G%2FF%29%20%26%20more)'],
  ['huawei', 'https://www.google.com/maps/@22.2819,114.1582,14z'],
])('the map link of %s leads to the point', (system, address) => {
  expect(mapAddressOf(central, system)).toBe(address);
});

import { arrivalDate } from './time-table';

test.each([
  ['05/03/2027', '07/03/2027'],
  ['30/12/2026', '01/01/2027'],
  ['soon', ''],
  [undefined, ''],
])('what is planned for %s arrives on %p', (planned, arrival) => {
  expect(arrivalDate(planned)).toBe(arrival);
});

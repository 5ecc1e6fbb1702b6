import { lastMonths, rangeOf } from './months';

test('the list of months continues into earlier years, also from the 31st', () => {
  const months = lastMonths(36, new Date(2026, 2, 31));
  expect([months[0], months[1], months.at(-1)]).toEqual(['2026-03', '2026-02', '2023-04']);
});

test('December ends in the next year', () => {
  expect(rangeOf('2025-12')).toEqual({ startDate: '12/01/2025', endDate: '01/01/2026' });
});

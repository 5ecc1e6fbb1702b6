import { type ExpressFacts, estimateFor, expressMessageCodes, sortBySequence } from './delivery-rules';

test('methods are sorted by sequence, in a copy of the list', () => {
  const methods = Object.entries({ C: 2, B: 2, A: 1 }).map(([title, sequence]) => ({ title, sequence }));
  expect(sortBySequence(methods).map(({ title }) => title)).toEqual(['A', 'B', 'C']);
  expect(methods[0]?.title).toBe('C');
});

const estimates = [
  { deliveryModeType: 'HOME_DELIVERY', startDate: 'Monday' },
  { deliveryModeType: 'CVS_PICKUP', startDate: '' },
  { deliveryModeType: 'PICKUP_IN_STORE', startDate: 'Friday' },
  { startDate: 'Sunday' },
];

test.each([
  ['HOME_EXPRESS', 'Monday'],
  ['STORE', 'Friday'],
  ['PICKUP_IN_STORE', undefined],
  ['home', undefined],
  [undefined, undefined],
])('the estimate for %s is %s', (mapToKey, day) => {
  expect(estimateFor({ mapToKey }, estimates)?.startDate).toBe(day);
});

test.each<[Partial<ExpressFacts>, string | undefined]>([
  [{ isHomeDelivery: true, isMacau: true }, 'PDP_EXPRESS_VIP_FD_TIME_MSG'],
  [{ isMacau: true }, 'PDP_EXPRESS_VIP_MACAU_CCE_TIME_MSG'],
  [{}, 'PDP_EXPRESS_VIP_CCE_TIME_MSG'],
  [{ offersPickup: false }, undefined],
  [{ isHomeDelivery: true, offersHomeDelivery: false }, undefined],
])('the express message of %j', (facts, code) => {
  const usual = { isHomeDelivery: false, isMacau: false, offersHomeDelivery: true, offersPickup: true };
  expect(expressMessageCodes({ ...usual, ...facts })?.time).toBe(code);
});

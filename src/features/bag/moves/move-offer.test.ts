import { moveOfferOf } from './move-offer';

const verdict = (entryNumber: number, isStockAvailable = true, supportExpressDelivery = true, isGwp = false) => ({
  entry: { entryNumber, isStockAvailable, supportExpressDelivery },
  quantity: 1,
  isGwp,
});
const lines = [0, 1, 2, 3, 4].map((entryNumber) => ({ entryNumber, quantity: 5, isGwp: false }));

test('lists the answered lines but gifts, and offers those in stock that go by express', () => {
  const answer = [verdict(3, true, true, true), verdict(2, true, false), verdict(1, false), verdict(0)];
  const { candidates, ...offer } = moveOfferOf(lines, answer);
  expect(candidates.map(({ entryNumber, quantity }) => `${entryNumber}×${quantity}`)).toEqual(['0×1', '1×1', '2×1']);
  expect(offer).toEqual({ movable: [0], movableCount: 2, hasUnsupported: true });
});

test('a line without an answer is no reason for the notice', () => {
  expect(moveOfferOf(lines, [verdict(4)])).toMatchObject({ movable: [4], hasUnsupported: false });
});

import { moveOfferOf } from './move-offer';

const verdict = (entryNumber: number, isStockAvailable = true, supportExpressDelivery = true, isGwp = false) => ({
  entry: { entryNumber, isStockAvailable, supportExpressDelivery },
  quantity: 1,
  isGwp,
});
const lines = [0, 1, 2, 3, 4].map((entryNumber) => ({
  entryNumber,
  quantity: 5,
  isGwp: false,
  product: { code: `p${entryNumber}` },
}));

test('lists the lines of the response except gifts, and offers those in stock for express delivery', () => {
  const answer = [verdict(3, true, true, true), verdict(2, true, false), verdict(1, false), verdict(0)];
  const { candidates, ...offer } = moveOfferOf(lines, answer);
  expect(candidates.map(({ entryNumber, quantity }) => `${entryNumber}×${quantity}`)).toEqual(['0×1', '1×1', '2×1']);
  expect(offer).toMatchObject({ movable: [{ entryNumber: 0 }], hasUnsupported: true });
});

test('a line without a response does not cause the notice', () => {
  expect(moveOfferOf(lines, [verdict(4)])).toMatchObject({ movable: [{ entryNumber: 4 }], hasUnsupported: false });
});

import { nextShipment } from './next-shipment';

// Each delivery is dated by its index in the list.
test.each([
  [['ORDER_RECEIVED'], 'HOME', 'PROCESSING', '0'],
  [['DELIVERED', 'ORDER_RECEIVED'], 'HOME', 'ORDER_RECEIVED', '1'],
  [['DELIVERED', 'PACKING', 'CANCELLED'], 'HOME', 'SHIPPING', '1'],
  [['SHIPPING'], 'HOME', 'DELIVERED', '0'],
  [['SHIPPING'], 'CC', 'COLLECTED', '0'],
  [['DELIVERED'], 'HOME', 'WAITING', undefined],
  [['SUSPENDED', 'PACKING'], 'HOME', 'WAITING', undefined],
  [['CANCELLING', 'UNHEARD_OF'], 'HOME', undefined, '1'],
  [['DELIVERED', undefined, undefined], 'HOME', undefined, '1'],
  [['CANCELLED', undefined], 'HOME', undefined, '1'],
  [[undefined, 'PACKING'], 'HOME', undefined, undefined],
  [[], 'HOME', undefined, undefined],
])('after %j by %s comes %s', (statuses, type, status, date) => {
  const childOrderDataList = statuses.map((orderStatus, at) => ({ orderStatus, captureDate: String(at) }));
  expect(nextShipment({ childOrderDataList, deliveryMode: { type } })).toEqual({ status, date });
});

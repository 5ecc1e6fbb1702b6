import { fakeStore } from '@test/fake-store';
import { currentStore } from '@/store/current-store';
import { PlpUtils } from './list-helpers';

test('a line shows its shipment, and when its tax is due', () => {
  const message = (code: string) => ({ messageCode: `mybag.batchDelivery.${code}`, message: code });
  const appMsgList = [message('secondShipment'), message('customerPayTax')];
  currentStore.keep(fakeStore({ app: { appMsgList } } as object));
  const { getBatchDeliverMessage } = PlpUtils;
  expect(getBatchDeliverMessage(2, 'NON_BC_SHIPMENT')).toBe('secondShipment (customerPayTax)');
  expect(getBatchDeliverMessage(2, 'BC_SHIPMENT')).toBe('secondShipment');
  expect([0, 4, undefined].map((shipment) => getBatchDeliverMessage(shipment))).toEqual([
    undefined,
    undefined,
    undefined,
  ]);
});

test.each([
  [undefined, 'ssssss'],
  [0, 'l'],
  [2, 'lppi'],
  [4, 'lpppp'],
  [5, 'lpppppi'],
  [7, 'lpppppipp'],
])('a grid of %s products has its cells in order', (count, expected) => {
  const products = count === undefined ? undefined : Array(count).fill({});
  const cells = PlpUtils.getPLPDisplayList(products, { hasLead: true, hasInsert: true });
  expect(cells.map(({ kind }) => kind[0]).join('')).toBe(expected);
});

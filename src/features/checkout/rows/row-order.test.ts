import { inMarket } from '@test/in-market';
import type { CartWsDTO } from '@/records/cart';
import { storeState } from '@/store/current-store';
import { shownRows } from './row-order';

const own = { product: { code: '1' } };
const ofSupplier = { isSDD: true, supplier: { name: 'Hearth' } };
const voucher = { product: { ovraIsVirtualProduct: true } };
const pickup = { deliveryMode: { type: 'PICKUP_IN_STORE' } };
const CARTS = { SHOW_FD: true, SEPARATE_SUPPLIER_ENABLE: true };

function rowsOf(market: string, cart: CartWsDTO, isExpressMode = false) {
  const config = {
    CARTS,
    MYACCOUNT: { SC_AND_PWD_ENABLE: true },
    config: { homepage: { is_express_mode_enabled: true } },
  };
  inMarket(market, { config, cart: { isExpressMode } });
  return shownRows({ entries: [own], ...cart }, storeState()).map(({ id }) => id);
}

test('a home delivery by two suppliers, from top to bottom', () => {
  expect(rowsOf('tvyhk', { entries: [ofSupplier, own] }).join(' ')).toBe(
    'tolvaryDelivery supplierDelivery deliveryMethod deliveryOptions timeslot eVoucher giftCard prepayCard paymentMethod cartInformationModule tnc',
  );
});

test.each<[string, string, CartWsDTO, boolean, string[]]>([
  ['the express bag', 'tvyhk', {}, true, ['deliveryOptions', 'timeslot']],
  ['a pickup where none is express', 'tvyhk', pickup, false, ['deliveryOptions', 'timeslot']],
  ['only what suppliers send', 'tvyhk', { entries: [ofSupplier] }, false, ['tolvaryDelivery', 'timeslot']],
  ['a pre-order', 'tvyhk', { entries: [own, { preOrder: true }] }, false, ['timeslot']],
  ['e-mailed vouchers', 'tvyhk', { entries: [voucher] }, false, ['deliveryOptions', 'timeslot']],
  ['a market without slots', 'tvymy', {}, false, ['timeslot']],
  ['the senior citizens’ discount', 'tvyph', { customerGroupDiscountType: 'SC' }, false, ['timeslot', 'eVoucher']],
])('%s has fewer rows', (_, market, cart, isExpressMode, missing) => {
  const usual = rowsOf('tvyhk', {});
  const rows = rowsOf(market, cart, isExpressMode);
  expect(usual.filter((id) => !rows.includes(id))).toEqual(missing);
});

import { testShop } from '@test/shop';
import type { OrderRecord } from '@/records/order';
import { ask } from '@/store/ask';
import { CartActions } from '@/store/cart/actions';
import { expressCart, isExpressMode } from '@/store/current-cart';
import { orderAgain } from './add-to-bag';

let stop: () => void;
beforeAll(async () => {
  stop = await testShop.start();
});
afterAll(() => stop());

const card = { amountToPay: { value: 90 }, paymentMode: { paymentModeGroup: 'CARD' } };
const cash = { amountToPay: { value: 90 }, paymentMode: { paymentModeGroup: 'CASH' } };
const bill = { amountToPay: { value: 90 }, paymentMode: { paymentModeGroup: 'BankTransfer' } };
const complete = { 400080: 2, 400020: 1 };
const added = { 400080: 3, 400020: 1 };
const doubled = { 400080: 5, 400020: 2 };

test.each<[string, OrderRecord, object, object]>([
  ['waits for its payment', { ...card, status: 'PENDING_KIOSK_PAYMENT' }, complete, complete],
  ['was declined', { ...card, status: 'CANCELLED' }, complete, complete],
  ['was paid and cancelled', { ...card, status: 'CANCELLED', paidDate: '2026-12-01' }, added, doubled],
  ['was to be paid at the door', { ...cash, status: 'CANCELLED' }, added, doubled],
  ['was to be paid at a bank', { ...bill, status: 'CANCELLED' }, added, doubled],
])('an order that %s, ordered again twice', async (_, order, once, twice) => {
  const { token } = await testShop.enter({ member: true });
  await ask((onSuccess, onFail) => CartActions.getAllCarts({ isFull: true, onSuccess, onFail }));
  await ask((onSuccess, onFail) => CartActions.getCartsEntries({ code: '400080', qty: 1, onSuccess, onFail }));
  const inBag = async () => {
    const { carts } = await testShop.look('/tvyhk/users/current/carts?fields=FULL', token);
    const lines: { product: { code: string }; quantity: number }[] = carts[0].entries;
    return Object.fromEntries(lines.map(({ product, quantity }) => [product.code, quantity]));
  };
  const entries = Object.entries(complete).map(([code, quantity]) => ({ product: { code }, quantity }));
  expect([await orderAgain(order, entries), await inBag()]).toEqual([true, once]);
  expect([await orderAgain(order, entries), await inBag()]).toEqual([true, twice]);
});

test('an unpaid order is ordered again into a new bag when the member has none', async () => {
  const { token } = await testShop.enter({ member: true });
  const order: OrderRecord = { ...card, status: 'CANCELLED' };
  expect(await orderAgain(order, [{ product: { code: '400080' }, quantity: 2 }])).toBe(true);
  const { carts } = await testShop.look('/tvyhk/users/current/carts?fields=FULL', token);
  expect(carts[0].entries).toMatchObject([{ product: { code: '400080' }, quantity: 2 }]);
});

test('an unpaid express order is completed in the express bag, which opens', async () => {
  const { token } = await testShop.enter({ member: true });
  await ask((onSuccess, onFail) => CartActions.getAllCarts({ isFull: true, onSuccess, onFail }));
  const order: OrderRecord = { ...card, status: 'PENDING_KIOSK_PAYMENT', cartUsage: 'EXPRESS' };
  const oil = (quantity: number) => [{ product: { code: '400080' }, quantity }];
  const [cartId, orderEntries] = [expressCart().code, oil(1)];
  await ask((done, failed) => CartActions.updateProductsQuantity({ cartId, orderEntries }, done, failed));

  expect([isExpressMode(), await orderAgain(order, oil(2)), isExpressMode()]).toEqual([false, true, true]);
  const { carts } = await testShop.look('/tvyhk/users/current/carts?fields=FULL', token);
  const held = carts.map(({ cartUsage, entries }: OrderRecord) => [cartUsage, entries?.map((line) => line.quantity)]);
  expect(Object.fromEntries(held)).toEqual({ STANDARD: [], EXPRESS: [2] });
});

import { testShop } from '@test/shop';
import { ask } from '@/store/ask';
import { EPrepayCardActions } from '@/store/e-prepay-card/actions';
import { setPurchasePayment } from './set-cart-payment';

jest.mock('@/basics/retry-delays', () => ({ retryDelays: [0, 1, 1, 1, 1] }));

let stop: () => void;
beforeAll(async () => {
  stop = await testShop.start();
});
afterAll(() => stop());

test('a new card never charges the saved one of an earlier attempt', async () => {
  const { token } = await testShop.enter({ market: 'tvytw', member: true });
  const cart = await ask((done, failed) => EPrepayCardActions.postEPrepayCardToCart(done, failed));
  const cards = await testShop.look('/tvytw/users/current/paymentdetails', token);
  const paidBy = async () =>
    (await testShop.look(`/tvytw/users/current/carts/${cart.code}?fields=FULL`, token)).paymentInfo?.id;
  const [{ id: cardId }] = cards.payments;
  await setPurchasePayment(cart, { paymentModeId: 'creditcard', cardId });
  expect(await paidBy()).toBe(cardId);

  await testShop.failing({ match: 'DELETE */paymentdetails*', status: 400 });
  await expect(setPurchasePayment(cart, { paymentModeId: 'creditcard' })).rejects.toBeDefined();
  await testShop.failing();
  await setPurchasePayment(cart, { paymentModeId: 'creditcard' });
  expect(await paidBy()).toBeUndefined();
});

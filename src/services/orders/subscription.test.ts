import { testShop } from '@test/shop';
import { buildSettings } from '@/config/build/build-settings';
import { CartActions } from '@/store/cart/actions';
import { SubscriptionActions } from '@/store/subscription/actions';

jest.mock('@/basics/retry-delays', () => ({ retryDelays: [0, 1, 1, 1, 1] }));

let stop: () => void;
beforeAll(async () => {
  stop = await testShop.start();
  // The app has to find out by itself.
  buildSettings.omitsIdempotencyKey = true;
});
afterAll(() => stop());

test('a subscription whose answer is lost is added once, though the store still holds an older bag', async () => {
  const { ask, token } = await testShop.enter({ member: true });
  const code = '403200';
  await ask((onSuccess, onFail) => CartActions.getCartsEntries({ code, qty: 3, onSuccess, onFail }));
  await ask((onSuccess, onFail) => CartActions.getAllCarts({ onSuccess, onFail }));
  await ask((onSuccess, onFail) => CartActions.updateEntryDetail({ entryNumber: 0, qty: 1, onSuccess, onFail }));

  await testShop.failing({ match: 'POST */entries*', lose: 'closed', times: 1 });
  const subscriptionOffer = { frequency: 3, subscriptionInstance: { instance: 1 } };
  const parameters = { product: { code }, quantity: 1, subscriptionOffer };
  const answer = await ask((done, failed) => SubscriptionActions.addSubscriptionProduct({ parameters }, done, failed));
  expect(answer).toEqual({ ok: expect.objectContaining({ statusCode: 'success', quantity: 2, quantityAdded: 1 }) });
  const { carts } = await testShop.look('/tvyhk/users/current/carts?fields=FULL', token);
  expect(carts[0].totalUnitCount).toBe(2);
});

import { testShop } from '@test/shop';
import { CartActions } from '@/store/cart/actions';
import type { AppAction } from '@/store/create-actions';
import { NotificationActions } from '@/store/notification/actions';
import { OrderReviewActions } from '@/store/order-review/actions';
import { StoreActions } from '@/store/store/actions';

let stop: () => void;
beforeAll(async () => {
  stop = await testShop.start();
});
afterAll(() => stop());

test.each<[string, string, (isSecond: boolean) => AppAction]>([
  [
    'like',
    '/likes',
    (isSecond) => {
      const action = isSecond ? 'unlike' : 'like';
      return OrderReviewActions.postUserLikeUpdate({ refId: 'BP_400020-0', type: 'CUSTOMER_REVIEW', action });
    },
  ],
  ['push choice', '/token/register', (isSecond) => NotificationActions.registerToken('gcm', 'token', !isSecond)],
  [
    'quantity of a saved product',
    '/nextTimePurchase/400020',
    (isSecond) =>
      CartActions.updateNextTimePurchase({ cartId: '1', productCodes: '400020', quantity: isSecond ? 3 : 2 }),
  ],
])('a second %s waits for the response to the first, which it could overtake', async (_name, path, change) => {
  const { store, settled, ask } = await testShop.enter({ member: true });
  const letThrough = testShop.holdBack(path);
  store.dispatch(change(false));
  await testShop.whenHeld();
  store.dispatch(change(true));
  await ask((onSuccess, onFailure) => StoreActions.fetchBaseSites({ onSuccess, onFailure }));
  expect(await testShop.seen(path)).toHaveLength(1);
  letThrough();
  await settled();
  expect(await testShop.seen(path)).toHaveLength(2);
});

import { testShop } from '@test/shop';
import { ask } from '@/store/ask';
import { CartActions } from '@/store/cart/actions';
import { CartSelectors } from '@/store/cart-selectors';
import { storeState } from '@/store/current-store';
import { DeliveryActions } from '@/store/delivery/actions';
import { storesOf } from '../../../../backend/shop/stores';
import { loadAddresses } from '../address-list/requests';
import { LastUsedLookup } from './last-used';

let stop: () => void;
beforeAll(async () => {
  stop = await testShop.start();
});
afterAll(() => stop());

const cart = () => CartSelectors.getCartResponse(storeState());
const setMode = (deliveryModeId: string) =>
  ask((done, failed) => DeliveryActions.setDeliveryMode({ deliveryModeId }, done, failed));

/** A checkout in the Philippines, where a cart starts without an address. Each reload triggers the next look-up. */
async function openCheckout(mode: string) {
  const app = await testShop.enter({ market: 'tvyph', member: true });
  const reload = async () => {
    app.store.dispatch(CartActions.getAllCarts({ skipSetDeliveryMode: true }));
    await app.settled();
  };
  await reload();
  await setMode(mode);
  await loadAddresses();
  const refreshCart = jest.fn(async () => {
    await reload();
    void lookup.run();
  });
  const lookup = new LastUsedLookup({ refreshCart, whileBusy: (work) => work() });
  const runTwice = async () => {
    await Promise.all([lookup.run(), lookup.run()]);
    await lookup.run();
  };
  return { lookup, refreshCart, runTwice };
}

const lastAddress = 'GET */lastUsed/deliveryAddress*';
const setAddress = 'PUT */addresses/delivery*';

test.each([
  ['the last one', [], true, 1],
  [
    'the default one when the last has left the book',
    [{ match: lastAddress, status: 200, body: { id: 'x' } }],
    true,
    1,
  ],
  ['the default one when there is no last', [{ match: lastAddress, status: 200, body: {} }], true, 1],
  ['none when the look-up fails', [{ match: lastAddress, status: 404 }], false, 0],
  ['none when it is refused', [{ match: setAddress, status: 400 }], false, 0],
  ['none, and stops, when the backend forgets it', [{ match: setAddress, status: 200, body: {} }], false, 1],
])('a home cart without an address gets %s', async (_, faults, hasAddress, reloads) => {
  const { lookup, refreshCart, runTwice } = await openCheckout('HomeDelivery');
  expect(lookup.isNeeded).toBe(true);
  await testShop.failing(...faults);
  await runTwice();
  expect(Boolean(cart().deliveryAddress)).toBe(hasAddress);
  expect(refreshCart).toHaveBeenCalledTimes(reloads);
  expect(await testShop.seen('/lastUsed/')).toHaveLength(1);
  expect(lookup.isNeeded).toBe(false);
});

const name = storesOf('tvyph')[1]?.name;

test.each([
  ['the last store', { name }, name],
  ['no store when it is the first pickup', '', undefined],
])('a pickup cart gets %s, also without a last address', async (_, body, storeName) => {
  const { lookup, runTwice } = await openCheckout('PickupDelivery');
  await testShop.failing(
    { match: lastAddress, status: 200, body: {} },
    { match: 'GET */lastUsed/store*', status: 200, body },
  );
  await runTwice();
  expect(cart().pickupStore?.name).toBe(storeName);
  expect(cart().deliveryAddress).toBeUndefined();
  expect(await testShop.seen('/lastUsed/store')).toHaveLength(1);
  expect(lookup.isNeeded).toBe(false);
});

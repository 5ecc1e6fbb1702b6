/*
 * Runs the two ways of setting a delivery against the test shop, with requests made to fail on
 * purpose. Each test first opens a member's bag bound for Hong Kong, then changes the delivery,
 * and finally looks at the cart or at the requests the shop has seen. The shop is started once for
 * the file, while each test enters it anew.
 */
import { testShop } from '@test/shop';
import { ask } from '@/store/ask';
import { CartActions } from '@/store/cart/actions';
import { currentCart } from '@/store/current-cart';
import { storeState } from '@/store/current-store';
import { DeliveryActions } from '@/store/delivery/actions';
import { deliverBy, deliverToAddress } from './deliver-to-address';
import { countryOf } from './method-rows';

let stop: () => void;
beforeAll(async () => {
  stop = await testShop.start();
});
afterAll(() => stop());

/**
 * Wraps the callbacks in a promise, so that a test can wait until the store holds the reloaded
 * cart.
 */
const load = () => ask((onSuccess, onFail) => CartActions.getAllCarts({ isFull: true, onSuccess, onFail }));

/** A member's bag that goes to their address in Hong Kong, and the home deliveries to both territories. */
async function openBag() {
  const { settled } = await testShop.enter({ member: true });
  await load();
  await ask((onSuccess, onFail) => CartActions.getCartsEntries({ code: '400080', qty: 1, onSuccess, onFail }));
  await ask((onSuccess, onFailure) => DeliveryActions.getAllDeliveryModesForCart({ onSuccess, onFailure }));
  const { addresses } = await ask((onSuccess, onFailure) =>
    DeliveryActions.getDeliveryAddress({ onSuccess, onFailure }),
  );
  const addressId = addresses?.find(({ country }) => country?.isocode === 'HK')?.id ?? '';
  await ask((done, failed) => DeliveryActions.setDeliveryAddress({ addressId }, done, failed));
  await load();
  await settled();
  // Guards the setup: without a Hong Kong address on the cart, the tests below would have nothing
  // to remove or keep.
  expect(currentCart().deliveryAddress?.country?.isocode).toBe('HK');
  // Looks in the store when called; an empty object stands for no match.
  const homeIn = (country: string) =>
    storeState().delivery.allDeliveryModes?.zoneDeliveryModeValues?.find(
      (one) => countryOf(one) === country && one.deliveryMode?.type?.includes('HOME'),
    ) ?? {};
  return { addressId, homeIn };
}

// The third value is the country expected on the cart afterwards: undefined once the address is
// removed, "HK" when the faked 400 keeps it there.
test.each([
  ['does not keep the address at home', [], undefined],
  ['is set also when that address cannot be removed', [{ match: 'DELETE */addresses/delivery*', status: 400 }], 'HK'],
])('a delivery to another country %s', async (_, faults, country) => {
  const { homeIn } = await openBag();
  const mode = homeIn('MO');
  const choice = { deliveryModeId: mode.deliveryMode?.code, zone: mode.zone?.code, orderCountry: 'MO' };
  await testShop.failing(...faults);
  await deliverBy(mode, choice, currentCart());
  // The function under test does not reload the cart, so the test does before comparing.
  await load();
  expect([currentCart().deliveryMode?.code, currentCart().deliveryAddress?.country?.isocode]).toEqual([
    mode.deliveryMode?.code,
    country,
  ]);
});

test('an address that the cart has taken counts, also when the cart cannot be loaded afterwards', async () => {
  const { addressId, homeIn } = await openBag();
  await testShop.failing({ match: 'GET */carts/*', status: 400 });
  await deliverToAddress(addressId, homeIn('HK'));
  // Waiting above without a rejection is half of the test; the last cart request being the failed
  // GET proves that the reload was really tried.
  expect((await testShop.seen('/carts/')).at(-1)).toMatchObject({ method: 'GET', status: 400 });
});

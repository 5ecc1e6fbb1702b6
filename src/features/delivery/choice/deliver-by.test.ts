import { testShop } from '@test/shop';
import { ask } from '@/store/ask';
import { CartActions } from '@/store/cart/actions';
import { currentCart } from '@/store/current-cart';
import { storeState } from '@/store/current-store';
import { DeliveryActions } from '@/store/delivery/actions';
import { deliverBy } from './deliver-to-address';
import { countryOf } from './method-rows';

let stop: () => void;
beforeAll(async () => {
  stop = await testShop.start();
});
afterAll(() => stop());

test('a delivery to another country does not keep the address at home', async () => {
  const { settled } = await testShop.enter({ member: true });
  const load = () => ask((onSuccess, onFail) => CartActions.getAllCarts({ isFull: true, onSuccess, onFail }));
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
  expect(currentCart().deliveryAddress?.country?.isocode).toBe('HK');

  const mode = storeState().delivery.allDeliveryModes?.zoneDeliveryModeValues?.find(
    (one) => countryOf(one) === 'MO' && one.deliveryMode?.type?.includes('HOME'),
  );
  const choice = { deliveryModeId: mode?.deliveryMode?.code, zone: mode?.zone?.code, orderCountry: 'MO' };
  await deliverBy(mode ?? {}, choice, currentCart());
  await load();
  expect([currentCart().deliveryMode?.code, currentCart().deliveryAddress?.country?.isocode]).toEqual([
    mode?.deliveryMode?.code,
    undefined,
  ]);
});

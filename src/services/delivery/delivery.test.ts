import { signIn, testServer } from '@test/server';
import { startServices } from '@test/services';
import { NetworkError } from '@/network/network-error';
import { AppConfigActions } from '@/store/app-config/actions';
import { CartActions } from '@/store/cart/actions';
import { DeliveryActions } from '@/store/delivery/actions';

let stop: () => void;
beforeAll(async () => {
  stop = await testServer.start();
});
afterAll(() => stop());

const noZoneForPickup = { CARTS: { DELIVERYMODE_PASS_ZONECODE_TO_API: false } };

test.each([
  ['tvyhk', { deliveryModeId: 'SFLOCKER', orderCountry: 'HK' }, 'deliveryModeId=HomeDelivery-tvyhk&orderCountry=SF'],
  ['tvysg', { deliveryModeId: 'HomeDelivery', orderCountry: 'MO' }, 'deliveryModeId=HomeDelivery'],
  ['tvytw', { deliveryModeId: 'HomeDelivery', orderCountry: 'MO' }, 'deliveryModeId=HomeDelivery&orderCountry=MO'],
  ['tvysg', { storeId: 'Shop & Co #1', zone: '' }, 'storeId=Shop%20%26%20Co%20%231'],
  ['tvysg', { deliveryModeId: 'PickupDelivery', zone: 'sg' }, 'deliveryModeId=PickupDelivery', noZoneForPickup],
  ['tvysg', { deliveryModeId: 'HomeDelivery', zone: 'sg' }, 'deliveryModeId=HomeDelivery&zoneCode=sg', noZoneForPickup],
  ['tvysg', { deliveryModeId: 'PickupDelivery', zone: 'sg' }, 'deliveryModeId=PickupDelivery&zoneCode=sg'],
  ['tvyph', { zoneCode: 'ph-1', zone: 'ph' }, 'zoneCode=ph-1&zoneCode=ph'],
])('in %s the choice %j is sent as %s', async (market, payload, query, config: object = {}) => {
  const { ask, store } = startServices({ '/deliverymode': {} }, market);
  store.dispatch(AppConfigActions.getBuConfigSuccess({ [market]: config, baseSiteId: market }));
  const choose = { ...payload, cartId: 'c', skipGetAllCart: true };
  expect(await ask((ok, failed) => DeliveryActions.setDeliveryMode(choose, ok, failed))).toEqual({ ok: undefined });
  expect(testServer.requests).toHaveLength(1);
  expect(testServer.requests[0]?.search.replace(/[?&]lang=\w+/, '')).toBe(`?${query}`);
});

test('callers are notified of a choice once the new prices are in the store; a rejected choice loads nothing', async () => {
  const cart = { code: '1', cartUsage: 'STANDARD', deliveryCost: { value: 30 } };
  const { ask, store } = startServices({ '/carts/1/deliverymode': {}, '/carts': { carts: [cart] } }, 'tvysg');
  await signIn();
  const choose = (cartId: string) =>
    ask((ok, failed) => DeliveryActions.setDeliveryMode({ cartId, deliveryModeId: 'HomeDelivery' }, ok, failed));
  await choose('1');
  expect(store.getState().cart.cart.tvysg?.standard?.deliveryCost?.value).toBe(30);
  testServer.reply = () => [400];
  expect((await choose('2')).failed).toBeInstanceOf(NetworkError);
  expect(store.getState().delivery).toMatchObject({ loading: false, isSettingMode: false });
});

test('the last billing address is stored only after the cart has accepted it', async () => {
  const last = { firstName: 'Mei', town: 'Sha Tin' };
  const answers = { '/lastUsed/billingAddress': last, '/addresses/invisible': { id: 'copy' } };
  const load = (app: ReturnType<typeof startServices>) => {
    app.store.dispatch(CartActions.createCartSuccess({ guid: 'g', userId: 'anonymous', baseSiteId: 'tvyhk' }));
    return app.ask((ok, failed) => DeliveryActions.getLastusedBillingAddress('', ok, failed));
  };
  expect((await load(startServices({ ...answers, '/carts/g/addresses/billing/copy': {} }))).ok).toEqual(last);
  expect(testServer.seen('/invisible')[0]?.body).toBe(JSON.stringify(last));

  const refused = startServices(answers);
  expect((await load(refused)).failed).toBeInstanceOf(NetworkError);
  expect(refused.actions.map(({ type }) => type)).not.toContain('GET_LASTUSED_BILLING_ADDRESS_SUCCESS');
});

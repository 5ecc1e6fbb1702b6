import { signIn, testServer } from '@test/server';
import { startServices } from '@test/services';
import { marketFacts } from '@/config/market-facts';
import type { CartWsDTO } from '@/records/cart';
import { AppConfigActions } from '@/store/app-config/actions';
import { CartActions } from '@/store/cart/actions';
import { DeliveryActions } from '@/store/delivery/actions';

let stop: () => void;
beforeAll(async () => {
  stop = await testServer.start();
});
afterAll(() => stop());

interface Setting {
  market?: string;
  express?: boolean;
  /** New carts are refused. */
  full?: boolean;
}

const modes = {
  zoneDeliveryModeValues: [
    { deliveryMode: { code: 'HomeDelivery', type: 'HOME' }, zone: { code: 'tw' } },
    { deliveryMode: { code: 'HomeExpressDelivery', type: 'HOME_EXPRESS' }, zone: { code: 'tw' } },
    { deliveryMode: { code: 'PickupExpressDelivery', type: 'PICKUP_EXPRESS' }, zone: { code: 'tw' } },
  ],
};

/** A member whose backend treats carts as the real one does: new ones are standard until they are tagged. */
async function member(carts: CartWsDTO[], { market = 'tvyhk', express = false, full = false }: Setting = {}) {
  const app = startServices(
    {
      '/usage': ({ path, query }) => {
        const cart = carts.find(({ code }) => path.includes(`/${code}/`));
        Object.assign(cart ?? {}, { cartUsage: query.usage });
        return [200];
      },
      '/deliverymodes': modes,
      '/deliverymode': {},
      '/nearStore': () => [200, {}],
      '/carts': ({ method }) => {
        if (method === 'GET') return [200, { carts }];
        if (full) return [400];
        const cart: CartWsDTO = { code: `new-${carts.length}`, cartUsage: 'STANDARD' };
        carts.push(cart);
        return [200, cart];
      },
    },
    market,
  );
  const homepage = { is_express_mode_enabled: express };
  app.store.dispatch(
    AppConfigActions.getBuConfigSuccess({ [market]: { config: { homepage } }, facts: marketFacts(market) }),
  );
  await signIn();
  const load = (payload: object = {}) =>
    app.ask((onSuccess, onFail) => CartActions.getAllCarts({ ...payload, onSuccess, onFail }));
  const bags = () => app.store.getState().cart.cart[market];
  const calls = () => testServer.seen('/carts').map(({ method, path }) => `${method} ${path.split('/carts')[1]}`);
  return { ...app, load, bags, calls };
}

const standard: CartWsDTO = { code: 's', cartUsage: 'STANDARD' };
const express: CartWsDTO = { code: 'e', cartUsage: 'EXPRESS' };
const subscription: CartWsDTO = { code: 'm', cartUsage: 'SUBSCRIPTION_MASTER' };

test.each([
  ['both bags are made where both are sold', [], true, ['GET ', 'POST ', 'GET ', 'POST ', 'PUT /new-1/usage', 'GET ']],
  ['one where express is not', [], false, ['GET ', 'POST ', 'GET ']],
  ['a subscription stands for the standard bag', [subscription], true, ['GET ', 'POST ', 'PUT /new-1/usage', 'GET ']],
  ['nothing is missing', [standard, express], true, ['GET ']],
])('%s', async (_name, carts, isExpress, expected) => {
  const { load, bags, calls } = await member([...carts], { express: isExpress });
  expect((await load()).ok.carts.length).toBeGreaterThan(0);
  expect(calls()).toEqual(expected);
  expect(bags()?.standard?.code).toBe(carts[0]?.code ?? 'new-0');
  expect(Boolean(bags()?.express?.code)).toBe(isExpress);
});

test('a bag that cannot be created causes no failure', async () => {
  const { load, bags } = await member([standard], { express: true, full: true });
  expect((await load()).ok.carts).toEqual([standard]);
  expect(bags()).toEqual({ standard, express: {} });
});

test('a new express bag keeps the standard one, even if the list cannot be reloaded', async () => {
  const { load, store, bags } = await member([standard], { express: true });
  store.dispatch(CartActions.getAllCartsSuccess({ carts: [standard], baseSiteId: 'tvyhk' }));
  const { reply } = testServer;
  testServer.reply = (request) =>
    request.method === 'GET' && testServer.seen('/usage').length > 0 ? [400] : reply(request);
  expect((await load()).failed).toBeDefined();
  expect(bags()).toMatchObject({ standard, express: { code: 'new-1' } });
});

describe('the delivery after a load', () => {
  const home = { deliveryMode: { code: 'HomeDelivery', type: 'HOME' }, orderCountry: { isocode: 'TW' } };
  const pickupExpress = { deliveryMode: { code: 'PickupExpressDelivery', type: 'PICKUP_EXPRESS' } };
  const shop = { selectedPickUpStore: { name: 'Shop 1' } };
  const again = { deliveryModeId: 'HomeDelivery', storeId: 'Shop 1', orderCountry: 'tw' };

  test.each([
    ['is set again in Taiwan', 'tvytw', home, shop, again],
    [
      'keeps the store that was chosen last',
      'tvytw',
      { ...home, pickupStore: { name: 'Shop 2' } },
      shop,
      { ...again, storeId: 'Shop 2' },
    ],
    ['is left when no country is known', 'tvytw', { deliveryMode: home.deliveryMode }, shop, undefined],
    ['is left in other markets', 'tvysg', home, shop, undefined],
    ['is left on request', 'tvytw', home, { skipSetDeliveryMode: true }, undefined],
    [
      'is no longer express',
      'tvysg',
      pickupExpress,
      { resetStandardModeDelivery: true },
      { deliveryModeId: 'PickupDelivery' },
    ],
  ])('%s', async (_name, market, cart, payload, expected) => {
    const { load, store, settled } = await member([{ ...standard, ...cart }], { market });
    store.dispatch(DeliveryActions.getAllDeliveryModesForCartSuccess({ data: modes, baseSiteId: market }));
    await load(payload);
    await settled();
    const [sent] = testServer.seen('/s/deliverymode');
    expect(sent && { ...sent.query, lang: undefined }).toEqual(expected && { ...expected, lang: undefined });
    // Once only: it must not start another load.
    expect(testServer.requests.filter(({ method }) => method === 'GET')).toHaveLength(1);
  });

  test('does not undo a choice of the shopper that is still being saved', async () => {
    const { load, store, ask } = await member([{ ...standard, ...home }], { market: 'tvytw' });
    store.dispatch(DeliveryActions.getAllDeliveryModesForCartSuccess({ data: modes, baseSiteId: 'tvytw' }));
    const choice = ask((ok, failed) =>
      DeliveryActions.setDeliveryMode({ cartId: 's', deliveryModeId: 'CVSPickup' }, ok, failed),
    );
    await load();
    expect(await choice).toEqual({ ok: undefined });
    expect(testServer.seen('/deliverymode').map(({ query }) => query.deliveryModeId)).toEqual(['CVSPickup']);
  });

  test.each([
    ['HomeExpressDelivery', true],
    // As after a restart, which the store outlasts.
    ['PickupExpressDelivery', false],
  ])('after a sign-in is the %s and the store that the guest chose', async (method, areModesKnown) => {
    const { store, settled } = await member([standard, express], { market: 'tvysg', express: true });
    const known = DeliveryActions.getAllDeliveryModesForCartSuccess({ data: modes, baseSiteId: 'tvysg' });
    if (areModesKnown) store.dispatch(known);
    store.dispatch(CartActions.setLocalExpressStore('SG-114', '114', 'Orchard'));
    store.dispatch(CartActions.updateRedux({ homeDeliveryExpressMethod: method }));
    store.dispatch({ ...CartActions.getAllCarts(), isFromLogin: true });
    await settled();
    const chosen = { deliveryModeId: method, storeId: '114' };
    expect(testServer.seen('/e/deliverymode').at(-1)?.query).toMatchObject(chosen);
  });
});

import type { CartWsDTO } from '@/records/cart';
import type { AppAction } from '../create-actions';
import { CartActions } from './actions';
import { type CartState, initialState, reducer } from './slice';

const stateAfter = (actions: AppAction[], state: Partial<CartState> = {}) =>
  actions.reduce(reducer, { ...initialState, ...state });

const money = (value: number, currencyIso: string) => ({
  value,
  currencyIso,
  formattedValue: `${currencyIso} ${value}`,
});

const hongKong: CartWsDTO = {
  code: '0090012345',
  guid: '6f1c-hk',
  cartUsage: 'STANDARD',
  userId: 'lily@example.com',
  baseSiteId: 'tvyhk',
  totalUnitCount: 7,
  entries: [
    { entryNumber: 0, quantity: 2, product: { code: '812345', name: 'Rice water toner 200 ml' } },
    { entryNumber: 1, quantity: 5, product: { code: '845511', name: 'Sheet mask, calming' } },
  ],
  deliveryMode: { code: 'HomeDelivery-tvyhk', type: 'HOME' },
  amountToPay: money(318.5, 'HKD'),
};
const hongKongExpress: CartWsDTO = {
  ...hongKong,
  code: '0090012346',
  cartUsage: 'EXPRESS',
  deliveryMode: { code: 'PickupExpressDelivery-tvyhk', type: 'PICKUP_EXPRESS' },
  amountToPay: money(79, 'HKD'),
};
const singapore: CartWsDTO = { ...hongKong, code: '0031', baseSiteId: 'tvysg', amountToPay: money(42.9, 'SGD') };
const taiwanGuest: CartWsDTO = { ...hongKong, guid: '77-tw', userId: 'anonymous', baseSiteId: 'tvytw' };

describe('the bags of a market', () => {
  test('a guest has one bag, which is stored in both places', () => {
    const both = { standard: taiwanGuest, express: taiwanGuest };
    expect(stateAfter([CartActions.createCartSuccess(taiwanGuest)]).cart.tvytw).toEqual(both);
    expect(stateAfter([CartActions.getACartSuccess(taiwanGuest)], { isExpressMode: true }).cart.tvytw).toEqual(both);
    const mini = { userId: 'anonymous', baseSiteId: 'tvytw', totalUnitCount: 9, entries: [{ quantity: 9 }] };
    const { cart } = stateAfter([CartActions.getMiniACartSuccess(mini)], { cart: { tvytw: both } });
    expect(cart.tvytw?.standard).toMatchObject({ guid: '77-tw', totalUnitCount: 9, entries: [{ quantity: 9 }] });
    expect(cart.tvytw?.express).toEqual(cart.tvytw?.standard);
  });

  test("a loaded cart replaces the current bag of a member and keeps the other, and other markets' bags", () => {
    const stored = {
      cart: { tvyhk: { standard: hongKong, express: hongKongExpress }, tvysg: { standard: singapore } },
    };
    const fresh = { ...hongKong, amountToPay: money(99, 'HKD') };
    expect(stateAfter([CartActions.getACartSuccess(fresh)], stored).cart).toEqual({
      ...stored.cart,
      tvyhk: { standard: fresh, express: hongKongExpress },
    });
    expect(stateAfter([CartActions.getACartSuccess(fresh)], { ...stored, isExpressMode: true }).cart).toEqual({
      ...stored.cart,
      tvyhk: { standard: hongKong, express: fresh },
    });
    expect(stateAfter([CartActions.getACartSuccess(fresh)]).cart).toEqual({ tvyhk: { standard: fresh, express: {} } });
  });

  test("a new cart of a member is the only one in its market and keeps the other markets' bags", () => {
    const cart = { tvyhk: { standard: hongKong }, tvysg: { standard: singapore } };
    const state = stateAfter([CartActions.createCartSuccess(hongKongExpress)], { cart, isExpressMode: true });
    expect(state.cart).toEqual({ tvyhk: { express: hongKongExpress }, tvysg: { standard: singapore } });
  });

  test('among all carts, a subscription replaces the standard one', () => {
    const subscription: CartWsDTO = { ...hongKong, code: 'sub', cartUsage: 'SUBSCRIPTION_MASTER' };
    const load = (carts?: CartWsDTO[]) =>
      stateAfter([CartActions.getAllCartsSuccess({ carts, baseSiteId: 'tvyhk' })]).cart.tvyhk;
    expect(load([hongKong, hongKongExpress, subscription])).toEqual({
      standard: subscription,
      express: hongKongExpress,
    });
    expect(load([hongKong])).toEqual({ standard: hongKong, express: {} });
    expect(load()).toEqual({ standard: {}, express: {} });
  });
});

describe('a quick load of the quantities', () => {
  const mini = { ...hongKong, totalUnitCount: 3, entries: [{ quantity: 1 }, { quantity: 2 }], amountToPay: undefined };

  test('replaces lines and count, and keeps prices and delivery', () => {
    const stored = { cart: { tvyhk: { standard: hongKong, express: hongKongExpress } }, isMiniCart: true };
    const { cart, isMiniCart } = stateAfter([CartActions.getMiniACartSuccess(mini)], stored);
    expect(isMiniCart).toBe(false);
    expect(cart.tvyhk).toEqual({
      standard: {
        ...hongKong,
        totalUnitCount: 3,
        entries: [
          { quantity: 1, isMini: true },
          { quantity: 2, isMini: true },
        ],
      },
      express: hongKongExpress,
    });
    expect(hongKong.entries?.[0]?.isMini).toBeUndefined();
  });

  test('adds no count to a cart that has none, and without lines changes nothing', () => {
    expect(stateAfter([CartActions.getMiniACartSuccess(mini)]).cart.tvyhk?.standard).not.toHaveProperty(
      'totalUnitCount',
    );
    const state = stateAfter([]);
    expect(reducer(state, CartActions.getMiniACartSuccess({ baseSiteId: 'tvyhk' }))).toBe(state);
  });
});

test('a guest uses the first shop that was found; a lookup without shops keeps it', () => {
  const found = { pointOfServices: [{ name: 'HK-114', ovraStoreNumber: '114' }, { name: 'HK-200' }] };
  const state = stateAfter([
    CartActions.getHomeDeliveryExpressStoreIdSuccess(found),
    CartActions.getHomeDeliveryExpressStoreIdSuccess({ pointOfServices: [] }),
  ]);
  expect(state).toMatchObject({
    homeDeliveryExpress: 'HK-114',
    homeDeliveryExpressName: 'HK-114',
    homeDeliveryExpressId: '114',
    homeDeliveryExpressMethod: 'HomeExpressDelivery',
    action: 'GET_HOME_DELIVERY_EXPRESS_STORE_ID',
    storeListResponse: { pointOfServices: [] },
  });
  const picked = reducer(state, CartActions.setLocalExpressStore('HK-200', '', 'Causeway Bay'));
  expect(picked).toMatchObject({
    homeDeliveryExpress: 'Causeway Bay',
    homeDeliveryExpressMethod: 'PickupExpressDelivery',
  });
  expect(reducer(picked, CartActions.setLocalExpressStore('', '', '')).homeDeliveryExpressMethod).toBe('');
});

test('the photos of a prescription do not count for the other bag', () => {
  const photos = { prescription: { prescription: [{ code: 'photo' }] } };
  expect(stateAfter([CartActions.setIsExpressMode(false)], photos)).toMatchObject(photos);
  expect(stateAfter([CartActions.setIsExpressMode(true)], photos).prescription).toBeUndefined();
});

test('the errors of a cart are kept until it is valid', () => {
  const data = { errors: [{ msgCode: 'E110001', message: 'Out of stock' }] };
  const refused = stateAfter([
    CartActions.validateCartFailure({ error: { response: { status: 400, data }, config: { headers: {} } } }),
  ]);
  expect(refused.cartVaildateResponse).toEqual(data);
  expect(reducer(refused, CartActions.validateCartSuccess({})).cartVaildateResponse).toEqual({});
});

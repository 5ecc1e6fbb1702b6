/*
 * Runs real actions through `rootReducer` and checks what a sign-out removes, what it leaves and
 * what a late answer may still change. The tests share `start`, the state of a shopper in one
 * market, and spread it into new objects instead of changing it.
 */
import { CartActions } from './cart/actions';
import { CartSelectors } from './cart-selectors';
import type { AppAction } from './create-actions';
import { LoginActions } from './login/actions';
import { OrderHistoryActions } from './order-history/actions';
import { type RootState, rootReducer } from './root-reducer';
import { StoreActions } from './store/actions';

const baseSiteId = 'tvyhk';
/**
 * The region must be set first, because `isSignOut` compares it with the `baseSiteId` of the
 * action.
 */
const start = rootReducer(undefined, StoreActions.setRegion(baseSiteId));
const signOut = LoginActions.clearUserTokenAndProfile({ baseSiteId });

/** Every slice gets a field of the member's that no rule names, as one that is added later would be. */
const marked = Object.fromEntries(Object.entries(start).map(([key, slice]) => [key, { ...slice, mark: true }]));
/**
 * Returns the keys of the slices whose extra field survived. Rules made with `whole` or `allBut`
 * keep a field they do not name; `only`, or no rule at all, drops it.
 */
const stillMarked = (action: AppAction) =>
  Object.entries(rootReducer(marked as unknown as RootState, action)).flatMap(([key, slice]) =>
    'mark' in slice ? [key] : [],
  );

test.each([signOut, LoginActions.clearUserAllInfo({ baseSiteId })])('$type resets the member’s slices', (action) => {
  const kept = stillMarked(action);
  const members =
    /address|coupon|voucher|order|point|mission|card|wallet|prepay|password|payment|profile|inbox|wishlist|receipt|subscription|glowscan|otp/i;
  // `cart` and `user` are not in the pattern: their rules are `allBut`, so they keep the unnamed
  // mark although they lose their listed fields.
  expect(kept.filter((key) => members.test(key))).toEqual([]);
  // Without this, a sign-out that reset every slice would pass the check above.
  expect(kept).toEqual(expect.arrayContaining(['app', 'store', 'biometric', 'appDecorate', 'category']));
});

test.each([
  ['a sign-out of another market', LoginActions.clearUserTokenAndProfile({ baseSiteId: 'tvysg' })],
  ['the clearing before a change of market', LoginActions.clearUserAllInfo({ baseSiteId, isSwitchingStore: true })],
])('%s does not reset the member’s slices', (_case, action) => {
  // Compares with all keys, so a single slice that lost its mark fails the test.
  expect(stillMarked(action)).toEqual(Object.keys(start));
});

test('a guest’s bag is kept, and no data of a member', () => {
  const guests = { guid: 'g', userId: 'anonymous', totalUnitCount: 2 };
  const members = { guid: 'm', totalUnitCount: 1, deliveryAddress: { firstName: 'Mei' } };
  const cart = { ...start.cart, cart: { tvyhk: { standard: guests, express: members } } };
  // The member's bag becomes an empty object under its old name, without even its `guid`.
  expect(rootReducer({ ...start, cart }, signOut).cart.cart.tvyhk).toEqual({
    standard: guests,
    express: {},
  });
});

test('a product page keeps its product, and no promotion made for the member', () => {
  const pdp = { ...start.pdp, pdpData: { code: 'BP_1' }, targetPromotions: { ovraPromotions: [{ code: 'own' }] } };
  const { pdpData, targetPromotions } = rootReducer({ ...start, pdp }, signOut).pdp;
  expect([pdpData?.code, targetPromotions]).toEqual(['BP_1', undefined]);
});

test('the shop near the member’s home is not used for the next shopper', () => {
  const pointOfServices = [{ name: 'shop-1', ovraStoreNumber: '1001' }];
  const state = rootReducer(start, CartActions.getHomeDeliveryExpressStoreIdSuccess({ pointOfServices }));
  // Shows that the shop was really stored, so the empty string after the sign-out proves a
  // removal.
  expect(CartSelectors.getAnonymousExpressStoreId(state)).toBe('1001');
  const next = rootReducer(state, signOut);
  expect([CartSelectors.getAnonymousExpressStoreId(next), CartSelectors.isHomeExpressDelivery(next)]).toEqual([
    '',
    false,
  ]);
});

test('a late response for a former member does not change the state of the next one', () => {
  const cart = { ...start.cart, cart: { tvyhk: { standard: { guid: 'next', totalUnitCount: 1 } } } };
  const state = { ...start, cart };
  const late = [
    OrderHistoryActions.getSubscriptionHistorySuccess({ orders: [{ code: '1' }] }),
    LoginActions.getUserHashedIdSuccess('hash'),
    { type: 'GET_ALL_CARTS_SUCCESS', payload: { baseSiteId, carts: [] } },
  ];
  for (const action of late) {
    // Each action must change the state when it is unmarked, or the next expectation would hold
    // for an action that does nothing.
    expect(rootReducer(state, action)).not.toEqual(state);
    expect(rootReducer(state, { ...action, isForFormerMember: true })).toEqual(state);
  }
});

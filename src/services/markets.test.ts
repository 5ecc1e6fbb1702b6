import { testShop } from '@test/shop';
import { AppConfigActions } from '@/store/app-config/actions';
import { BrandActions } from '@/store/brand/actions';
import { CartActions } from '@/store/cart/actions';
import { CartSelectors } from '@/store/cart-selectors';
import { CategoryActions } from '@/store/category/actions';
import type { AppAction } from '@/store/create-actions';
import { DeliveryActions } from '@/store/delivery/actions';
import { DiscoverActions } from '@/store/discover/actions';
import { FormActions } from '@/store/form/actions';
import { InboxActions } from '@/store/inbox/actions';
import { LoginActions } from '@/store/login/actions';
import { PdpActions } from '@/store/pdp/actions';
import { ProfileActions } from '@/store/profile/actions';
import { type RootState, rootReducer } from '@/store/root-reducer';
import { SearchActions } from '@/store/search/actions';
import { StoreActions } from '@/store/store/actions';
import { StoreListActions } from '@/store/store-list/actions';
import { WishlistActions } from '@/store/wishlist/actions';

let stop: () => void;
beforeAll(async () => {
  stop = await testShop.start();
});
afterAll(() => stop());

const code = '400020';

/** A look around the shop, and the slices that it fills. */
const lookAround = (): AppAction[] => [
  BrandActions.getBrandList(),
  CategoryActions.getProductCategoryList(),
  DeliveryActions.getAllDeliveryModesForCart(),
  DiscoverActions.getDiscoverComponentList(),
  InboxActions.postInboxCount(),
  PdpActions.getProductDetail({ productCode: code }),
  SearchActions.searchProductList(0, 5, 'serum'),
  StoreListActions.getStoreListFilter({}),
  WishlistActions.getDefaultWishlist({}),
  AppConfigActions.getAppMsgList(),
  FormActions.getConfigParam(),
  LoginActions.getUserHashedId({}),
  StoreActions.fetchBaseStores(),
  AppConfigActions.getSubClubInfo({ type: 'OMNICHAT' }),
];
const filled = [
  'brand',
  'category',
  'delivery',
  'discover',
  'inbox',
  'pdp',
  'profile',
  'search',
  'storeList',
  'wishlist',
] as const;

const fresh = rootReducer(undefined, { type: 'START' });
const withContent = (state: RootState) =>
  filled.filter((key) => JSON.stringify(state[key]) !== JSON.stringify(fresh[key]));

/** What the slices of the whole app hold of one market. */
const marketsOwn = ({ app, appData, user, store }: RootState) => [
  app.appMsgList[0],
  appData.configurationListWsDTO,
  user.userHasdedId,
  store.baseStores.country,
];
const nothing = [undefined, undefined, undefined, undefined];

async function memberInHongKong() {
  const app = await testShop.enter({ member: true });
  app.store.dispatch(CartActions.getAllCarts());
  await app.settled();
  return app;
}

test('a new market starts with the settings of the last one, and no other data', async () => {
  const { store, settled } = await memberInHongKong();
  for (const action of lookAround()) store.dispatch(action);
  store.dispatch(CartActions.getNextTimePurchaseList(''));
  store.dispatch(CartActions.setLocalExpressStore('Harbour Street', '123', 'harbour-street'));
  await settled();
  store.dispatch(StoreActions.setRegion('tvyhk'));
  expect(withContent(store.getState())).toEqual(filled);
  expect(marketsOwn(store.getState())).not.toContain(undefined);

  store.dispatch(StoreActions.setRegion('tvysg'));
  const state = store.getState();
  expect(withContent(state)).toEqual([]);
  expect(CartSelectors.cartId(state)).toBe('');
  expect(CartSelectors.getExpressStoreId(state)).toBe('');
  expect(state.cart.nexttimepurchase).toBeUndefined();
  expect(state.app.buConfigList.tvyhk).toBeDefined();
  expect(marketsOwn(state)).toEqual(nothing);
});

test('responses that arrive after a change of market do not affect the new market or its bag', async () => {
  const { store, settled } = await memberInHongKong();
  const heard = jest.fn();
  const letThrough = testShop.holdBack();
  const requests = lookAround();
  for (const action of requests) store.dispatch(action);
  store.dispatch(
    CartActions.getACart({ getACartSuccess: () => heard('done'), getACartFailure: () => heard('failed') }),
  );
  await testShop.whenHeld(requests.length + 1);
  store.dispatch(StoreActions.setRegion('tvysg'));
  store.dispatch(CartActions.createCartSuccess({ guid: 'new', userId: 'anonymous', baseSiteId: 'tvysg' }));
  letThrough();
  await settled();

  const state = store.getState();
  expect(withContent(state)).toEqual([]);
  expect(marketsOwn(state)).toEqual(nothing);
  expect(CartSelectors.cartId(state)).toBe('new');
  expect(heard.mock.calls).toEqual([['failed']]);
  expect([state.appUi.loading, state.cart.loading]).toEqual([false, false]);
});

test('a member has a separate bag and wish list in each market', async () => {
  const { store, settled, ask } = await memberInHongKong();
  async function shopIn(market: string, product?: string) {
    store.dispatch(StoreActions.setRegion(market));
    await ask((onSuccess, onFailure) => AppConfigActions.getBuConfig({ onSuccess, onFailure }));
    await testShop.signIn();
    if (product) {
      store.dispatch(CartActions.getCartsEntries({ code: product, qty: 1 }));
      store.dispatch(WishlistActions.addProductToDefaultWishlist(product));
      await settled();
    }
    await ask((onSuccess, onFail) => CartActions.getAllCarts({ onSuccess, onFail }));
    const { entries = [], totalPrice } = CartSelectors.getCartResponse(store.getState());
    const wishes: { code: string }[] = (await ask((ok, failed) => WishlistActions.getDefaultWishlist({}, ok, failed)))
      .ok;
    return [entries.map((entry) => entry.product?.code), wishes.map((wish) => wish.code), totalPrice?.currencyIso];
  }
  expect(await shopIn('tvyhk', code)).toEqual([[code], [code], 'HKD']);
  expect(await shopIn('tvysg', '400040')).toEqual([['400040'], ['400040'], 'SGD']);
  expect(await shopIn('tvyhk')).toEqual([[code], [code], 'HKD']);
});

test('a member who returns to a market finds their photo there, and is known to the chat again', async () => {
  const { store, settled, ask } = await testShop.enter({ market: 'tvytw', member: true });
  const enter = async (market: string) => {
    store.dispatch(StoreActions.setRegion(market));
    await ask((onSuccess, onFailure) => AppConfigActions.appInit({ onSuccess, onFailure }));
    await settled();
  };
  await ask((done, failed) => ProfileActions.postProfileImageUpdate('aGk=', 'jpg', done, failed));
  await enter('tvysg');
  await enter('tvytw');
  const { profile } = store.getState();
  expect(profile.profileImage?.image).toContain('aGk=');
  expect(profile.hashedId).toBeTruthy();
});

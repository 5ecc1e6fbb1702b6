import { fakeStore } from '@test/fake-store';
import { LocalStorage, StorageKey } from '@/store/local-storage';
import { MarketHelper } from './market-helper';
import { registerPushToken } from './push-registration';
import { RegionService } from './region-service';

jest.mock('@/platform/notification-permission', () => ({ notificationsGranted: async () => true }));

const configs = { tvysg: { lang_default: { value: ['en_SG'] } }, tvyhk: { lang_default: { value: ['zh_HK'] } } };

test('a change of market sets the language, leaves the old market, then enters the new one', async () => {
  const store = fakeStore({ store: { region: 'tvyhk' } });
  RegionService.initStore(store);
  await RegionService.changeRegion(true, configs, 'tvysg.token', 'tvyhk');
  expect(store.actions).toMatchObject([
    { type: 'SET_LANGUAGE', language: 'en_SG-SG' },
    { type: 'CLEAR_USER_ALL_INFO', payload: { isSwitchingStore: true, baseSiteId: 'tvyhk' } },
    { type: 'SET_REGION', region: 'tvysg' },
    { type: 'GET_APP_CONFIG_LIST' },
  ]);
});

test('a token for an unknown market only resets the language; without a configuration nothing happens', async () => {
  const store = fakeStore({ store: { region: 'tvyhk' } });
  RegionService.initStore(store);
  expect(await RegionService.changeRegion(true, undefined, 'tvysg', 'tvyhk')).toBeUndefined();
  await RegionService.changeRegion(true, configs, 'other', 'tvyhk');
  expect(store.actions).toMatchObject([{ type: 'SET_LANGUAGE', language: 'zh_HK-HK' }]);
});

test('a shopper who declined push messages stays unregistered', async () => {
  const store = fakeStore();
  RegionService.initStore(store);
  await registerPushToken();
  expect(store.actions).toEqual([]);
  await LocalStorage.saveItem(StorageKey.APP_PUSH_DEVICE_TOKEN, 'token');
  await registerPushToken();
  await LocalStorage.saveItem(StorageKey.APP_PUSH_STATUS, 'false');
  await registerPushToken();
  expect(store.actions.map((action) => action.receive)).toEqual([true, false]);
});

test('other screens read the bag of the current market', () => {
  const cart = { entries: [{ product: { code: 'CARD' } }], deliveryAddress: { id: '1' } };
  RegionService.initStore(fakeStore());
  expect(MarketHelper.getLoyaltyCardProductInfo(cart).isInCart).toBe(false);
  expect(MarketHelper.isUsingNonCompleteExpressDeliveryAddress()).toBe(false);
  expect(MarketHelper.getCCEDefaultMobilePrefix()).toBe('852');
  const express = { deliveryMode: { type: 'HOME_EXPRESS' }, userId: 'anonymous', guid: 'guest', code: 'number' };
  RegionService.initStore(
    fakeStore({
      store: { region: 'tvyhk', baseStores: { loyaltyCardProductCode: 'CARD' } },
      cart: { isExpressMode: true, cart: { tvyhk: { express } } },
      app: { buConfigList: { tvyhk: { EXPRESS_MODE: { NEW_LAYOUT_ENABLE: true } } } },
    }),
  );
  expect(MarketHelper.getLoyaltyCardProductInfo(cart)).toEqual({ isInCart: true, deliveryAddress: { id: '1' } });
  expect(MarketHelper.isUsingNonCompleteExpressDeliveryAddress()).toBe(true);
  expect(MarketHelper.isShowHKExpressLayout()).toBe(true);
  expect(MarketHelper.getCartId()).toBe('guest');
  expect(MarketHelper.getCCEDefaultMobilePrefix({ orderCountry: { isocode: 'MO' } })).toBe('853');
});

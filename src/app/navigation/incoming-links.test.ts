import { fakeStore } from '@test/fake-store';
import { addNotificationResponseReceivedListener } from 'expo-notifications';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { registerFeatures } from '@/navigation/features';
import { NavigationService } from '@/navigation/navigation-service';
import { firstUrl, onUrl } from '@/platform/incoming-urls';
import { LocalStorage } from '@/store/local-storage';
import { initStoreServices } from '../store-services';
import { followIncomingLinks } from './incoming-links';

jest.mock('@/platform/incoming-urls', () => ({
  firstUrl: jest.fn(async () => null),
  isRepeated: () => false,
  onUrl: jest.fn(() => jest.fn()),
}));
jest.mock('../store', () => ({ store: {} }));

const link = 'tolvary://tvyhk/PDP/123?utm_source=mail';
const open = jest.fn();
const buConfigList = { tvyhk: { config: { ENABLE_PUSH_TRACKING: true } } };

function showing(...names: string[]) {
  const routes = names.map((name) => ({ name }));
  NavigationService.isMountedRef.current = true;
  NavigationService.navigationRef.current = {
    getRootState: () => ({ routes }),
    getCurrentRoute: () => routes.at(-1),
  } as never;
}

test('a link that starts the app waits for the shop; a later one opens at once', async () => {
  jest.spyOn(LocalStorage, 'saveItem').mockResolvedValue();
  registerFeatures([{ name: 'test', links: [{ token: 'PDP', open: (id) => open(id) }] }]);
  const store = fakeStore({ store: { region: 'tvyhk' }, app: { buConfigList }, user: {}, cart: {} });
  initStoreServices(store as never);
  jest.mocked(firstUrl).mockResolvedValueOnce(link);

  showing('SplashPage');
  followIncomingLinks();
  await new Promise(process.nextTick);
  expect(open).not.toHaveBeenCalled();
  expect(store.actions.filter(({ type }) => type === 'SET_DEEP_LINK_PATH').map(({ deeplink }) => deeplink)).toEqual([
    link,
  ]);

  showing('Main');
  jest.mocked(onUrl).mock.lastCall?.[0](link.replace('tolvary', 'tolvaryhk'));
  expect(open.mock.calls).toEqual([['123']]);

  const request = { identifier: 'push-1', content: { data: { MSGID: '5001', ACTIONTYPE: 'PDP', ACTION: '456' } } };
  for (const [hear] of jest.mocked(addNotificationResponseReceivedListener).mock.calls) {
    hear({ notification: { request } } as never);
  }
  await new Promise(setImmediate);
  expect(open.mock.calls).toEqual([['123'], ['456']]);

  const impressions = () => store.actions.filter(({ type }) => type === 'POST_INBOX_UPDATE');
  expect(impressions()).toEqual([]);
  BuConfigFlags.buConfigInitializationCompleter.resolve();
  await new Promise(process.nextTick);
  expect(impressions()).toMatchObject([{ msgIds: ['5001'], status: 'IMPRESSION' }]);
});

test.each([
  ['a page of the shop', 'PDP/123', ['']],
  ['a payment in another app', 'PAYMENTRETURN/LinePay?payId=7', []],
])('the partner who brought the shopper is forgotten or kept by a link from %s', (_, path, keys) => {
  const links = ['PDP', 'PAYMENTRETURN'].map((token) => ({ token, isReturn: token === 'PAYMENTRETURN', open }));
  registerFeatures([{ name: 'test', links }]);
  const store = fakeStore({ store: { region: 'tvyhk' }, app: { buConfigList }, user: {}, cart: {} });
  initStoreServices(store as never);
  showing('Main');
  followIncomingLinks();
  jest.mocked(onUrl).mock.lastCall?.[0](`tolvary://tvyhk/${path}`);
  expect(store.actions.filter(({ type }) => type === 'SET_SS_KEY').map(({ data }) => data)).toEqual(keys);
});

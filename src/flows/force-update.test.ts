import { fakeStore } from '@test/fake-store';
import { Platform } from 'react-native';
import { HuaweiDevice } from '@/config/huawei-device';
import { Interruptions } from '@/navigation/interruptions';
import { NavigationService } from '@/navigation/navigation-service';
import { clearImageCache } from '@/platform/remote-picture';
import { currentStore } from '@/store/current-store';
import { LocalStorage, StorageKey } from '@/store/local-storage';
import { checkForceUpdate, checkLatestForceUpdate, declineVersion, findUpdatePage } from './force-update';

jest.mock('@/platform/app-info', () => ({ appVersion: () => '4.3.0', buildNumber: () => 120 }));
jest.mock('@/platform/remote-picture', () => ({ clearImageCache: jest.fn() }));

const list = (entries: Record<string, string>) => Object.entries(entries).map(([key, value]) => ({ key, value }));
const versions = (hard: string, soft: string) =>
  list({ AOS_DOWNLOAD_URL: 'store', AOS_HARD_VERSION: hard, AOS_SOFT_VERSION: soft });

/** How update pages open. */
function watchPages(): string[] {
  const opened: string[] = [];
  for (const way of ['navigate', 'replace'] as const) {
    jest.spyOn(NavigationService, way).mockImplementation(() => void opened.push(way));
  }
  return opened;
}

beforeEach(() => {
  jest.clearAllMocks();
  jest.replaceProperty(Platform, 'OS', 'android');
});

test.each([
  ['4.10.0', '4.11.0', 'SPLASH_FAIL_PAGE_TYPE_FORCE_UPDATE'],
  ['4.3.0', '4.5.0', 'SPLASH_FAIL_PAGE_TYPE_SOFT_UPDATE'],
  ['4.4', 'soon', 'SPLASH_FAIL_PAGE_TYPE_FORCE_UPDATE'],
  ['4.2.0', '4.3.0', undefined],
])('version 4.3.0 under the limits %s and %s gets %s', async (hard, soft, pageType) => {
  expect((await findUpdatePage(versions(hard, soft)))?.pageType).toBe(pageType);
});

test('nobody is asked to update without a link to the new version', async () => {
  expect(await findUpdatePage(list({ AOS_HARD_VERSION: '9.0.0', IOS_DOWNLOAD_URL: 'store' }))).toBeUndefined();
  jest.spyOn(HuaweiDevice, 'isHuaweiDevice').mockReturnValueOnce(true);
  const withoutHuawei = [...versions('9.0.0', ''), ...list({ AOS_IS_IN_APP_UPDATE_ENABLE: 'false' })];
  expect(await findUpdatePage(withoutHuawei)).toBeUndefined();
});

test.each([
  ['false', 'other store'],
  ['true', 'store'],
])('a phone without Google’s services, with the in-app update %s, is sent to the %s', async (inApp, url) => {
  jest.spyOn(HuaweiDevice, 'isHuaweiDevice').mockReturnValueOnce(true);
  const more = list({ AOS_HUAWEI_DOWNLOAD_URL: 'other store', AOS_IS_IN_APP_UPDATE_ENABLE: inApp });
  expect((await findUpdatePage([...versions('9.0.0', ''), ...more]))?.url).toBe(url);
});

test.each([
  ['', 0, '120'],
  ['119', 1, '120'],
  ['121', 0, '121'],
])('build 120 after "%s" clears the pictures %i times', async (known, times, stored) => {
  await LocalStorage.saveItem(StorageKey.APP_BUILD_NUM, known);
  await checkForceUpdate([]);
  await checkForceUpdate([]);
  expect(clearImageCache).toHaveBeenCalledTimes(times);
  expect(await LocalStorage.getItem(StorageKey.APP_BUILD_NUM)).toBe(stored);
});

const loaded = async (list: object[] | undefined, action?: () => void) => {
  const store = fakeStore({ app: { appConfigList: versions('9.0.0', '') } });
  currentStore.keep(store);
  const check = checkLatestForceUpdate(action);
  const [request] = store.actions;
  if (list) request?.onSuccess({ data: list });
  else request?.onFailure();
  await check;
};

test.each([
  ['an up-to-date app', versions('1.0.0', '4.3.0'), 1, []],
  ['an optional update', versions('4.3.0', '4.5.0'), 0, ['navigate']],
  ['a forced update', versions('4.4.0', '4.5.0'), 0, ['replace']],
  ['no answer, and a forced update in the last list', undefined, 0, ['replace']],
])('with %s a guarded action runs %s times', async (_name, list, runs, pages) => {
  const opened = watchPages();
  const action = jest.fn();
  await loaded(list, action);
  expect(action).toHaveBeenCalledTimes(runs);
  expect(opened).toEqual(pages);
});

test('a declined update lets the next press go on', async () => {
  const opened = watchPages();
  const action = jest.fn();
  for (const declined of [undefined, '4.5.0']) {
    declineVersion(declined);
    await loaded(versions('4.3.0', '4.5.0'), action);
  }
  expect([opened, action.mock.calls.length]).toEqual([['navigate'], 1]);
  declineVersion(undefined);
});

test('on a return an optional update is offered over the home, until it is declined', async () => {
  const opened = watchPages();
  const front = jest.spyOn(NavigationService, 'currentRouteName').mockReturnValue('ProductDetailPage');
  await loaded(versions('1.0.0', '4.5.0'));
  expect(opened).toEqual([]);
  front.mockReturnValue('Home');
  Interruptions.proceed();
  expect(opened).toEqual(['navigate']);

  declineVersion('4.5.0');
  await loaded(versions('1.0.0', '4.5.0'));
  expect(opened).toEqual(['navigate']);
  await loaded(versions('1.0.0', '4.6.0'));
  expect(opened).toEqual(['navigate', 'navigate']);
});

test('nothing in the list is meant for a browser', async () => {
  jest.replaceProperty(Platform, 'OS', 'web');
  expect(await findUpdatePage(versions('9.0.0', '9.0.0'))).toBeUndefined();
  const action = jest.fn();
  currentStore.keep(fakeStore());
  await checkLatestForceUpdate(action);
  expect(action).toHaveBeenCalled();
});

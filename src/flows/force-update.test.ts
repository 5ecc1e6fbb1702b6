import { fakeStore } from '@test/fake-store';
import { Platform } from 'react-native';
import { HuaweiDevice } from '@/config/huawei-device';
import { NavigationService } from '@/navigation/navigation-service';
import { clearImageCache } from '@/platform/remote-picture';
import { currentStore } from '@/store/current-store';
import { LocalStorage, StorageKey } from '@/store/local-storage';
import { checkForceUpdate, checkLatestForceUpdate, findUpdatePage } from './force-update';

jest.mock('@/platform/app-info', () => ({ appVersion: () => '4.3.0', buildNumber: () => 120 }));
jest.mock('@/platform/remote-picture', () => ({ clearImageCache: jest.fn() }));

const list = (entries: Record<string, string>) => Object.entries(entries).map(([key, value]) => ({ key, value }));
const versions = (hard: string, soft: string) =>
  list({ AOS_DOWNLOAD_URL: 'store', AOS_HARD_VERSION: hard, AOS_SOFT_VERSION: soft });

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

test.each([
  ['4.3.0', 1, 0],
  ['4.5.0', 0, 1],
])('with the newest version at %s a guarded action runs %i times', async (soft, runs, pages) => {
  const replace = jest.spyOn(NavigationService, 'replace');
  const store = fakeStore();
  const action = jest.fn();
  currentStore.keep(store);
  const check = checkLatestForceUpdate(action);
  store.actions[0]?.onSuccess({ data: versions('1.0.0', soft) });
  await check;
  expect(action).toHaveBeenCalledTimes(runs);
  expect(replace).toHaveBeenCalledTimes(pages);
});

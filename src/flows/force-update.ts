import { Platform } from 'react-native';
import { Dialogs } from '@/alerts/dialogs';
import { compareVersions } from '@/basics/compare-versions';
import { HuaweiDevice } from '@/config/huawei-device';
import { SPLASH_FAIL_PAGE_TYPE_FORCE_UPDATE, SPLASH_FAIL_PAGE_TYPE_SOFT_UPDATE } from '@/navigation/fail-page-types';
import { NavigationService } from '@/navigation/navigation-service';
import { appVersion, buildNumber } from '@/platform/app-info';
import { clearImageCache } from '@/platform/remote-picture';
import type { AppConfigEntry } from '@/records/app-config';
import { AppConfigActions } from '@/store/app-config/actions';
import { ask } from '@/store/ask';
import { LocalStorage, StorageKey } from '@/store/local-storage';

type ConfigList = AppConfigEntry[];

export interface UpdateCheck {
  /** 1 when the installed version must not run any more. */
  forceHardUpdate: number | false;
  /** 1 when there is a newer version that the shopper may skip. */
  forceSoftUpdate: number | false;
  downloadUrl?: string;
  /** The text "true" lets Android update the app without its store. */
  isEnableInAppUpdate: string | boolean;
}

/** What the fail page needs to ask for an update. */
export interface UpdatePage {
  pageType: string;
  url?: string;
  isFromSplash: true;
  isEnableInAppUpdate: string | boolean;
}

const platform = () => (Platform.OS === 'ios' ? 'IOS' : 'AOS');

/** The last entry of a key wins. */
const settingOf = (list: ConfigList, key: string) => list.findLast((entry) => entry.key === key)?.value;

/** Cached images of an older version may look different in this one. */
async function noteBuildNumber(): Promise<void> {
  const known = await LocalStorage.getItem(StorageKey.APP_BUILD_NUM);
  const current = buildNumber();
  if (known && current <= Number(known)) return;
  if (known) await clearImageCache();
  await LocalStorage.saveItem(StorageKey.APP_BUILD_NUM, current);
}

/** Compares the installed version with those that the app-config list asks for. Never fails. */
export async function checkForceUpdate(list: ConfigList): Promise<UpdateCheck> {
  try {
    const isEnableInAppUpdate = settingOf(list, 'AOS_IS_IN_APP_UPDATE_ENABLE') ?? false;
    const isFromHuawei = Platform.OS !== 'ios' && isEnableInAppUpdate === 'false' && HuaweiDevice.isHuaweiDevice();
    const compare = (kind: string) => compareVersions(settingOf(list, `${platform()}_${kind}_VERSION`), appVersion());
    const check = {
      forceSoftUpdate: compare('SOFT'),
      forceHardUpdate: compare('HARD'),
      downloadUrl: settingOf(list, isFromHuawei ? 'AOS_HUAWEI_DOWNLOAD_URL' : `${platform()}_DOWNLOAD_URL`),
      isEnableInAppUpdate,
    };
    await noteBuildNumber();
    return check;
  } catch {
    return { forceHardUpdate: false, forceSoftUpdate: false, downloadUrl: '', isEnableInAppUpdate: false };
  }
}

/** Without an address for the new version there is no point in asking. */
const canUpdate = (list: ConfigList) => list.some(({ key }) => key === `${platform()}_DOWNLOAD_URL`);

/** The page that asks for an update, when the list wants one. */
export async function findUpdatePage(list: ConfigList): Promise<UpdatePage | undefined> {
  const { forceHardUpdate, forceSoftUpdate, downloadUrl, isEnableInAppUpdate } = await checkForceUpdate(list);
  if (!canUpdate(list) || (forceHardUpdate !== 1 && forceSoftUpdate !== 1)) return undefined;
  const pageType = forceHardUpdate === 1 ? SPLASH_FAIL_PAGE_TYPE_FORCE_UPDATE : SPLASH_FAIL_PAGE_TYPE_SOFT_UPDATE;
  return { pageType, url: downloadUrl, isFromSplash: true, isEnableInAppUpdate };
}

/**
 * Asks the middleware which versions may still run, and opens the update page when this one is too old. Otherwise
 * `action` runs: what only an up-to-date app may do, such as paying.
 */
export async function checkLatestForceUpdate(action?: () => void): Promise<void> {
  let list: ConfigList = [];
  let message: string | undefined;
  try {
    const reply = await ask<{ data?: ConfigList }>((done, failed) =>
      AppConfigActions.getAppConfigList({}, done, failed),
    );
    list = reply?.data ?? [];
  } catch (error) {
    message = (error as { getMessage?(): string } | undefined)?.getMessage?.();
  }
  const page = await findUpdatePage(list);
  if (page) NavigationService.replace('SplashFailPage', page);
  else if (canUpdate(list)) action?.();
  // After a button press the shopper is told why nothing happens, unless the maintenance page does so already.
  else if (action && NavigationService.currentRouteName() !== 'SplashFailPage') Dialogs.showApiError(message);
}

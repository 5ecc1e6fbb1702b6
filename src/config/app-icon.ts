import { Platform } from 'react-native';
import { androidApiLevel } from '@/platform/device';
import { DynamicIcon, defaultAppIcon } from '@/platform/launcher-icon';
import { LocalStorage, StorageKey } from '@/store/local-storage';
/**
 * The icons that the phone apps are built with: by market, occasion and year. None may ever go: after the update a phone
 * that uses it would have no icon to open the app by.
 */
import appIconKeys from './app-icon-keys.json';

/** The app's icon on the phone's home screen, which follows seasons and campaigns. */
export const AppIcon = {
  /** A key that the app has no icon for restores the default one. Never fails. */
  async setAppIcon(key: string): Promise<void> {
    if (!appIconKeys.includes(key)) return AppIcon.setAppIcon(defaultAppIcon);
    try {
      const current = await DynamicIcon.getAppIcon();
      if (!current) return;
      const chosen = (await AppIcon.getAppIconName()) ?? defaultAppIcon;
      // A second exchange while the app runs would leave two icons on Android, so it waits until the app is opened anew.
      const next = Platform.OS === 'android' && current !== chosen ? chosen : key;
      await LocalStorage.saveItem(StorageKey.DYNAMIC_ICON_PREVIOUS_APP_ICON, next);
      // iPhones tell the shopper of each change, even to the same icon.
      if (next !== current) await DynamicIcon.setAppIcon(next);
    } catch {
      // The icon stays as it is.
    }
  },

  getAppIconName: (): Promise<string | null> => LocalStorage.getItem(StorageKey.DYNAMIC_ICON_PREVIOUS_APP_ICON),

  isSDK29Above: (): boolean => (androidApiLevel() ?? 0) >= 29,
};

import { Platform } from 'react-native';
import { androidApiLevel } from '@/platform/device';
import { DynamicIcon } from '@/platform/launcher-icon';
import { LocalStorage, StorageKey } from '@/store/local-storage';
import { appIconKeys, defaultAppIcon } from './app-icon-keys';

/** The app's icon on the phone's home screen, which follows seasons and campaigns. */
export const AppIcon = {
  /** A key that the app has no icon for restores the default one. Never fails. */
  async setAppIcon(key: string): Promise<void> {
    if (!appIconKeys.includes(key)) return AppIcon.setAppIcon(defaultAppIcon);
    try {
      await LocalStorage.saveItem(StorageKey.DYNAMIC_ICON_PREVIOUS_APP_ICON, key);
      DynamicIcon.setAppIcon(key);
      if (Platform.OS === 'android') DynamicIcon.androidDisableAllIcon(appIconKeys.filter((other) => other !== key));
    } catch {
      // The icon stays as it is.
    }
  },

  getAppIconName: (): Promise<string | null> => LocalStorage.getItem(StorageKey.DYNAMIC_ICON_PREVIOUS_APP_ICON),

  isSDK29Above: (): boolean => (androidApiLevel() ?? 0) >= 29,
};

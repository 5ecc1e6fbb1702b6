import { Platform } from 'react-native';

/** The icon that the app is installed with. iPhones have no name for it. */
export const defaultAppIcon = 'APP_ICON_DEFAULT';

/** The icon on the phone's home screen: one of those that `scripts/app-icon/` adds to the native projects. */
export const DynamicIcon = {
  /**
   * The icon that shows. Android only tells by which icon the running app was opened: nothing after a link, and still
   * the former one after a change.
   */
  async getAppIcon(): Promise<string | undefined> {
    const { getAppIconName } = await import('expo-alternate-app-icons');
    return getAppIconName() ?? (Platform.OS === 'ios' ? defaultAppIcon : undefined);
  },

  /** Android removes the icon by which the running app was opened in exchange. */
  async setAppIcon(key: string): Promise<void> {
    const { setAlternateAppIcon } = await import('expo-alternate-app-icons');
    await setAlternateAppIcon(Platform.OS === 'ios' && key === defaultAppIcon ? null : key);
  },
};

import { Platform } from 'react-native';

/** Android's in-app update. */
export const InAppUpdate = {
  /**
   * Opens the store's page over the app, which downloads and installs the new version; when that fails later, the app's
   * own page in the store opens. False when it cannot start, as in an app that was not installed from the store.
   */
  checkUpdate: async (): Promise<boolean> => {
    if (Platform.OS !== 'android') return false;
    try {
      const { startUpdate } = await import('expo-in-app-updates');
      // The other kind downloads in the background and then restarts the app, whatever the shopper is doing.
      return await startUpdate(true);
    } catch {
      return false;
    }
  },
};

import * as Application from 'expo-application';
import Constants from 'expo-constants';

// Browsers install nothing: there the values come from the build's configuration.

export const appVersion = (): string => Application.nativeApplicationVersion ?? Constants.expoConfig?.version ?? '';
export const appName = (): string => Application.applicationName ?? Constants.expoConfig?.name ?? '';
/** Whether the build has a key for Google's maps, which Android needs. */
export const hasGoogleMaps = (): boolean => Boolean(Constants.expoConfig?.extra?.hasGoogleMaps);
/** Increases with every build; 0 where nothing is installed. */
export const buildNumber = (): number => Number.parseInt(Application.nativeBuildVersion ?? '', 10) || 0;

import { NativeModules, Platform } from 'react-native';
import { osVersion } from './device';

/** The operating system in the backends' format: "iOS/17.4" or "Android/13". */
export const operatingSystem = (): string => `${Platform.OS === 'ios' ? 'iOS' : 'Android'}/${osVersion()}`;

/** Android's own requests (downloads, pages) get the app's user agent too, where the build has the module for it. */
export function setNativeUserAgent(text: string): void {
  if (Platform.OS === 'android') NativeModules.UserAgentModule?.setUserAgent?.(text);
}

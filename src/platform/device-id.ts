import * as Application from 'expo-application';
import { Platform } from 'react-native';
import { KeyValue } from './key-value';

const storageKey = 'DEVICE_ID';

/** Browsers and phones without an id of their own get one that stays until the app's data are cleared. */
async function keptId(): Promise<string> {
  const kept = await KeyValue.read(storageKey);
  if (kept) return kept;
  const id = `${Date.now().toString(36)}-${Math.random().toString(36).slice(2, 12)}`;
  await KeyValue.write(storageKey, id);
  return id;
}

/** Tells this device from others, the same text at every start. */
export async function getDeviceId(): Promise<string> {
  if (Platform.OS === 'android') return Application.getAndroidId() || keptId();
  if (Platform.OS === 'ios') return (await Application.getIosIdForVendorAsync()) || keptId();
  return keptId();
}

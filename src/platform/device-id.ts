import * as Application from 'expo-application';
import { Platform } from 'react-native';
import { KeyValue } from './key-value';

const storageKey = 'DEVICE_ID';

async function ownId(): Promise<string | null> {
  if (Platform.OS === 'android') return Application.getAndroidId();
  return Platform.OS === 'ios' ? Application.getIosIdForVendorAsync() : null;
}

/**
 * Browsers have no id, so a random one is stored until the shopper clears the site's data. Where nothing can be stored,
 * each start draws a new one.
 */
async function findId(): Promise<string> {
  const known = (await ownId()) || (await KeyValue.read(storageKey).catch(() => null));
  if (known) return known;
  const drawn = `${Date.now().toString(36)}-${Math.random().toString(36).slice(2, 12)}`;
  await KeyValue.write(storageKey, drawn).catch(() => undefined);
  return drawn;
}

let id: Promise<string> | undefined;

/** Identifies this device, by the same text at every start. */
export function deviceId(): Promise<string> {
  id ??= findId();
  return id;
}

import { Platform } from 'react-native';
import { notificationsGranted } from '@/platform/notification-permission';
import { LocalStorage, StorageKey } from '@/store/local-storage';
import { NotificationActions } from '@/store/notification/actions';
import { currentStore } from './current-store';

/** Tells the current market about this phone. The shopper's own choice holds as long as the phone allows messages. */
export async function registerPushToken(): Promise<void> {
  const token = await LocalStorage.getItem(StorageKey.APP_PUSH_DEVICE_TOKEN);
  if (!token) return;
  const chosen = await LocalStorage.getItem(StorageKey.APP_PUSH_STATUS);
  const receive = (await notificationsGranted()) && (chosen === null || chosen === 'true');
  await LocalStorage.saveItem(StorageKey.APP_PUSH_STATUS, receive);
  const tokenType = Platform.OS === 'ios' ? 'apns' : 'gcm';
  currentStore.get()?.dispatch(NotificationActions.registerToken(tokenType, token, receive));
}

import { Platform } from 'react-native';
import { notificationsGranted } from '@/platform/notification-permission';
import { NotificationService } from '@/platform/notifications';
import { dispatch } from '@/store/current-store';
import { LocalStorage, StorageKey } from '@/store/local-storage';
import { NotificationActions } from '@/store/notification/actions';
import { HuaweiDevice } from './huawei-device';

/**
 * Registers this phone with the current market. The shopper's own choice applies as long as the phone allows messages.
 */
export async function registerPushToken(): Promise<void> {
  const token = await LocalStorage.getItem(StorageKey.APP_PUSH_DEVICE_TOKEN);
  if (!token) return;
  const chosen = await LocalStorage.getItem(StorageKey.APP_PUSH_STATUS);
  const receive = (await notificationsGranted()) && (chosen === null || chosen === 'true');
  await LocalStorage.saveItem(StorageKey.APP_PUSH_STATUS, receive);
  const tokenType = Platform.OS === 'ios' ? 'apns' : 'gcm';
  dispatch(NotificationActions.registerToken(tokenType, token, receive));
}

/**
 * Asks the phone for its token and registers it. Phones without Google's services have none: their registration stays
 * as it is.
 */
export async function fetchPushToken(receive: boolean): Promise<void> {
  if (HuaweiDevice.isHuaweiDevice()) {
    await LocalStorage.saveItem(StorageKey.APP_PUSH_STATUS, receive);
    return;
  }
  await NotificationService.Configure(async ({ token }) => {
    if (!token) return;
    await LocalStorage.saveItem(StorageKey.APP_PUSH_DEVICE_TOKEN, token);
    await registerPushToken();
  });
}

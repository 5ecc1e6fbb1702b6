import { InsiderTracker } from '@/analytics/insider-tracker';
import { fetchPushToken } from '@/config/push-registration';
import { notificationsGranted } from '@/platform/notification-permission';
import { LocalStorage, StorageKey } from '@/store/local-storage';

/** Phones change their push token, and their owners the permission: each start reports both to the shop. */
export async function renewPushToken(): Promise<void> {
  const hasDeclined = (await LocalStorage.getItem(StorageKey.APP_PUSH_STATUS)) === 'false';
  const receive = !hasDeclined && (await notificationsGranted());
  InsiderTracker.setupInsiderPushOption(receive);
  await fetchPushToken(receive);
}

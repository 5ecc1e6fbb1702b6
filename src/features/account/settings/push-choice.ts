import { InsiderTracker } from '@/analytics/insider-tracker';
import { HuaweiDevice } from '@/config/huawei-device';
import { fetchPushToken, registerPushToken } from '@/config/push-registration';
import { Permissions } from '@/flows/permissions';
import { LocalStorage, StorageKey } from '@/store/local-storage';

const isAllowed = () => new Promise<boolean>((resolve) => void Permissions.checkNotificationPermission(resolve));

/** Messages come only while both the phone and the shopper allow them. */
export const receivesPush = async (): Promise<boolean> =>
  (await isAllowed()) && (await LocalStorage.getItem(StorageKey.APP_PUSH_STATUS)) === 'true';

const askThePhone = () =>
  new Promise<boolean>((resolve) => {
    Permissions.requestNotificationPermission(
      () => resolve(true),
      () => resolve(false),
    );
  });

/**
 * Stores the shopper's choice and informs the services that send messages. Returns the actual state: the phone may
 * refuse.
 */
export async function choosePush(isWanted: boolean): Promise<boolean> {
  const receive = isWanted && (await askThePhone());
  await LocalStorage.saveItem(StorageKey.APP_PUSH_STATUS, receive);
  InsiderTracker.setupInsiderPushOption(receive);
  if (HuaweiDevice.isHuaweiDevice()) return receive;
  if (await LocalStorage.getItem(StorageKey.APP_PUSH_DEVICE_TOKEN)) await registerPushToken();
  else await fetchPushToken(receive);
  return receive;
}

/** Registers the phone again, so that messages come in the new language. The shopper's choice stays. */
export async function renewPushRegistration(): Promise<void> {
  await fetchPushToken(await receivesPush());
  InsiderTracker.setupInsiderPushOption(await receivesPush());
}

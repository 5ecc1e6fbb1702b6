import { InsiderTracker } from '@/analytics/insider-tracker';
import { fetchPushToken } from '@/config/push-registration';
import { Permissions } from '@/flows/permissions';

/** Reports the shopper's answer to all services that send messages. */
export function setUpNotifications(isGranted: boolean): void {
  if (isGranted) InsiderTracker.initInsider();
  Permissions.requestIDFAPermission();
  InsiderTracker.setupInsiderPushOption(isGranted);
  fetchPushToken(isGranted);
}

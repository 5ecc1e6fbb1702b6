import { InsiderTracker } from '@/analytics/insider-tracker';
import { fetchPushToken } from '@/config/push-registration';
import { Permissions } from '@/flows/permissions';

/** Tells everyone who sends messages what the shopper has answered. */
export function setUpNotifications(isGranted: boolean): void {
  if (isGranted) InsiderTracker.initInsider();
  Permissions.requestIDFAPermission();
  InsiderTracker.setupInsiderPushOption(isGranted);
  fetchPushToken(isGranted);
}

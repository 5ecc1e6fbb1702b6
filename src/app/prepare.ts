import { CrashReporting } from '@/analytics/crash-reporting';
import { GO_GREEN_KEY } from '@/navigation/sign-in';
import { NotificationService } from '@/platform/notifications';
import { LocalStorage } from '@/store/local-storage';
import { store } from './store';
import { initStoreServices } from './store-services';

let isPrepared = false;

/** What comes before the first request and the first screen, whichever is first. */
export function prepareApp(): void {
  if (isPrepared) return;
  isPrepared = true;
  NotificationService.createChannel('Tolvary channel');
  CrashReporting.init();
  // Links of an earlier run are no longer waited for.
  LocalStorage.saveItem('REGI', '');
  LocalStorage.saveItem(GO_GREEN_KEY, '');
  initStoreServices(store);
}

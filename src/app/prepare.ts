import { CrashReporting } from '@/analytics/crash-reporting';
import { GO_GREEN_KEY } from '@/navigation/sign-in';
import { NotificationService } from '@/platform/notifications';
import { LocalStorage } from '@/store/local-storage';
import { store } from './store';
import { initStoreServices } from './store-services';

let isPrepared = false;

/** Runs once, before the first request and the first screen, whichever comes first. */
export function prepareApp(): void {
  if (isPrepared) return;
  isPrepared = true;
  NotificationService.createChannel('Tolvary channel');
  NotificationService.showWhileOpen();
  CrashReporting.init();
  // Links of an earlier run that still waited for a sign-in are dropped.
  LocalStorage.saveItem('REGI', '');
  LocalStorage.saveItem(GO_GREEN_KEY, '');
  initStoreServices(store);
}

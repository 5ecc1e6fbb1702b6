import { Dialogs } from '@/alerts/dialogs';
import { SPLASH_FAIL_PAGE_TYPE_MAINTENANCE } from '@/navigation/fail-page-types';
import { NavigationService } from '@/navigation/navigation-service';
import type { NetworkError } from '@/network/network-error';
import { AppConfigActions } from '@/store/app-config/actions';
import { store } from '../store';
import { AppStatusTypes, appStatus } from './app-status';
import { openMain } from './open-shop';

function go(info?: { isMaintenance?: boolean }): void {
  if (info?.isMaintenance) {
    NavigationService.replace('SplashFailPage', { pageType: SPLASH_FAIL_PAGE_TYPE_MAINTENANCE, isFromSplash: true });
    return;
  }
  const isFailing = NavigationService.currentRouteName() === 'SplashFailPage';
  if (isFailing && appStatus === AppStatusTypes.initing_maintenance) {
    NavigationService.reset({ index: 0, routes: [{ name: 'SplashPage' }] });
  } else if (isFailing && appStatus === AppStatusTypes.maintenance) {
    openMain();
  } else {
    store.dispatch(AppConfigActions.getBuConfig());
  }
}

/**
 * Asks whether the shop is open and acts on the answer: the fail page comes, or goes and leaves the shopper where the
 * start was broken off; a shop that was open all along reloads its configuration. Runs when the app comes back to the
 * foreground and when the shopper tries again; `onDone` runs after either answer.
 */
export function checkMaintenance(onDone?: () => void): void {
  const onFailure = (error?: NetworkError) => {
    Dialogs.showApiError(error?.getMessage() ?? '', { onOneBtnPress: () => undefined });
    onDone?.();
  };
  const onSuccess = (info?: { isMaintenance?: boolean }) => {
    go(info);
    onDone?.();
  };
  store.dispatch(AppConfigActions.getMaintenanceInfo(onSuccess, onFailure));
}

import { wasAnswered } from '@/basics/outcome';
import { showFailure } from '@/flows/show-failure';
import { SPLASH_FAIL_PAGE_TYPE_MAINTENANCE } from '@/navigation/fail-page-types';
import { Interruptions } from '@/navigation/interruptions';
import { NavigationService } from '@/navigation/navigation-service';
import type { MaintenanceInfo } from '@/records/app-config';
import { AppConfigActions } from '@/store/app-config/actions';
import { ask } from '@/store/ask';
import { store } from '../store';
import { AppStatusTypes, appStatus } from './app-status';
import { resetToHome, restart } from './open-shop';

export async function isUnderMaintenance(): Promise<boolean> {
  const info = await ask<MaintenanceInfo | undefined>(AppConfigActions.getMaintenanceInfo);
  return String(info?.isMaintenance) === 'true';
}

function reopen(): void {
  const isFailing = NavigationService.currentRouteName() === 'SplashFailPage';
  if (isFailing && appStatus === AppStatusTypes.initing_maintenance) restart();
  else if (isFailing && appStatus === AppStatusTypes.maintenance) resetToHome();
  else store.dispatch(AppConfigActions.getBuConfig());
}

/**
 * Asks whether the shop is open and acts on the answer: opens the fail page, or closes it and continues where the start
 * was interrupted; a shop that was open all along reloads its configuration. Rejects when there is no answer. Runs when
 * the app returns to the foreground and when the shopper tries again.
 */
export async function checkMaintenance(): Promise<void> {
  if (!(await isUnderMaintenance())) reopen();
  else if (Interruptions.areWelcome()) {
    NavigationService.replace('SplashFailPage', { pageType: SPLASH_FAIL_PAGE_TYPE_MAINTENANCE, isFromSplash: true });
  } else Interruptions.whenWelcome(checkMaintenanceOnReturn);
}

/** For a check that the shopper did not ask for: without an answer there is nothing to tell. */
export function checkMaintenanceOnReturn(): void {
  checkMaintenance().catch((failure) => {
    if (wasAnswered(failure) && Interruptions.areWelcome()) showFailure(failure);
  });
}

import { FaEventLog } from '@/analytics/fa-event-log';
import { resendAgreement } from '@/features/welcome';
import { declineVersion } from '@/flows/force-update';
import { NavigationService } from '@/navigation/navigation-service';
import { store } from '../store';
import { forgetMember } from './forget-member';
import { signInFromPreviousApp } from './previous-sign-in';

/** Closes everything that is open and goes to the home page. */
export const resetToHome = () => NavigationService.reset({ index: 0, routes: [{ name: 'Main' }] });

/** Closes everything that is open and runs the start again. */
export const restart = () => NavigationService.reset({ index: 0, routes: [{ name: 'SplashPage' }] });

/** The shopper skips an update: the page below the update page, or the start, continues. */
export function declineUpdate(version?: string): void {
  declineVersion(version);
  const routes = NavigationService.navigationRef.current?.getRootState()?.routes ?? [];
  if (routes.length > 1) NavigationService.goBack();
  else restart();
}

/** The end of every start but the first. */
export async function openShop(): Promise<void> {
  const isMigration = await signInFromPreviousApp();
  resetToHome();
  // The reports count the shoppers who start as usual.
  if (!isMigration) {
    const { language, region } = store.getState().store;
    FaEventLog.sendSplashScreenSelectedLangueEventLog(language);
    FaEventLog.sendSplashScreenSelectedRegionEventLog(region);
  }
  // A sign-out that failed at the beginning of the start is tried once more.
  forgetMember();
  resendAgreement();
}

import { FaEventLog } from '@/analytics/fa-event-log';
import { resendAgreement } from '@/features/welcome';
import { NavigationService } from '@/navigation/navigation-service';
import { store } from '../store';
import { hasBeenAvailable } from './app-status';
import { forgetMember } from './forget-member';
import { signInFromPreviousApp } from './previous-sign-in';

/** Closes everything that is open and goes to the home page. */
export const openMain = () => NavigationService.reset({ index: 0, routes: [{ name: 'Main' }] });

/** Closes everything that is open and runs the start again. */
export const restart = (params?: { isUpdateDeclined: boolean }) =>
  NavigationService.reset({ index: 0, routes: [{ name: 'SplashPage', params }] });

/** The shopper skips an update: whatever the update page interrupted continues. */
export function declineUpdate(): void {
  const routes = NavigationService.navigationRef.current?.getRootState()?.routes;
  if (routes?.at(-2)?.name === 'RegionConfirm') NavigationService.goBack();
  else if (hasBeenAvailable) openMain();
  else restart({ isUpdateDeclined: true });
}

/** The end of every start but the first. */
export async function openShop(): Promise<void> {
  await signInFromPreviousApp();
  openMain();
  const { language, region } = store.getState().store;
  FaEventLog.sendSplashScreenSelectedLangueEventLog(language);
  FaEventLog.sendSplashScreenSelectedRegionEventLog(region);
  // A sign-out that failed at the beginning of the start is tried once more.
  forgetMember();
  resendAgreement();
}

import { FaEventLog } from '@/analytics/fa-event-log';
import { NavigationService } from '@/navigation/navigation-service';
import { store } from '../store';
import { forgetMember } from './forget-member';
import { signInFromPreviousApp } from './previous-sign-in';

/** Leaves everything that is open and goes to the home page. */
export const openMain = () => NavigationService.reset({ index: 0, routes: [{ name: 'Main' }] });

/** The end of every start but the first. */
export async function openShop(): Promise<void> {
  await signInFromPreviousApp();
  openMain();
  const { language, region } = store.getState().store;
  FaEventLog.sendSplashScreenSelectedLangueEventLog(language);
  FaEventLog.sendSplashScreenSelectedRegionEventLog(region);
  // A sign-out that failed at the beginning of the start is tried once more.
  forgetMember();
}

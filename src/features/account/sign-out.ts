import { InsiderStringKey } from '@/analytics/insider-string-key';
import { InsiderTracker } from '@/analytics/insider-tracker';
import { NavigationService } from '@/navigation/navigation-service';
import { AppConfigActions } from '@/store/app-config/actions';
import { ask } from '@/store/ask';
import { currentStore, dispatch } from '@/store/current-store';
import { LoginActions } from '@/store/login/actions';

/** Signs the member out and restarts the home for a guest. When it fails they are still signed in. */
export async function signOut(): Promise<void> {
  const baseSiteId = currentStore.region();
  // The middleware is only informed: the sign-out does not depend on it.
  await ask((done, failed) => LoginActions.customerLogoutApi({}, done, failed)).catch(() => undefined);
  await ask((done, failed) => LoginActions.deleteLogout({ baseSiteId, fields: 'DEFAULT' }, done, failed));

  dispatch(AppConfigActions.setFirstClickDigitalReceipt(false));
  dispatch(LoginActions.setAfterLoginToPage());
  dispatch(LoginActions.clearUserTokenAndProfile({ baseSiteId }));
  // The logout creates the guest's bag when it ends.
  dispatch(LoginActions.clearUserAllInfo({ baseSiteId, skipCreateCart: true }));
  InsiderTracker.setMemberProfileCustomAttribute();
  // Whoever closes the app as soon as a guest's home shows must not be signed in at the next start.
  await currentStore.get()?.flush?.();
  NavigationService.reset({ index: 0, routes: [{ name: 'Main' }] });
  InsiderTracker.sendEvent(InsiderStringKey.logout);
}

import { visitStartTime } from '@/platform/visit';
import { MemberSession } from '@/session/member-session';
import { LoginActions } from '@/store/login/actions';
import { signInTime } from '@/store/login/sign-in-time';
import { store } from '../store';

let isUnderWay = false;

/**
 * Signs out a member who did not ask to stay signed in after an earlier visit, and a temporary customer who left their
 * form unfinished.
 */
export async function forgetMember(): Promise<void> {
  const began = await visitStartTime();
  const { user, store: market } = store.getState();
  const baseSiteId = market.region;
  const token = MemberSession.getUser();
  if (isUnderWay || !user.user || !token || !baseSiteId) return;
  if ((user.rememberMe || signInTime(token) >= began) && !token.tempCustomer) return;
  isUnderWay = true;
  // A failed sign-out leaves the member signed in; the next start tries again.
  const end = () => {
    isUnderWay = false;
  };
  const clear = () => {
    end();
    store.dispatch(LoginActions.clearUserTokenAndProfile({ baseSiteId }));
  };
  const logOut = () => store.dispatch(LoginActions.deleteLogout({}, clear, end));
  store.dispatch(LoginActions.customerLogoutApi({}, logOut, end));
}

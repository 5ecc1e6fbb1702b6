import { visitStartTime } from '@/platform/visit';
import type { TokenRecord } from '@/records/member';
import { LoginActions } from '@/store/login/actions';
import { signInTime } from '@/store/login/sign-in-time';
import { store } from '../store';

let isUnderWay = false;

/**
 * Signs out a member who did not ask to stay signed in after an earlier visit, and a temporary customer who left their
 * form unfinished: in every market, because the next start may be in another one.
 */
export async function forgetMember(): Promise<void> {
  const began = await visitStartTime();
  const { user, store: market } = store.getState();
  const baseSiteId = market.region;
  if (isUnderWay || !baseSiteId) return;
  const isOver = (token: TokenRecord | null | undefined) =>
    token && (token.tempCustomer || !(user.rememberMe || signInTime(token) >= began));
  for (const [other, token] of Object.entries(user.user ?? {})) {
    if (other !== baseSiteId && isOver(token)) {
      store.dispatch(LoginActions.clearUserTokenAndProfile({ baseSiteId: other }));
    }
  }
  if (!isOver(user.user?.[baseSiteId])) return;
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

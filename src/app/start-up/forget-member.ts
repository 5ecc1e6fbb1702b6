import { MemberSession } from '@/session/member-session';
import { CartActions } from '@/store/cart/actions';
import { LoginActions } from '@/store/login/actions';
import { store } from '../store';

let isUnderWay = false;

/** Signs a member out who did not ask to stay signed in, and gives them a guest's empty bag. */
export function forgetMember(): void {
  const { user, store: market } = store.getState();
  const baseSiteId = market.region;
  if (isUnderWay || !user.user || !MemberSession.isLogin() || !baseSiteId || user.rememberMe) return;
  isUnderWay = true;
  // A failed sign-out leaves the member signed in; the next start tries again.
  const end = () => {
    isUnderWay = false;
  };
  const clear = () => {
    end();
    store.dispatch(LoginActions.clearUserTokenAndProfile({ baseSiteId }));
    store.dispatch(CartActions.createCart({}));
  };
  const logOut = () => store.dispatch(LoginActions.deleteLogout({}, clear, end));
  store.dispatch(LoginActions.customerLogoutApi({}, logOut, end));
}

import type { LinkTarget } from '@/navigation/features';
import { NavigationService } from '@/navigation/navigation-service';
import { passwordPage } from '@/navigation/sign-in';
import { MemberSession } from '@/session/member-session';

/** The id is the route to open afterwards. A signed-in member gets their account instead of a second sign-in. */
const toSignIn = (token: string, page: () => 'Registers' | 'Login' | 'Login_HK'): LinkTarget => ({
  token,
  open: (screenName) =>
    MemberSession.isLogin()
      ? NavigationService.navigate('Account')
      : NavigationService.navigate(page(), screenName ? { screenName } : {}),
});

/** A friend's invitation: the id is their referral code. */
const invitation: LinkTarget = {
  token: 'REGI',
  async open(inviteCode) {
    if (MemberSession.isLogin()) return NavigationService.navigate('Account');
    const { openSignUp } = await import('./registration-entries');
    openSignUp({ inviteCode });
  },
};

export const signInLinks = [toSignIn('LOGIN', passwordPage), toSignIn('SIGNUP', () => 'Registers'), invitation];

import { findLink, type LinkContext, type LinkTarget } from '@/navigation/features';
import { NavigationService } from '@/navigation/navigation-service';
import { passwordPage } from '@/navigation/sign-in';
import { isTab } from '@/navigation/tabs';
import { MemberSession } from '@/session/member-session';

/**
 * What a link may open after the sign-in. Anybody can write one, and on other pages it would tell false news: "Your card
 * was not paid".
 */
const mayFollow = (name: string) =>
  isTab(name) || ['GoGreenWebView', 'RedemptionCentreHome', 'DeepLink'].includes(name);

/** For a member who is signed in already. */
const openAccount = (context: LinkContext) => findLink('ACCOUNT')?.open('', {}, context);

/** The id is the route to open afterwards. A signed-in member gets their account instead of a second sign-in. */
const toSignIn = (token: string, page: () => 'Registers' | 'Login' | 'Login_HK'): LinkTarget => ({
  token,
  open(screenName, _query, context) {
    if (MemberSession.isLogin()) return openAccount(context);
    // Returning to a page that is open would close the form above it, which a guest may have filled in.
    const opensAbove = context.isFromOutside && NavigationService.currentRouteName() !== page();
    const open = opensAbove ? NavigationService.push : NavigationService.navigate;
    return open(page(), mayFollow(screenName) ? { screenName } : {});
  },
});

/** A friend's invitation: the id is their referral code. */
const invitation: LinkTarget = {
  token: 'REGI',
  async open(inviteCode, _query, context) {
    if (MemberSession.isLogin()) return openAccount(context);
    const { openSignUp } = await import('./registration-entries');
    openSignUp({ inviteCode });
  },
};

export const signInLinks = [toSignIn('LOGIN', passwordPage), toSignIn('SIGNUP', () => 'Registers'), invitation];

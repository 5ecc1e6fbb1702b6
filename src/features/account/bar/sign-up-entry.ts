import { InsiderStringKey } from '@/analytics/insider-string-key';
import { InsiderTracker } from '@/analytics/insider-tracker';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { marketFacts } from '@/config/market-facts';
import { NavigationService } from '@/navigation/navigation-service';
import { askToSignIn } from '@/navigation/sign-in';
import { dispatch } from '@/store/current-store';
import { LoginActions } from '@/store/login/actions';

/** The sign-in ends on the Account tab. */
export function openSignIn(): void {
  dispatch(LoginActions.setBackToHomeStatus(false));
  askToSignIn(null, { screenName: 'Account' });
}

/** The first page of the market's registration. Hong Kong's is reached through its sign-in. */
export function handleSignup(): void {
  InsiderTracker.sendEvent(InsiderStringKey.registerStart);
  dispatch(LoginActions.setBackToHomeStatus(false));
  const { hasPointrove, offersCardFirst, joinsByMobile } = marketFacts();
  const isCombined = BuConfigFlags.isCombinSigninFlow();
  if (hasPointrove) openSignIn();
  else if (isCombined && offersCardFirst) NavigationService.push('SignUpLanding_SG');
  else if (isCombined || joinsByMobile) NavigationService.push('VerifyMobile', { signType: 1, formStep: 0 });
  else NavigationService.navigate('JoinNowPresent');
}

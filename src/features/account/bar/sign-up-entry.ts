import { InsiderStringKey } from '@/analytics/insider-string-key';
import { InsiderTracker } from '@/analytics/insider-tracker';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { NavigationService } from '@/navigation/navigation-service';
import { askToSignIn } from '@/navigation/sign-in';
import { MemberSession } from '@/session/member-session';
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
  const { isOfCountry } = MemberSession;
  const isCombined = BuConfigFlags.isCombinSigninFlow();
  if (isOfCountry('HK')) openSignIn();
  else if (isCombined && isOfCountry('SG')) NavigationService.push('SignUpLanding_SG');
  else if (isCombined || isOfCountry('VN')) NavigationService.push('VerifyMobile', { signType: 1, formStep: 0 });
  else NavigationService.navigate('JoinNowPresent');
}

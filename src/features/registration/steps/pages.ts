import { NavigationService } from '@/navigation/navigation-service';
import type { RouteName } from '@/navigation/routes';
import { countSignInPages } from '@/navigation/sign-in';

export const CODE_PAGE = 'join_now_register_with_card_sms_verification';
export const CARD_PAGE = 'join_now_register_with_card_register_member_card';
export const WELCOME_PAGE = 'join_now_register_with_card_register_success';

/** The pages with which a registration can begin. */
const firstPages: RouteName[] = [
  'JoinNow',
  'JoinNowPresent',
  'VerifyMobile',
  CARD_PAGE,
  'SignUp_HK',
  'QX1_FORCE_UPGRADE',
  'SignUpLanding_SG',
  'SignUpMobile_SG',
  'LinkCard',
  // After a restart in the middle of the card's payment.
  'PurchasePage',
];

/** Removes the registration's steps from below the current page: Back must never lead a member into them. */
export function closeSteps(): void {
  const navigator = NavigationService.navigationRef.current;
  const state = navigator?.getRootState();
  const first = state?.routes.findIndex(({ name }) => firstPages.includes(name as RouteName)) ?? -1;
  if (!state || first < 0) return;
  navigator?.resetRoot({
    ...state,
    routes: [...state.routes.slice(0, first), ...state.routes.slice(-1)],
    index: first,
  });
}

/** Cancels the registration for a page of the sign-in, which must not end by returning to one of the steps. */
export function leaveForSignIn(page: 'Login' | 'Login_HK', screenName: string | undefined): void {
  if (countSignInPages(NavigationService.navigationRef.current?.getRootState()) > 0) {
    NavigationService.navigate(page, screenName ? { screenName } : undefined);
  } else {
    closeSteps();
    NavigationService.replace(page, { screenName: screenName || 'Home' });
  }
}

import { NavigationService } from '@/navigation/navigation-service';
import type { RouteName } from '@/navigation/routes';
import { countSignInPages } from '@/navigation/sign-in';
import { isTab } from '@/navigation/tabs';
import { MemberSession, MemberType } from '@/session/member-session';
import { currentStore } from '@/store/current-store';
import type { SignInParams } from '../routes';

/** Results of the beauty tools: they are worked out anew for the member. */
const beautyResults = ['LoginFromGlowscanResultPage', 'LoginFromFoundationFinderResultPage'];
/** Pages that are returned to as they were left. */
const keptPages = /livestream|^(ProductDetailPage|GrabCouponPage|CouponDetailPage)$/i;

const rootState = () => NavigationService.navigationRef.current?.getRootState();
const isOpen = (name: string) => isTab(name) || Boolean(rootState()?.routes.some((route) => route.name === name));

/** A flow that began elsewhere, such as a registration, gives up only its last page. */
const closeSignIn = () => NavigationService.pop(countSignInPages(rootState()) || 1);

/** Returns to the page where it is open. The name may come from a link: one that names no screen opens nothing. */
function goTo(name: string, params?: object): void {
  if (isOpen(name)) NavigationService.navigate(name as 'Home', params);
  else NavigationService.pushNamed(name, params ?? {});
}

/** Opens the page in the sign-in's place. */
function replaceWith(name: string, params: object): void {
  closeSignIn();
  if (NavigationService.currentRouteName() === name) goTo(name, params);
  else NavigationService.pushNamed(name, params);
}

function open(name: RouteName): void {
  closeSignIn();
  NavigationService.navigate(name as 'Home');
}

/** The page that the sign-in began on still lies under it, with its place in the list and what was chosen. */
function returnToStart(): void {
  const { screenState, screenParams } = currentStore.state()?.user ?? {};
  if (!screenState || !screenParams) {
    NavigationService.reset({ index: 0, routes: [{ name: 'Main', params: { screen: 'Home' } }] });
    return;
  }
  closeSignIn();
  if (!isOpen(screenState.name)) goTo(screenState.name, screenParams);
}

/** Leads from the sign-in to the page that was named for afterwards. The first rule that fits counts. */
export function leaveSignIn(screenName: string | undefined, params: SignInParams): void {
  const afterLoginPage = currentStore.state()?.user.afterLoginToPage;
  if (screenName && beautyResults.includes(screenName)) {
    NavigationService.popToTop();
    if (afterLoginPage) goTo(afterLoginPage, { updateResult: true });
  } else if (params.isSkinAnalyzer) {
    open('SkinAnalyzerPage');
  } else if (params.isConfirmRedeem) {
    open('ECouponMain');
  } else if (!screenName) {
    returnToStart();
  } else if (isTab(screenName)) {
    NavigationService.popToTop();
    if (afterLoginPage) goTo(afterLoginPage);
    else goTo(screenName, { signIn: false });
  } else if (screenName === 'my_account_setting_myaccountdetail') {
    replaceWith(screenName, { isFromThankYouPage: true });
  } else if (screenName === 'DeepLink') {
    open(MemberSession.getMemberType() === MemberType.eshopper ? 'Account' : 'orvelleCardQRCodePage');
  } else if (params.hasPayload && screenName !== 'ProductDetailPage') {
    replaceWith(screenName, { ...params.payload });
  } else if (keptPages.test(screenName)) {
    closeSignIn();
    // A product's page cannot be opened without its product.
    if (screenName !== 'ProductDetailPage' || isOpen(screenName)) goTo(screenName);
  } else if (screenName === 'PdpWriteReviewPage') {
    closeSignIn();
  } else {
    replaceWith(screenName, screenName === 'RedemptionCentreHome' ? {} : params);
  }
}

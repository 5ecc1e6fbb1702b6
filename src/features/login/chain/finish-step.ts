import { DeepLink } from '@/navigation/deep-link';
import { NavigationService } from '@/navigation/navigation-service';
import { AfterSignIn, GO_GREEN_KEY } from '@/navigation/sign-in';
import { MemberSession, MemberType } from '@/session/member-session';
import { currentStore, dispatch } from '@/store/current-store';
import { LocalStorage } from '@/store/local-storage';
import { LoginActions } from '@/store/login/actions';
import type { SignInParams } from '../routes';
import { leaveSignIn } from './destinations';

/** The previous page has rendered for the member by then. */
const RESUME_AFTER = 300;
const LINK_AFTER = 100;

const follow = (link: string) => DeepLink.follow(link);

async function followGoGreenLink(): Promise<void> {
  if ((await LocalStorage.getItem(GO_GREEN_KEY)) !== '1') return;
  await LocalStorage.saveItem(GO_GREEN_KEY, '');
  await follow('GO_GREEN_WEBVIEW');
}

/** The product that the guest had asked about. */
function openProduct({ pdp_productCode: productCode, pdp_variantCode: variantCode }: SignInParams): void {
  if (productCode && variantCode) NavigationService.push('ProductDetailPage', { productCode, variantCode });
}

/** The last step of every sign-in and registration: opens `named`, and resumes what the guest had pressed. */
export function finishLoginRegisterFlowHandle(named: string | undefined, params: SignInParams = {}): void {
  // Removed before it runs, so that it runs only once, even when it ends in this step itself.
  const { resume } = AfterSignIn;
  AfterSignIn.resume = null;
  const startedOn = currentStore.state()?.user.screenState?.name;
  // Links are built as texts.
  let screenName = named === 'undefined' ? undefined : named;
  if (!screenName && !resume && params.pdp_productCode && startedOn !== 'ProductDetailPage') screenName = 'Home';

  dispatch(LoginActions.updateMobileLastActive());
  followGoGreenLink();
  const endsOnHome = (screenName || startedOn) === 'Home';
  if (endsOnHome) dispatch(LoginActions.setBackToHomeStatus(true));
  if (MemberSession.isLogin()) dispatch(LoginActions.getUserHashedId({}));
  // Its link explains to members without a card how to get one.
  if (screenName === 'RedemptionCentreHome' && MemberSession.getMemberType() === MemberType.eshopper) {
    screenName = undefined;
    setTimeout(() => follow('REDEMPTIONMAIN'), LINK_AFTER);
  }

  leaveSignIn(screenName, params);
  if (endsOnHome) openProduct(params);
  dispatch(LoginActions.setGoBackPage(null, null));
  // Otherwise a later sign-in, for example after an expired session, would end on that page too.
  dispatch(LoginActions.setAfterLoginToPage());
  if (resume && !params.isSkinAnalyzer) setTimeout(resume, RESUME_AFTER);
}

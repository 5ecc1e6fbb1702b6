/*
 * Carries a Facebook or Apple identity to the backend and acts on the answer. Every request goes
 * through send, which returns the answer together with a complete function, so callers can look at
 * the answer before anything is completed. Depending on it they complete the sign-in, open a page
 * that asks for more, or, for Facebook, resolve with a newcomer whom the page must question. The
 * start object travels through all steps and selects the completion and the events. The backend
 * work runs under an overlay, after the network's own dialog has ended.
 */
import { Dialogs } from '@/alerts/dialogs';
import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { LOGIN_METHOD, UxcamEvents } from '@/analytics/uxcam-events';
import { NavigationService } from '@/navigation/navigation-service';
import { FacebookLogin } from '@/platform/facebook-login';
import { ask } from '@/store/ask';
import { LoginActions } from '@/store/login/actions';
import { underOverlay } from '@/store/under-overlay';
import { completeOnLogin, completeOnRegisters, completeOnVerifyMobile } from '../chain/complete-sign-in';
import { filledGuestBag } from '../chain/guest-bag';
import { recordAppleRegistration } from '../chain/records';
import type { SignInParams } from '../routes';
import { AppleSignInHelper } from './apple-sign-in-helper';
import { type FacebookIdentity, FacebookLoginHelper } from './facebook-login-helper';
import { appleBody, FacebookLoginJson } from './social-bodies';

/** Where a social sign-in began. The pages finish it in their own ways, and report different events. */
export interface SocialStart {
  page: 'Login' | 'Registers' | 'VerifyMobile';
  rememberMe: boolean;
  params: SignInParams;
}

/** What the pages that follow Facebook's answer need to know of the start. */
type FacebookStart = Omit<SocialStart, 'page'>;

/** A Facebook identity whose e-mail address no account has. */
export interface Newcomer extends FacebookIdentity {
  email: string;
}

/**
 * Thrown as a plain text and not as an Error, so a handler must compare the value itself and
 * cannot read a message from it.
 */
const NOT_CONFIRMED = 'RC_R7X1004';

/**
 * The pages that follow Facebook's answer start with the page Registers, so completeOnRegisters
 * finishes their sign-ins too.
 */
const completions = { Login: completeOnLogin, Registers: completeOnRegisters, VerifyMobile: completeOnVerifyMobile };

/**
 * Sends nothing unless the sign-in began on the given page. Callers can therefore list the events
 * of several pages in a row, and at most the matching ones are sent.
 */
function report(start: SocialStart, page: SocialStart['page'], event: string): void {
  if (start.page === page) FaEventLog.sendFAEventLog(event);
}

/** The backend's answer, and the function that completes the sign-in when that answer contains tokens. */
async function send({ page, rememberMe, params }: SocialStart, loginType: 'FACEBOOK' | 'APPLE', body: object) {
  // The guest's bag is fetched before the request and kept for complete, so the completion works
  // with the bag as it was before the sign-in.
  const guestBag = await filledGuestBag();
  const { response } = await ask((done, failed) => LoginActions.postSocialMedia(loginType, body, done, failed));
  // Any status other than 200 ends the attempt here, even another successful one such as 201.
  if (response.status !== 200) throw NOT_CONFIRMED;
  return {
    answer: response.data,
    // Nothing is completed until the caller calls this. An answer that leads to another page
    // simply leaves it uncalled.
    complete: () => completions[page]({ token: response.data, loginType, guestBag, rememberMe, params }),
  };
}

/**
 * The params are spread first, so the explicit values win if params holds a field of the same
 * name.
 */
export function openLinkPage(
  { rememberMe, params }: FacebookStart,
  { accessToken, fbUserId }: FacebookIdentity,
  email: string,
): void {
  NavigationService.push('join_now_register_link_facebook', { ...params, rememberMe, accessToken, fbUserId, email });
}

/** Signs in, or opens the page that the identity needs first. Resolves with a new customer, who is to be asked. */
async function sendFacebook(start: SocialStart, identity: FacebookIdentity, body: object) {
  const { answer, complete } = await send(start, 'FACEBOOK', body);
  // A known customer alone is not enough: without an access token the code goes on to the choice
  // below.
  if (answer.existCustomer && answer.access_token) {
    report(start, 'Login', FaEventName.SIGNUP_PAGE_SIGNUP_WITH_FACEBOOK);
    await complete();
    return undefined;
  }
  report(start, 'Registers', FaEventName.WELCOME_PAGE_SIGNUP_WITH_FACEBOOK);
  const { accessToken, fbUserId } = identity;
  const { rememberMe, params } = start;
  const email = answer.socialMediaUser?.email ?? '';
  // The order matters. An address that an account already has leads to the link page, even if the
  // answer does not include its text. An address without an account returns a newcomer, and no
  // address at all opens RegisterFB, where one can be entered.
  if (answer.existEmail) openLinkPage(start, identity, email);
  else if (email) return { accessToken, fbUserId, email };
  else NavigationService.push('RegisterFB', { accessToken, fbUserId, screenName: params.screenName, rememberMe });
  return undefined;
}

export async function signInWithFacebook(start: SocialStart): Promise<Newcomer | undefined> {
  report(start, 'Login', FaEventName.LOGIN_WITH_FACEBOOK);
  report(start, 'VerifyMobile', FaEventName.SIGNUP_PAGE_SIGNUP_WITH_FACEBOOK);
  if (start.page === 'VerifyMobile') UxcamEvents.signupEvent(LOGIN_METHOD.FACEBOOK);
  // Checked before the login dialog is requested. Resolving with undefined counts as finished, so
  // the caller has no newcomer to show and no failure to handle.
  if (!FacebookLogin.isAvailable()) {
    Dialogs.showLocal('login_facebook_notAvailable');
    return undefined;
  }
  // A cancelled login gives an empty token and a failed one gives undefined. Both are thrown as
  // NOT_CONFIRMED before any request is sent.
  const { accessToken, fbUserId = '' } = await FacebookLoginHelper.LoginFBAccount();
  if (!accessToken) throw NOT_CONFIRMED;
  const body = FacebookLoginJson.FBLoginJson(accessToken, fbUserId);
  return underOverlay(() => sendFacebook(start, { accessToken, fbUserId }, body));
}

/**
 * The answer is treated as after a first sign-in, so this may resolve with a newcomer again, and
 * the caller must be ready to show the question once more.
 */
export const openAccountWithFacebook = (start: SocialStart, who: Newcomer): Promise<Newcomer | undefined> =>
  underOverlay(() =>
    sendFacebook(start, who, FacebookLoginJson.FBAutoCreateAccountJson(who.accessToken, who.fbUserId)),
  );

/** Creates an account for an identity that shares no e-mail address, and signs in to it. */
export function openAccountWithEmail(from: FacebookStart, who: FacebookIdentity, email: string): Promise<void> {
  const body = FacebookLoginJson.FBAutoCreateEmailJson(who.accessToken, who.fbUserId, email);
  const start: SocialStart = { ...from, page: 'Registers' };
  return underOverlay(async () => {
    const { answer, complete } = await send(start, 'FACEBOOK', body);
    // The entered address may belong to an account already. Without a token the shopper is then
    // sent to link that account, with the address passed along; other answers go to the
    // completion.
    if (!answer.access_token && answer.existEmail) openLinkPage(start, who, email);
    else await complete();
  });
}

/** Links the identity to the account with that name and password, and signs in to it. */
export function linkFacebook(from: FacebookStart, who: FacebookIdentity, username: string, password: string) {
  const body = FacebookLoginJson.FBLinKAccountJson(who.accessToken, who.fbUserId, username, password);
  return underOverlay(async () => {
    // The answer is not examined here: whatever comes with status 200 is completed.
    const { complete } = await send({ ...from, page: 'Registers' }, 'FACEBOOK', body);
    await complete();
  });
}

async function sendApple(start: SocialStart, body: object): Promise<void> {
  const { answer, complete } = await send(start, 'APPLE', body);
  // Here the refresh token is the sign of a sign-in, where the Facebook functions look at the
  // access token. Without it, an address that is already in use ends in a dialog that leads to
  // Login with the original params, and nothing is completed.
  if (!answer.refresh_token && answer.existEmail) {
    Dialogs.showLocalWithTitle('login_email_match', 'login_appleLogin_alertMessage', {
      onOneBtnPress: () => NavigationService.navigate('Login', start.params),
    });
    return;
  }
  report(start, 'Login', FaEventName.SIGNUP_PAGE_SIGNUP_WITH_APPLE);
  // On Registers an answer without a refresh token is recorded as a registration, before the
  // completion runs.
  if (!answer.refresh_token && start.page === 'Registers') recordAppleRegistration();
  await complete();
}

export async function signInWithApple(start: SocialStart): Promise<void> {
  report(start, 'Login', FaEventName.LOGIN_WITH_APPLE);
  report(start, 'VerifyMobile', FaEventName.SIGNUP_PAGE_SIGNUP_WITH_APPLE);
  if (start.page === 'VerifyMobile') UxcamEvents.signupEvent(LOGIN_METHOD.APPLE);
  // A cancelled or failed Apple dialog gives undefined instead of an error, and the flow goes on:
  // the names become two nulls and the code an empty text. Facebook's flow stops at this point
  // instead.
  const credential = await AppleSignInHelper.initAppleLogin();
  const names = await AppleSignInHelper.namesOf(credential);
  // Without a credential the backend refuses, with a message that says so.
  const body = appleBody(credential?.user, credential?.authorizationCode ?? '', names);
  await underOverlay(() => sendApple(start, body));
}

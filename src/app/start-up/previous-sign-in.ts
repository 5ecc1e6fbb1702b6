import { FaTracker } from '@/analytics/fa-tracker';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { deviceId } from '@/platform/device-id';
import { forgetPreviousLogin, readPreviousLogin } from '@/platform/previous-login';
import { BiometricLink } from '@/session/biometric-link';
import { MemberSession } from '@/session/member-session';
import { ask } from '@/store/ask';
import { BiometricActions } from '@/store/biometric/actions';
import { LoginActions } from '@/store/login/actions';
import { store } from '../store';

let hasTried = false;

/** For the reports. A failure's message may quote the token. */
const codeOf = (failure: unknown) => ({ code: (failure as { code?: string | number } | undefined)?.code });

/**
 * Signs in whoever was signed in to the previous generation of the app on this phone, with biometrics if they were on
 * there. A failure never stops the start. False when it was not due.
 */
export async function signInFromPreviousApp(): Promise<boolean> {
  if (hasTried || !BuConfigFlags.isAutoLoginFromJ6ToR7Enabled()) return false;
  hasTried = true;
  await tryPreviousSignIn();
  return true;
}

async function tryPreviousSignIn(): Promise<void> {
  const login = await readPreviousLogin();
  const { xToken, enableTouchId } = login?.result ?? {};
  const log = (action: string, error?: { code?: string | number; message?: string }) =>
    FaTracker.logEventAutoLogFromApp2ToApp3({ action, enableTouchId, error });
  log('Get APP2 token', login?.error);
  if (login?.error || !xToken) return;
  // Somebody has signed in since.
  if (MemberSession.isLogin()) return forgetPreviousLogin();

  try {
    await ask((onSuccess, onFailure) => LoginActions.getAuthTokenByApp2Token({ xToken }, onSuccess, onFailure));
  } catch (failure) {
    log('Get APP3 token failure', codeOf(failure));
    return;
  }
  log('Get APP3 token success');
  // Otherwise every start would sign in again, even after the member has signed out.
  forgetPreviousLogin();
  const market = store.getState().store.region;
  store.dispatch(LoginActions.setUserRememberMe(true, market));
  if (!enableTouchId) return;

  const id = await deviceId();
  try {
    const token = await ask((onSuccess, onFailure) =>
      BiometricActions.postLinkBiometric(id, market, onSuccess, onFailure),
    );
    log('Get APP3 touch id token success');
    BiometricLink.keep(token, market);
  } catch (failure) {
    log('Get APP3 touch id token failure', codeOf(failure));
  }
}

import { AfterSignIn, specialHandleCheckLoginFlow } from '@/navigation/sign-in';
import { type PreviousLogin, readPreviousLogin } from '@/platform/previous-login';
import { currentStore, dispatch } from '@/store/current-store';
import { LoginActions } from '@/store/login/actions';
import { finishLoginRegisterFlowHandle } from './finish-step';
import { onPointroveBiometricLogin, onPointroveLogin } from './loyalty-sign-in';

/** The end of every sign-in and registration. Pages that only need a member call `askToSignIn`. */
export const LoginRegisterFlow = {
  finishLoginRegisterFlowHandle,

  // Callers import these directly.
  onPointroveLogin,
  onPointroveBiometricLogin,

  // No screen uses these yet.
  /** What the guest had pressed, to be resumed after the sign-in. */
  setFinishCallback(resume: (() => void) | null): void {
    AfterSignIn.resume = resume;
  },
  getFinishCallback: () => AfterSignIn.resume,

  /** The page that follows the sign-in; without a name, none. */
  setAfterLoginToPage(name?: string): void {
    dispatch(LoginActions.setAfterLoginToPage(name));
  },
  getAfterLoginToPage: () => currentStore.state()?.user.afterLoginToPage,

  updateBackToHomeStatus(isBackToHome: boolean): void {
    dispatch(LoginActions.setBackToHomeStatus(isBackToHome));
  },

  /** Who was signed in to the previous generation of the app on this phone; nothing if nobody was. */
  getApp2LoginInfo(callback: (login?: PreviousLogin) => void): void {
    void readPreviousLogin().then(callback);
  },

  /** For a sign-in page that has just opened: notes the page below it, unless an earlier sign-in page has done so. */
  specialHandleCheckLoginFlow(
    before: Parameters<typeof specialHandleCheckLoginFlow>[0],
    _params?: object | null,
  ): void {
    specialHandleCheckLoginFlow(before, { routes: [{ name: 'Registers' }] });
  },
};

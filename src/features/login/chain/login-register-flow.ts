import { AfterSignIn } from '@/navigation/sign-in';
import { dispatch } from '@/store/current-store';
import { LoginActions } from '@/store/login/actions';
import { finishLoginRegisterFlowHandle } from './finish-step';
import { onPointroveBiometricLogin, onPointroveLogin } from './loyalty-sign-in';

/** What every sign-in and registration ends in. Pages that only need a member call `askToSignIn`. */
export const LoginRegisterFlow = {
  onPointroveLogin,
  onPointroveBiometricLogin,
  finishLoginRegisterFlowHandle,

  setFinishCallback(resume: (() => void) | null): void {
    AfterSignIn.resume = resume;
  },

  /** Goes before a tab that a sign-in names, until it is cleared by a call without a route. */
  setAfterLoginToPage(name?: string): void {
    dispatch(LoginActions.setAfterLoginToPage(name));
  },
};

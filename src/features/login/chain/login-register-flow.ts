import { finishLoginRegisterFlowHandle } from './finish-step';
import { onPointroveBiometricLogin, onPointroveLogin } from './loyalty-sign-in';

/** The end of every sign-in and registration. Pages that only need a member call `askToSignIn`. */
export const LoginRegisterFlow = {
  finishLoginRegisterFlowHandle,

  // Callers import these directly.
  onPointroveLogin,
  onPointroveBiometricLogin,
};

import { finishLoginRegisterFlowHandle } from './finish-step';
import { onPointroveBiometricLogin, onPointroveLogin } from './loyalty-sign-in';

/** What every sign-in and registration ends in. Pages that only need a member call `askToSignIn`. */
export const LoginRegisterFlow = { onPointroveLogin, onPointroveBiometricLogin, finishLoginRegisterFlowHandle };

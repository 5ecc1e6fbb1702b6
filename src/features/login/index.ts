export { BiometricHelper } from './biometric/biometric-helper';
export { LoginRegisterFlow } from './chain/login-register-flow';

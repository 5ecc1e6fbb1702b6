import type { AppleKit } from './apple-sign-in';

const notAvailable = () => Promise.reject(new Error('Sign in with Apple is not available'));

export const appleKit: AppleKit = {
  isSupported: () => false,
  isSimulator: () => false,
  signIn: notAvailable,
  isAuthorised: notAvailable,
};

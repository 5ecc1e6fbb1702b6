import { isProductionBuild } from '@/basics/is-production-build';
import { testSetting } from '@/basics/test-setting';

/** The answers of biometrics and social networks in a test build. Tests set it as the global `signInDoubles`. */
export interface SignInDoubles {
  /** Gives the device a sensor with this result. */
  biometry?: 'recognised' | 'failed' | 'cancelled';
  /** A user id of the network, or "cancelled". */
  facebook?: string;
  /** The same. Gives any device Apple's sign-in. */
  apple?: string;
}

/** Undefined in a build for shoppers: there no setting may make a sign-in succeed. */
export const signInDoubles = (): SignInDoubles | undefined =>
  isProductionBuild() ? undefined : (testSetting('signInDoubles') ?? {});

/** The proof of a user id that the stand-in backend accepts from a network. */
export const proofOf = (userId: string): string => `token-of-${userId}`;

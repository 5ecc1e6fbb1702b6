import { isForShoppers } from '@/basics/is-for-shoppers';
import { testSetting } from './test-setting';

/** What face, finger and social networks answer in a test build. Tests set it as the global `signInDoubles`. */
export interface SignInDoubles {
  /** Gives the device a sensor, which answers so. */
  biometry?: 'recognised' | 'failed' | 'cancelled';
  /** A user id of the network, or "cancelled". */
  facebook?: string;
  /** The same. Gives any device Apple's sign-in. */
  apple?: string;
}

/** Nothing in a build for shoppers: there no setting may let a sign-in succeed. */
export const signInDoubles = (): SignInDoubles | undefined =>
  isForShoppers() ? undefined : (testSetting('signInDoubles') ?? {});

/** What the stand-in backend takes as a network's proof of a user id. */
export const proofOf = (userId: string): string => `token-of-${userId}`;

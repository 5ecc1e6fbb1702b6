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
export function signInDoubles(): SignInDoubles | undefined {
  if (process.env.EXPO_PUBLIC_APP_ENVIRONMENT?.endsWith('_prod')) return undefined;
  return (globalThis as { signInDoubles?: SignInDoubles }).signInDoubles ?? {};
}

/** What the stand-in backend takes as a network's proof of a user id. */
export const proofOf = (userId: string): string => `token-of-${userId}`;

import type { TokenRecord } from './member';

/** Why a sign-in by password has failed: codes of the message catalogue, but for the last. */
export type LoginErrorCode =
  // Nobody has looked at the password.
  | 'general_default_error_message'
  | 'login.400.bad.credentials'
  | 'login.400.user.is.disabled'
  | 'login.400.user.is.disabled.with.time'
  | 'login.400.member.card.status.invalid'
  | 'login.400.attempt.locked'
  | 'login.401'
  | 'login.403'
  | 'Invalid Lastname';

/** Holds tokens when the social identity has signed somebody in. */
export interface SocialLoginAnswer extends TokenRecord {
  /** The identity's e-mail address belongs to an account that is not linked to it. */
  existEmail?: boolean;
  socialMediaUser?: { email?: string };
}

/** What the load of a session found: the member's bag, and the guest's that may be merged into it. */
export interface LoadedSession {
  response: '200';
  cartId?: string;
  oldCartGuid?: string;
  oldCartTotalUnitCount: number;
}

/** Percent-encoded. The mark is for the compiler, so that only `encodeCredentials` makes them. */
export type EncodedCredentials = { username: string; password: string } & { readonly isEncoded: true };

import type { TokenRecord } from './member';

/** Why a sign-in by password has failed: codes of the message catalogue, but for the last. */
export type LoginErrorCode =
  // The password was not checked at all.
  | 'general_default_error_message'
  | 'login.400.bad.credentials'
  | 'login.400.user.is.disabled'
  | 'login.400.user.is.disabled.with.time'
  | 'login.400.member.card.status.invalid'
  | 'login.400.attempt.locked'
  | 'login.401'
  | 'login.403'
  | 'Invalid Lastname';

/** Contains tokens when the social identity has signed somebody in. */
export interface SocialLoginAnswer extends TokenRecord {
  /** The identity's e-mail address belongs to an account that is not linked to it. */
  existEmail?: boolean;
  socialMediaUser?: { email?: string };
}

/** The result of loading a session: the member's bag, and the guest's that may be merged into it. */
export interface LoadedSession {
  response: '200';
  cartId?: string;
  oldCartGuid?: string;
  oldCartTotalUnitCount: number;
}

/** Percent-encoded. The brand exists for the compiler, so that only `encodeCredentials` creates them. */
export type EncodedCredentials = { username: string; password: string } & { readonly isEncoded: true };

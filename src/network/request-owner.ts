import { MemberSession } from '@/session/member-session';
import { signInTime } from '@/store/login/sign-in-time';
import { requestMarket } from './request-market';

/**
 * Identifies the current market and sign-in. It survives a token refresh, and changes with a sign-out, a sign-in or
 * another market.
 */
export function requestOwner(): string {
  const tokens = MemberSession.getUser();
  return `${requestMarket()} ${tokens ? signInTime(tokens) : 'guest'}`;
}

/**
 * Whether the market or the sign-in has changed since the request was made. Such a request must not be signed or
 * resent.
 */
export const isRequestStale = (config: { owner?: string } | undefined): boolean =>
  config?.owner !== undefined && config.owner !== requestOwner();

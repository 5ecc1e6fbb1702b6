import { MemberSession } from '@/session/member-session';
import { requestMarket } from './request-market';

/** Names the present market and sign-in. A token refresh keeps the name; a sign-out, a sign-in or a move changes it. */
export function requestOwner(): string {
  const tokens = MemberSession.getUser();
  return `${requestMarket()} ${tokens ? (tokens.signedInAt ?? tokens.getTokenDate ?? 0) : 'guest'}`;
}

/** Whether the market or the sign-in has changed since the request was made. It must then not be signed or resent. */
export const hasOwnerLeft = (config: { owner?: string } | undefined): boolean =>
  config?.owner !== undefined && config.owner !== requestOwner();

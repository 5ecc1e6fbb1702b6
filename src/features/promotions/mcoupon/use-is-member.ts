import { MemberSession } from '@/session/member-session';
import { useAppSelector } from '@/store/use-app-selector';

/**
 * Whether the member's coupons can be requested. The middleware identifies members by their profile, which a sign-in
 * loads a moment after the tokens: a request before that gets an empty list.
 */
export const useIsMember = (): boolean =>
  useAppSelector(() => MemberSession.isLogin() && MemberSession.getUserProfile() !== null);

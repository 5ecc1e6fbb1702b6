import { MemberSession } from '@/session/member-session';
import { useAppSelector } from '@/store/use-app-selector';

/**
 * Whether the member's coupons can be asked for. The middleware knows members by their profile, which a sign-in loads
 * a moment after the tokens: asked before, it answers with an empty list.
 */
export const useIsMember = (): boolean =>
  useAppSelector(() => MemberSession.isLogin() && MemberSession.getUserProfile() !== null);

import type { ChatVisitor } from '@/platform/chat/types';
import { MemberSession } from '@/session/member-session';

/** The agent's information about the shopper: for a guest, empty texts. */
export async function currentVisitor(): Promise<Required<ChatVisitor>> {
  if (!MemberSession.isLogin()) return { name: '', email: '', mobile: '' };
  const profile = MemberSession.getUserProfile();
  const email = await MemberSession.getUserEmail().catch(() => undefined);
  return { name: profile?.name ?? '', email: email ?? '', mobile: profile?.defaultAddress?.mobileNumber ?? '' };
}

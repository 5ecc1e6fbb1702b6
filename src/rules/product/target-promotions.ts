import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { MemberSession } from '@/session/member-session';

/** Some markets make promotions for single members. */
export const offersTargetPromotions = (): boolean => MemberSession.isLogin() && Boolean(BuConfigFlags.isTMPShowPDP());

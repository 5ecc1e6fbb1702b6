import { MemberSession, MemberType } from '@/session/member-session';
import { Colors } from '@/ui/tokens/design-tokens';

export const isTopTier = (type: MemberType): boolean => type === MemberType.elite || type === MemberType.pointroveVIP;

export const hasMemberCard = (type: MemberType): boolean => type === MemberType.member || isTopTier(type);

/** The background of the account's header: gold for the top tiers, aqua for everybody else. */
export const headerBackground = (type: MemberType): string => (isTopTier(type) ? Colors.veryLightBrown : Colors.aqua);

/** For `useAppSelector`, which would pass its state as the profile. */
export const currentMemberType = (): MemberType => MemberSession.getMemberType();

import { marketFacts } from '@/config/market-facts';
import { MemberCardType, MemberSession, MemberType } from '@/session/member-session';

export interface MemberCardFacts {
  /** What the till scans. */
  value: string;
  memberNumber: string;
}

/** The card of the signed-in member; undefined for guests and for accounts without a card. */
export function memberCard(): MemberCardFacts | undefined {
  const cardNumber = MemberSession.getCardNumber();
  if (!MemberSession.isLogin() || MemberSession.getMemberType() === MemberType.eshopper || !cardNumber)
    return undefined;
  const { cardNumberPrefix: prefix } = marketFacts();
  if (!prefix) return { value: cardNumber, memberNumber: MemberSession.getMemberId() };
  return { value: prefix + cardNumber, memberNumber: prefix + cardNumber };
}

/** The name of the card's picture. Hong Kong has a programme of its own. */
export function memberCardPicture() {
  if (!marketFacts().hasPointrove) {
    const isElite = MemberSession.getMemberCardType() === MemberCardType.TolvaryElite;
    return isElite ? 'new_elite_card' : 'icon_new_member_num_qrcode';
  }
  const type = MemberSession.getMemberType();
  if (type === MemberType.elite || type === MemberType.pointroveVIP) return 'hk_pointrove_card_vip';
  return type === MemberType.member ? 'hk_pointrove_card' : 'icon_member_num_qrcode';
}

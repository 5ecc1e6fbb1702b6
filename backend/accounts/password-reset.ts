import { randomUUID } from 'node:crypto';
import type { Call } from '../call';
import { Refusal } from '../refusal';
import type { Member } from '../state/members';
import { setPassword } from './credentials';
import type { Letter } from './outbox';
import { endSessions } from './sessions';

const lifetimeMinutes = 30;

/** Issues a token that authorises one new password. */
export function issueResetToken({ shop, market }: Call, { uid }: Member): string {
  const token = randomUUID();
  shop.resetTokens.set(token, { uid, expires: shop.now().getTime() + lifetimeMinutes * 60_000, market: market.id });
  return token;
}

/** Without an account nothing is sent and nothing refused: the answer must not reveal who has one. */
export function sendResetLink(call: Call, member: Member | undefined, wanted: Letter['channel']): void {
  if (!member) return;
  const channel = member.email ? wanted : 'SMS';
  call.shop.outbox.send({
    channel,
    to: channel === 'SMS' ? member.mobile : member.email,
    text: `Choose a new password within ${lifetimeMinutes} minutes.`,
    link: `${call.origin}/${call.market.id}/RESETPASSWORD?token=${issueResetToken(call, member)}`,
  });
}

/** For an owner who has authenticated without the old password. Sessions that were opened with it are ended. */
export function replacePassword(call: Call, member: Member, password: unknown): void {
  setPassword(member, password);
  endSessions(call, member);
}

export function resetPassword(call: Call, token: unknown, password: unknown): void {
  const { uid, expires = 0, market } = call.shop.resetTokens.get(String(token)) ?? {};
  const member = call.shop.memberOf(uid);
  if (!member || market !== call.market.id || expires < call.shop.now().getTime())
    throw new Refusal('E130007', 'The link has expired');
  replacePassword(call, member, password);
}

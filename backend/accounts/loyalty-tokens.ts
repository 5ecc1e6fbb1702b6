import { randomUUID } from 'node:crypto';
import type { Call } from '../call';
import { Refusal } from '../refusal';
import type { Member } from '../state/members';

// Hong Kong's temporary customers fill in their form as guests: a token in the form says who they are.

const lifetimeMinutes = 30;

function issueToken({ shop }: Call, { uid }: Member): string {
  const token = randomUUID();
  shop.loyaltyTokens.set(token, { uid, expires: shop.now().getTime() + lifetimeMinutes * 60_000 });
  return token;
}

export function sendUpgradeLink(call: Call, member: Member): void {
  call.shop.outbox.send({
    channel: 'EMAIL',
    to: member.email,
    text: `Upgrade your account within ${lifetimeMinutes} minutes.`,
    link: `${call.origin}/${call.market.id}/QX1_FORCE_UPGRADE?upgradeToken=${issueToken(call, member)}`,
  });
}

/** The token for the temporary profile. That of an upgrade goes by e-mail instead, to prove the address. */
export function beginLoyaltyForm(call: Call, member: Member): string | undefined {
  if (call.market.id !== 'tvyhk') return undefined;
  return member.loginResultType === 'QX1_FORCE_UPGRADE' ? void sendUpgradeLink(call, member) : issueToken(call, member);
}

/** A token is only valid for the form that its owner still has to complete. */
export function temporaryCustomer({ shop }: Call, token: unknown, loginResultType: string): Member {
  const { uid, expires = 0 } = shop.loyaltyTokens.get(String(token)) ?? {};
  const member = shop.memberOf(uid);
  if (member?.loginResultType !== loginResultType || expires < shop.now().getTime()) {
    throw new Refusal('E130080', 'The token has expired');
  }
  return member;
}

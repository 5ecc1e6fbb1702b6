/*
 * Signs callers in and hands out their tokens. The token call checks the client and picks a grant
 * by its type, while social and biometric sign-in find their member in their own ways. Successful
 * sign-ins end in openSession, which stores a new access token and a new refresh token in the
 * shop, each with the member's uid and its own expiry.
 */
import { randomUUID } from 'node:crypto';
import { buildSettings } from '@/config/build/build-settings';
import type { Call, Calls } from '../call';
import { signedIn } from '../owner';
import { Refusal } from '../refusal';
import { createMembers, type Member } from '../state/members';

/**
 * In seconds, as expires_in reports it.
 */
const lifetime = 3600;

/** Lets somebody in; without a member the tokens are the app's own. */
export function openSession({ shop }: Call, member?: Member) {
  const now = shop.now().getTime();
  const [access, refresh] = [randomUUID(), randomUUID()];
  // Expiries are kept in milliseconds, hence the factor 1000. The access token lasts one hour and
  // the refresh token 30 days.
  shop.tokens.set(access, { uid: member?.uid, expires: now + lifetime * 1000 });
  shop.refreshTokens.set(refresh, { uid: member?.uid, expires: now + 30 * 86_400_000 });
  return { access_token: access, refresh_token: refresh, token_type: 'bearer', expires_in: lifetime, scope: 'basic' };
}

function findByName({ shop }: Call, name: string): Member | undefined {
  const wanted = name.trim().toLowerCase();
  // One field takes an email address, a mobile number or a card number. Spaces around it and the
  // case of an email address do not matter.
  return shop.members.find(({ email, mobile, number }) => [email.toLowerCase(), mobile, number].includes(wanted));
}

/**
 * Keyed by the grant_type of the request; grantToken refuses a type without an entry.
 */
const grants: Record<string, (call: Call) => unknown> = {
  password(call) {
    const member = findByName(call, call.body.username ?? '');
    // An unknown name and a wrong password get the same refusal, so the answer does not tell which
    // of them was wrong.
    if (!member || member.password !== call.body.password) throw new Refusal('bad.credentials', 'Bad credentials');
    return openSession(call, member);
  },
  refresh_token(call) {
    const { refreshTokens, memberOf, now } = call.shop;
    const session = refreshTokens.get(call.body.refresh_token);
    if (!session || session.expires < now().getTime()) throw new Refusal('refresh', 'Invalid refresh token');
    // A refresh token works once: it is deleted before its successor is made, and a second use
    // finds no session.
    refreshTokens.delete(call.body.refresh_token);
    // Taken out of the shop as a plain function, memberOf has lost its receiver, so call() hands
    // the shop back as "this".
    return openSession(call, memberOf.call(call.shop, session.uid));
  },
  client_credentials: (call) => openSession(call),
  // The token of the previous generation of the app names its member.
  custom(call) {
    const member = call.shop.memberOf(call.body.xToken);
    if (!member) throw new Refusal('custom', 'Unknown token');
    return openSession(call, member);
  },
};

function grantToken(call: Call) {
  // This comes before the choice of a grant, so a wrong client gets a 401 whatever type it asks
  // for.
  if (call.body.client_secret !== buildSettings.oauthClientSecret)
    throw new Refusal('client', 'Bad client credentials', 401);
  const grant = grants[call.body.grant_type];
  if (!grant) throw new Refusal('grant', `Unsupported grant type: ${call.body.grant_type}`);
  return grant(call);
}

export const sessionCalls: Calls = {
  oauthTokenAPI: grantToken,
  // Nothing is stored here, so registering again just gives another token.
  deviceRegisterAPI: () => ({ token: `device-${randomUUID()}` }),
  notifyTokenRegisterAPI: () => ({}),
  customerLogoutApi: () => ({}),
  // A social account signs in as the first member; one that names an unknown address opens an account.
  postSocialMediaAPI(call) {
    const { shop, body } = call;
    const email = String(body.email ?? shop.members[0]?.email);
    let member = shop.members.find((one) => one.email === email);
    if (!member) {
      const [template] = createMembers();
      // Fields not set here come from the first member that createMembers makes. The empty number
      // means no card, so store coupons are not offered to the new account.
      member = { ...(template as Member), uid: randomUUID(), email, group: 'eshopper', number: '', points: 0 };
      shop.members.push(member);
    }
    return { ...openSession(call, member), existCustomer: true };
  },
  postLinkSocialMediaAPI: () => ({}),
  delinkSocialMediaAPI: () => ({}),
  postLinkBiometric: (call) => ({ deviceToken: `${signedIn(call).uid}.${call.path.deviceId}` }),
  postUnlinkBiometric: () => ({}),
  postSignInWithBiometric(call) {
    const member = call.shop.memberOf(String(call.body.deviceToken ?? '').split('.')[0]);
    if (!member) throw new Refusal('E401', 'Unknown device', 400);
    return openSession(call, member);
  },
};

import { buildSettings } from '@/config/build/build-settings';
import type { TokenRecord } from '@/records/member';
import { authenticate, requireUsable } from '../../accounts/credentials';
import { openSession } from '../../accounts/sessions';
import type { Answer, Call, Calls } from '../../call';
import { lookup } from '../../lookup';
import { Refusal } from '../../refusal';
import { isMarket, markets } from '../../shop/markets';

/** An answer may get lost, and the app then repeats the request: the old token stays valid for this long. */
const graceOfRefreshToken = 30_000;

const grants = lookup<Record<string, Answer<TokenRecord>>>({
  password: (call) => openSession(call, authenticate(call, call.body.username, call.body.password)),
  refresh_token(call) {
    const { shop, body } = call;
    const session = shop.refreshTokens.get(body.refresh_token);
    const now = shop.now().getTime();
    if (!session || session.expires < now) throw new Refusal('refresh', 'Invalid refresh token');
    session.expires = Math.min(session.expires, now + graceOfRefreshToken);
    return openSession(call, shop.memberOf(session.uid));
  },
  client_credentials: (call) => openSession(call),
  // The token of the previous generation of the app contains its member.
  custom(call) {
    const member = call.shop.memberOf(call.body.xToken);
    if (!member) throw new Refusal('custom', 'Unknown token');
    requireUsable(call, member);
    return openSession(call, member);
  },
});

function grantToken(call: Call) {
  const { client_secret, grant_type, base_site = call.market.id } = call.body;
  if (client_secret !== buildSettings.oauthClientSecret) throw new Refusal('client', 'Bad client credentials', 401);
  if (!isMarket(base_site)) throw new Refusal('site', `Unknown base site: ${base_site}`);
  const grant = grants[grant_type];
  if (!grant) throw new Refusal('grant', `Unsupported grant type: ${grant_type}`);
  return grant({ ...call, market: markets[base_site] });
}

export const grantCalls = { oauthTokenAPI: grantToken } satisfies Calls;

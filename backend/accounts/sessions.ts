import { randomUUID } from 'node:crypto';
import { buildSettings } from '@/config/build/build-settings';
import type { Call } from '../call';
import { Refusal } from '../refusal';
import type { Member } from '../state/members';

const lifetime = 3600;

/** Creates a session; without a member the tokens are the app's own. */
export function openSession({ shop }: Call, member?: Member) {
  const now = shop.now().getTime();
  const [access, refresh] = [randomUUID(), randomUUID()];
  shop.tokens.set(access, { uid: member?.uid, expires: now + lifetime * 1000 });
  shop.refreshTokens.set(refresh, { uid: member?.uid, expires: now + 30 * 86_400_000 });
  return {
    access_token: access,
    refresh_token: refresh,
    token_type: 'bearer',
    expires_in: lifetime,
    scope: 'basic',
    ...(member?.loginResultType && { tempCustomer: true }),
  };
}

/** Invalidates all tokens of the account, on every device. */
export function endSessions({ shop }: Call, { uid }: Member): void {
  for (const keys of [shop.tokens, shop.refreshTokens, shop.resetTokens, shop.biometricLinks]) {
    for (const [key, holder] of keys) if (holder.uid === uid) keys.delete(key);
  }
}

/** For sign-in requests to the commerce backend. Not a 401, which the app would treat as a lost session. */
export function requireClient({ body }: Call): void {
  const isKnown = ['app_ios', 'app_android'].includes(body.clientId) && body.grantType === 'password';
  if (!isKnown || body.clientSecret !== buildSettings.oauthClientSecret) {
    throw new Refusal('E130010', 'Bad client credentials');
  }
}

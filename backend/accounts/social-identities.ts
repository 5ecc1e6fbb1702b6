import { Refusal } from '../refusal';
import type { SocialLogin } from '../state/members';

/** The users of the networks. Any other id is a user who shares neither name nor address. */
const people: Record<string, Pick<SocialLogin, 'username' | 'email'>> = {
  'facebook-mei': { username: 'Mei Lam', email: 'mei@example.com' },
  'facebook-arun': { username: 'Arun Chai', email: 'arun@example.com' },
  'facebook-nina': { username: 'Nina Reyes', email: 'nina@example.com' },
  'facebook-rosa': { username: 'Rosa Cruz', email: 'mobile@example.com' },
  'apple-dewi': { username: 'Dewi Putri', email: 'dewi@example.com' },
  'apple-arun': { username: 'Arun Chai', email: 'arun@example.com' },
  'apple-nina': { username: 'Nina Reyes', email: 'nina@example.com' },
};

export const withDetails = (login: SocialLogin): SocialLogin => ({ ...people[login.userId], ...login });

/** Replaces the network's check of the proof: a valid one is "token-of-" and the id. */
export function verifyIdentity(body: Record<string, unknown>): SocialLogin {
  const type = String(body.loginType).toUpperCase();
  const { userId } = body;
  const proof = type === 'APPLE' ? body.authorizationCode : body.access_token;
  if ((type !== 'APPLE' && type !== 'FACEBOOK') || typeof userId !== 'string' || proof !== `token-of-${userId}`) {
    throw new Refusal('R7X1004', 'The social network does not confirm this sign-in');
  }
  return withDetails({ type, userId });
}

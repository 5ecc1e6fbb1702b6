import { signInOf } from './login/sign-in-time';
import type { RootState } from './root-reducer';

/** The user ids with a fixed meaning in commerce paths. */
export const UserType = { current: 'current', anonymous: 'anonymous' } as const;

const oauthToken = (state: RootState) => state.user.user[state.store.region] ?? null;

function userId(state: RootState): string {
  const token = oauthToken(state);
  return signInOf(token) === 'guest' ? UserType.anonymous : (token?.info?.uid ?? UserType.current);
}

export const UserSelectors = {
  hashedId: (state: RootState) => state.user.userHasdedId,
  wishlistCode: (state: RootState) => state.wishlist.wishlistCode,

  // Of the current market
  oauthToken,
  userProfile: (state: RootState) => state.user.userProfile[state.store.region],
  /** The id that fills commerce paths. */
  userId,
  isGuest: (state: RootState) => userId(state) === UserType.anonymous,
  /** The member's choice in that market. A sign-in from before it was noted there follows the last choice of all. */
  staysSignedIn: ({ user, store }: RootState, market = store.region) =>
    Boolean(user.user[market]?.rememberMe ?? user.rememberMe),

  // No screen uses these yet.
  /** The sign-ins by market. */
  user: (state: RootState) => state.user.user,
  userProfiles: (state: RootState) => state.user.userProfile,
  /** Encrypted, as the refresh token. */
  accessToken: (state: RootState) => oauthToken(state)?.access_token,
  refreshToken: (state: RootState) => oauthToken(state)?.refresh_token,
  expiresIn: (state: RootState) => oauthToken(state)?.expires_in,
};

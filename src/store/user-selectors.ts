import type { RootState } from './root-reducer';

/** The user ids with a fixed meaning in commerce paths. */
export const UserType = { current: 'current', anonymous: 'anonymous' } as const;

const oauthToken = (state: RootState) => state.user.user[state.store.region] ?? null;

function userId(state: RootState): string {
  const token = oauthToken(state);
  if (!token) return UserType.anonymous;
  return token.info?.uid ?? UserType.current;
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

  // No screen uses these yet.
  /** The sign-ins by market. */
  user: (state: RootState) => state.user.user,
  userProfiles: (state: RootState) => state.user.userProfile,
  /** Encrypted, as the refresh token. */
  accessToken: (state: RootState) => oauthToken(state)?.access_token,
  refreshToken: (state: RootState) => oauthToken(state)?.refresh_token,
  expiresIn: (state: RootState) => oauthToken(state)?.expires_in,
};

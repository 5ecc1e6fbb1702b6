import type { RootState } from './root-reducer';

export const ProfileUserSelector = {
  /** The profile that screens show. `UserSelectors.userProfile` is the session's copy. */
  userProfile: (state: RootState) => state.profile.userWsDTO,
};

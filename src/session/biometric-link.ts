import { BiometricActions } from '@/store/biometric/actions';
import type { LinkOwner } from '@/store/biometric/slice';
import { currentStore, dispatch } from '@/store/current-store';
import type { RootState } from '@/store/root-reducer';
import { UserSelectors } from '@/store/user-selectors';
import { MemberSession } from './member-session';

function signedInMember(): LinkOwner | undefined {
  const { uid, name } = MemberSession.getUserProfile() ?? {};
  return uid ? { uid, name } : undefined;
}

/**
 * The phone signs in one member of each market with biometrics. Others may use the same phone, so what a member sees of
 * the link, and may do with it, depends on its owner.
 */
export const BiometricLink = {
  /** Undefined for a link of an earlier version, until somebody signs in with it. */
  owner: ({ biometric, store }: RootState): LinkOwner | undefined => biometric.linkOwner[store.region] ?? undefined,

  /** Whether the link belongs to another member than the signed-in one. A link without an owner counts as theirs. */
  isOthers(state: RootState): boolean {
    const owner = BiometricLink.owner(state);
    return owner !== undefined && owner.uid !== UserSelectors.userProfile(state)?.uid;
  },

  /** Whether the signed-in member can sign in again with the link. */
  isInUse: (state: RootState): boolean =>
    state.biometric.shouldUseBiometric[state.store.region] === true && !BiometricLink.isOthers(state),

  /** Stores the token from linking the phone to the signed-in member. The empty token switches the link off. */
  keep(token: string, market: string): void {
    dispatch(BiometricActions.setDeviceToken(token, market, token ? signedInMember() : undefined));
    dispatch(BiometricActions.setShouldUseBiometric(token !== '', market));
  },

  /** For a member who has just signed in with the link, and is therefore its owner. */
  noteOwner(): void {
    const market = currentStore.region();
    const token = currentStore.state()?.biometric.deviceToken[market];
    if (token) dispatch(BiometricActions.setDeviceToken(token, market, signedInMember()));
  },
};

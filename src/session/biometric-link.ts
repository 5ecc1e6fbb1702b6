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
 * The phone signs in one member of each market by face or finger. Others may use the same phone, so what a member is
 * shown of the link, and what they may do with it, goes by its owner.
 */
export const BiometricLink = {
  /** Nothing for a link of an earlier version, until somebody signs in by it. */
  owner: ({ biometric, store }: RootState): LinkOwner | undefined => biometric.linkOwner[store.region] ?? undefined,

  /** It signs in somebody else than the member who is signed in now. A link without an owner counts as theirs. */
  isOthers(state: RootState): boolean {
    const owner = BiometricLink.owner(state);
    return owner !== undefined && owner.uid !== UserSelectors.userProfile(state)?.uid;
  },

  /** The member who is signed in now comes back that way. */
  isInUse: (state: RootState): boolean =>
    state.biometric.shouldUseBiometric[state.store.region] === true && !BiometricLink.isOthers(state),

  /** Keeps what linking the phone to the member who is signed in has brought. The empty token switches it off. */
  keep(token: string, market: string): void {
    dispatch(BiometricActions.setDeviceToken(token, market, token ? signedInMember() : undefined));
    dispatch(BiometricActions.setShouldUseBiometric(token !== '', market));
  },

  /** For a member who has just signed in by the link, and so is its owner. */
  noteOwner(): void {
    const market = currentStore.region();
    const token = currentStore.state()?.biometric.deviceToken[market];
    if (token) dispatch(BiometricActions.setDeviceToken(token, market, signedInMember()));
  },
};

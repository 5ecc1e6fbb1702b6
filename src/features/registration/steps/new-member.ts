import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { filledGuestBag, mergeGuestBag, noteGuestBag, requestToken } from '@/features/login';
import type { LoadedSession, LoginErrorCode } from '@/records/sign-in';
import { ask } from '@/store/ask';
import { currentStore, dispatch, storeState } from '@/store/current-store';
import { LoginActions } from '@/store/login/actions';

/**
 * Signs in to an account that was just created, and notes the guest's bag for the registration's last page. If the
 * member never gets there, their bag takes over the products when it opens.
 */
export async function signInNewMember(username: string, password: string): Promise<void> {
  const oldCartId = await filledGuestBag();
  await requestToken(username, password);
  dispatch(LoginActions.setUserRememberMe(true, currentStore.region()));
  noteGuestBag(oldCartId);
}

/**
 * Whether the account is there although its registration got no answer: only a sign-in tells. While that gets none
 * either, this fails with `loss`, and nothing may be sent again.
 */
export async function wasRegistered(signIn: Promise<unknown>, loss: unknown): Promise<boolean> {
  try {
    await signIn;
    return true;
  } catch (failure) {
    const { err }: { err?: LoginErrorCode } = failure ?? {};
    if (err === 'general_default_error_message') throw loss;
    return false;
  }
}

export const loadNewMember = (): Promise<LoadedSession> =>
  ask((done, failed) => LoginActions.getUserAllInfo({}, done, failed));

/** Moves the noted bag into the member's. */
export async function takeOverGuestBag(session: Partial<LoadedSession> = {}): Promise<void> {
  const guestBag = storeState().cart.guestBags[currentStore.region()]?.oldCartId;
  const isAutomatic = BuConfigFlags._getBuConfigList().LOGIN?.AUTO_MERGE_CART_ENABLE !== false;
  await mergeGuestBag({ guestBag, session, isAutomatic });
}

import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { filledGuestBag, mergeGuestBag, requestToken } from '@/features/login';
import type { LoadedSession, LoginErrorCode } from '@/records/sign-in';
import { ask } from '@/store/ask';
import { CartSelectors } from '@/store/cart-selectors';
import { currentStore, dispatch } from '@/store/current-store';
import { LocalStorage, StorageKey } from '@/store/local-storage';
import { LoginActions } from '@/store/login/actions';

async function storeGuestBag(guid: string, units: number): Promise<void> {
  await LocalStorage.saveItem(StorageKey.OLD_CART_ID_FOR_MERGE, guid);
  await LocalStorage.saveItem(StorageKey.OLD_CART_UNIT_FOR_MERGE, String(units));
}

/** Signs in to an account that was just created, and remembers the guest's bag for the registration's last page. */
export async function signInNewMember(username: string, password: string): Promise<void> {
  const guid = await filledGuestBag();
  const state = currentStore.state();
  await storeGuestBag(guid ?? '', guid && state ? CartSelectors.bagCount(state) : 0);
  await requestToken(username, password).catch(async (failure: unknown) => {
    // The ordinary sign-in that follows merges the bag itself.
    await storeGuestBag('', 0);
    throw failure;
  });
  dispatch(LoginActions.setUserRememberMe(true, currentStore.region()));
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

/**
 * Moves the remembered bag into the member's. It is cleared either way: the next member on this phone must not get it.
 */
export async function takeOverGuestBag(session: Partial<LoadedSession> = {}): Promise<void> {
  const guid = await LocalStorage.getItem(StorageKey.OLD_CART_ID_FOR_MERGE);
  const units = Number(await LocalStorage.getItem(StorageKey.OLD_CART_UNIT_FOR_MERGE));
  if (!guid || !(units > 0)) return;
  const isAutomatic = BuConfigFlags._getBuConfigList().LOGIN?.AUTO_MERGE_CART_ENABLE !== false;
  await mergeGuestBag({ guestBag: guid, session, isAutomatic });
  await storeGuestBag('', 0);
}

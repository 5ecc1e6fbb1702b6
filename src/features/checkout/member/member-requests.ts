/*
 * Bundles the requests around the member form: loading it, refreshing the member's data after a
 * save, and taking the card out of the bag. `ask` wraps actions that report through callbacks, so
 * that they can be awaited in order. Loading passes a failure on to its caller, while the two
 * later functions swallow failures of their requests.
 */
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { loadDefinition } from '@/features/dynamic-form';
import { loadProfile, reloadProfile } from '@/flows/member-profile';
import type { CartWsDTO } from '@/records/cart';
import type { FormDefinition } from '@/records/form';
import type { userWsDTO } from '@/records/member';
import { lineName } from '@/rules/bag/line-name';
import { MemberSession } from '@/session/member-session';
import { ask } from '@/store/ask';
import { CartActions } from '@/store/cart/actions';
import { LoginActions } from '@/store/login/actions';
import { cardLine, withNamesOfAddress } from './member-rules';

export interface MemberForm {
  formData: FormDefinition;
  /** With the e-mail address decrypted. */
  profile: userWsDTO;
}

const ignore = () => {};

/**
 * Both parts are requested at once, and if either fails there is no form.
 */
export async function loadMemberForm(): Promise<MemberForm> {
  const [definition, profile] = await Promise.all([
    loadDefinition(BuConfigFlags.getUpdateMemberInfoFormId(), true),
    loadProfile(),
  ]);
  return { formData: withNamesOfAddress(definition), profile };
}

/** Runs after the details were saved, which stay saved even if these requests fail. */
export async function refreshProfile(oldEmail: string | undefined, newEmail: string): Promise<void> {
  // The id is made of the member number and the address, so it changes only with the address. If
  // either address is empty, nothing is registered.
  if (oldEmail && newEmail && oldEmail !== newEmail) {
    const updatedUUID = MemberSession.getMemberNumber() + newEmail;
    await ask((done, failed) => LoginActions.postDeviceRegister({ updatedUUID }, done, failed)).catch(ignore);
  }
  await reloadProfile().catch(ignore);
}

/** The checkout that follows shows whether it has worked. */
export async function removeMemberCard(cart: CartWsDTO): Promise<void> {
  const card = cardLine(cart);
  if (card) {
    const request = { cartId: cart.code, ...lineName(card) };
    await ask((onSuccess, onFail) => CartActions.deleteCartEntry({ ...request, onSuccess, onFail })).catch(ignore);
  }
  // Waits for the deletion to settle, since a cart fetched alongside it could still contain the
  // card. It is also fetched when there was no card line or the deletion failed.
  await ask((getACartSuccess, getACartFailure) =>
    CartActions.getACart({ isFull: true, getACartSuccess, getACartFailure }),
  ).catch(ignore);
}

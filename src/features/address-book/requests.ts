import type { MemberAddress } from '@/records/address';
import { AddressActions } from '@/store/address/actions';
import { ask } from '@/store/ask';

/** Loads the address book into the store. */
export const loadAddresses = () => ask((done, failed) => AddressActions.getAddresses(done, failed));

/** A saved address as it is now: another device may have changed it. Undefined once it is deleted. */
export async function latestAddress(id: string | undefined): Promise<MemberAddress | undefined> {
  const { addresses } = await loadAddresses();
  return addresses?.find((address) => address.id === id);
}

/** For a reload after a change: the change succeeded, even if the reload fails. */
export const ignoreFailure = () => undefined;

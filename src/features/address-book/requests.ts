import { AddressActions } from '@/store/address/actions';
import { ask } from '@/store/ask';
import { ProfileActions } from '@/store/profile/actions';

/** Loads the address book into the store. */
export const loadAddresses = () => ask((done, failed) => AddressActions.getAddresses(done, failed));

/** The profile holds the default address. */
export const loadProfile = () =>
  ask((done, failed) => ProfileActions.getUsersUserId('current', 'ASIA_DEFAULT', done, failed));

/** For a reload after a change: the change succeeded, even if the reload fails. */
export const ignoreFailure = () => undefined;

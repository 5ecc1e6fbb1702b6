import { ApiEndpoints } from '@/network/api-endpoints';
import type { MemberAddress } from '@/records/address';
import { send } from '../engine/define-calls';
import type { Reply, Run } from '../engine/run';
import type { Steps } from '../engine/steps';

const typed = ['firstName', 'lastName', 'mobileNumber', 'addressLine1', 'floor', 'block', 'postalCode'] as const;

const plain = (text: string) => text.trim().toLowerCase();

/** Whether the address has the values that were sent. The backend may leave some of them out. */
const holds = (address: MemberAddress, sent: MemberAddress) =>
  typed.every((name) => !address[name] || !sent[name] || plain(address[name]) === plain(sent[name]));

/** The entry of the address book that a request has added although its answer was lost. */
export function* findNewAddress(run: Run, sent: object): Steps<Reply | false> {
  const known = new Set(run.state.address.addressList?.addresses?.map(({ id }) => id));
  const { data } = yield* send(run, { record: ApiEndpoints.getAddressesAPI, lists: ['addresses'] });
  const added = (data.addresses as MemberAddress[]).findLast((one) => !known.has(one.id) && holds(one, sent));
  return Boolean(added) && { status: 200, data: added };
}

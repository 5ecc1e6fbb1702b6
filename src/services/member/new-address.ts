import { ApiEndpoints } from '@/network/api-endpoints';
import type { MemberAddress } from '@/records/address';
import type { AfterLoss } from '../engine/after-loss';
import { send } from '../engine/define-calls';
import type { Reply, Run } from '../engine/run';
import type { Steps } from '../engine/steps';

const typed = ['firstName', 'lastName', 'mobileNumber', 'addressLine1', 'floor', 'block', 'postalCode'] as const;

const plain = (text: string) => text.trim().toLowerCase();

/** Whether the address has the values that were sent. The backend may leave some of them out. */
const holds = (address: MemberAddress, sent: MemberAddress) =>
  typed.every((name) => !address[name] || !sent[name] || plain(address[name]) === plain(sent[name]));

/** For requests that add an address to the member's book. */
export function findNewAddress<Request>(sent: object): AfterLoss<Request> {
  const added = (run: Run<Request>, addresses: MemberAddress[] = []) => {
    const known = new Set(run.state.address.addressList?.addresses?.map(({ id }) => id));
    return addresses.findLast((one) => !known.has(one.id) && holds(one, sent));
  };
  return {
    *findResult(run): Steps<Reply | false> {
      const { data } = yield* send(run, { record: ApiEndpoints.getAddressesAPI, lists: ['addresses'] });
      const address = added(run, data.addresses);
      return Boolean(address) && { status: 200, data: address };
    },
    shown: {
      on: ['AddressPage', 'SelectAddress'],
      isIn: ({ address }, run) => added(run, address.addressList?.addresses) !== undefined,
    },
  };
}

import type { MemberAddress } from '@/records/address';
import type { DeliveryMode, DeliveryModeList } from '@/records/cart';
import type { StoreRecord } from '@/records/store';
import { createActions, triplet } from '../create-actions';
import type { Answered, Done, Failed, NoPayload } from '../request-types';

export interface DeliveryChoice {
  /** Without it, the current cart. */
  cartId?: string;
  deliveryModeId?: string;
  deliverySlot?: string | null;
  storeId?: string | null;
  orderCountry?: string | null;
  zoneCode?: string | null;
  zone?: string | null;
  /** Afterwards load the current cart only, and don't wait for it. */
  callCurrentCartOnly?: boolean;
  /** Afterwards load no cart. */
  skipGetAllCart?: boolean;
}

type AddressChoice = [payload: { cartId?: string; addressId: string }, onSuccess?: Done, onFailure?: Failed];
type LastAddress = [deliveryMode?: string, onSuccess?: Answered<MemberAddress>, onFailure?: Failed];

export type DeliveryRequests = {
  setDeliveryMode: [payload: DeliveryChoice, onSuccess?: Done, onFail?: Failed];
  removeDeliveryMode: [payload?: NoPayload];
  getDeliveryModeOfCart: [
    payload?: { fields?: string; onSuccess?: Answered<{ deliveryModes?: DeliveryMode[] }>; onFailure?: Failed },
  ];
  getAllDeliveryModesForCart: [payload?: { onSuccess?: Answered<DeliveryModeList>; onFailure?: Done }];
  getDeliveryAddress: [
    payload?: { country?: string; onSuccess?: Answered<{ addresses?: MemberAddress[] }>; onFailure?: Done },
  ];
  setDeliveryAddress: AddressChoice;
  setBillingAddress: AddressChoice;
  removeDeliveryAddressOfCart: [
    baseSiteId?: string,
    userId?: string,
    cartId?: string,
    onSuccess?: Done,
    onFailure?: Failed,
  ];
  getLastusedStore: [onSuccess?: Answered<StoreRecord>, onFailure?: Failed];
  getLastusedAddress: LastAddress;
  getLastusedBillingAddress: LastAddress;
};

export const { ActionTypes, Actions: DeliveryActions } = createActions({
  ...triplet('setDeliveryMode', ['payload', 'onSuccess', 'onFail'], ['payload']),
  ...triplet('removeDeliveryMode', ['payload'], ['payload']),
  ...triplet('getDeliveryModeOfCart', ['payload', 'onSuccess', 'onFailure'], ['payload']),
  ...triplet('getAllDeliveryModesForCart', ['payload'], ['payload']),
  ...triplet('getDeliveryAddress', ['payload'], ['payload']),
  ...triplet('setDeliveryAddress', ['payload', 'onSuccess', 'onFailure'], ['payload']),
  // Ends in the results of setDeliveryAddress.
  setBillingAddress: ['payload', 'onSuccess', 'onFailure'],
  ...triplet('removeDeliveryAddressOfCart', ['baseSiteId', 'userId', 'cartId', 'onSuccess', 'onFailure'], ['payload']),
  ...triplet('getLastusedStore', ['onSuccess', 'onFailure'], ['payload']),
  ...triplet('getLastusedAddress', ['deliveryMode', 'onSuccess', 'onFailure'], ['payload']),
  ...triplet('getLastusedBillingAddress', ['deliveryMode', 'onSuccess', 'onFailure'], ['payload']),
}).typed<DeliveryRequests>();

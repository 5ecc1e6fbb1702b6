import type { MemberAddress } from '@/records/address';
import type { DeliveryMode, DeliveryModeList } from '@/records/cart';
import type { StoreRecord } from '@/records/store';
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

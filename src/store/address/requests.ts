import type { AddressSuggestions, MemberAddress, PlaceDetails } from '@/records/address';
import type { Answered, Done, Failed, FailedRaw } from '../request-types';

export type AddressRequests = {
  getAddresses: [getAddressesSuccess?: Answered<{ addresses?: MemberAddress[] }>, getAddressesFailure?: FailedRaw];
  postAddresses: [
    fields: string | undefined,
    /** By the names of the form's fields. */
    address: object,
    formId?: string,
    onSuccess?: Answered<MemberAddress>,
    onFailure?: Failed,
  ];
  /** Makes the address the default one. */
  patchAddressesAddressId: [addressId: string, address: MemberAddress, returnCallBack: Done, onFailure?: Failed];
  deleteAddressesAddressId: [userId: string, addressId: string, onSuccess?: Done, onError?: FailedRaw];
  getAddressesAddressId: [userId: string, addressId: string, fields?: string];
  getAddressesBilling: [userId: string, fields?: string];
  getLastusedDeliveryaddress: [userId: string, cartId?: string];
  deleteAddressDelivery: [userId: string, cartId: string, addressId?: string];
  putAddressDelivery: [addressId?: string, onSuccess?: Answered<unknown>, onFailure?: Failed];

  getPrefilledAddress: [
    payload: { postalCode: string; onSuccess?: Answered<Record<string, string>>; onFailure?: Failed },
  ];
  /** A single blank without a token requests the token. A request that was replaced by a newer one calls nobody. */
  getAddressSuggestions: [
    address: string,
    sessionToken: string | undefined,
    onSuccess: Answered<{ data: AddressSuggestions }>,
    onFailure: FailedRaw,
  ];
  /** The place at a point of the map. The answer has none where the shop knows no address. */
  getPlaceId: [
    point: { latitude: number; longitude: number },
    onSuccess: Answered<{ placeId?: string } | undefined>,
    onFailure: Failed,
  ];
  getAddressPlaceDetails: [
    placeId: string,
    sessionToken: string | undefined,
    onSuccess: Answered<{ data: PlaceDetails }>,
    onFailure: FailedRaw,
  ];
};

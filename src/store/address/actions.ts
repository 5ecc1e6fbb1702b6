import { createActions, triplet } from '../create-actions';
import type { AddressRequests } from './requests';

export const { ActionTypes, Actions: AddressActions } = createActions({
  ...triplet('getAddresses', ['getAddressesSuccess', 'getAddressesFailure']),
  ...triplet('postAddresses', ['fields', 'address', 'formId', 'onSuccess', 'onFailure']),
  ...triplet('getAddressesAddressId', ['userId', 'addressId', 'fields']),
  ...triplet('patchAddressesAddressId', ['addressId', 'address', 'returnCallBack', 'onFailure']),
  ...triplet('deleteAddressesAddressId', ['userId', 'addressId', 'onSuccess', 'onError']),
  ...triplet('getAddressesBilling', ['userId', 'fields']),
  ...triplet('getLastusedDeliveryaddress', ['userId', 'cartId']),
  ...triplet('deleteAddressDelivery', ['userId', 'cartId', 'addressId']),
  ...triplet('putAddressDelivery', ['addressId', 'onSuccess', 'onFailure']),
  // Carries `data`, which no slice reads: the slices of this type merge `param`.
  updateReduxData: ['data'],
  getPrefilledAddress: ['payload'],
  getAddressSuggestions: ['address', 'sessionToken', 'onSuccess', 'onFailure'],
  getPlaceId: ['point', 'onSuccess', 'onFailure'],
  getAddressPlaceDetails: ['placeId', 'sessionToken', 'onSuccess', 'onFailure'],
}).typed<AddressRequests>();

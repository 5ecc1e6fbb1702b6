import { createActions, triplet } from '../create-actions';
import type { DeliveryRequests } from './requests';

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

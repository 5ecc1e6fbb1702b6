import { createActions, triplet } from '../create-actions';
import type { StoreListRequests } from './requests';

export const { ActionTypes, Actions: StoreListActions } = createActions({
  ...triplet('getStoreList', ['params', 'onSuccess', 'onError']),
  ...triplet('getStoreListFilter', ['params', 'onSuccess', 'onError']),
  ...triplet('getStoreDetail', ['params', 'onSuccess', 'onError']),
  ...triplet('getStoreListWithEntriesAvailability', ['payload'], ['payload']),
  ...triplet('getStoreByAddressLevel', ['params', 'onSuccess', 'onError'], ['payload']),
  ...triplet('postStoreSubscriptionAdd', ['params', 'onSuccess', 'onError'], ['payload']),
  ...triplet('postStoreSubscriptionRead', ['params', 'onSuccess', 'onError'], ['payload']),
  ...triplet('deleteStoreSubscription', ['params', 'onSuccess', 'onError'], ['payload']),
  ...triplet('getStoreByPostalcode', ['params', 'onSuccess', 'onError'], ['payload']),
  ...triplet('getFieldOptionPostalcode', ['params', 'onSuccess', 'onError'], ['payload']),
}).typed<StoreListRequests>();

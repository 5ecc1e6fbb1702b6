import { createActions, triplet } from '../create-actions';

export const { ActionTypes, Actions: StoreServiceActions } = createActions({
  ...triplet('getServiceList', ['fields'], ['payload']),
  ...triplet('getServiceDetail', ['code', 'onSuccess', 'onFailure'], ['payload']),
});

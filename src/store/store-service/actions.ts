/*
 * Declares the requests for the list of services and for the detail of one. The slice keeps the
 * list, while the detail goes to the callbacks passed with its code.
 */
import type { StoreService } from '@/records/store';
import { createActions, triplet } from '../create-actions';
import type { Callbacks } from '../request-types';

type Requests = {
  getServiceList: [fields: string];
  getServiceDetail: [code: string, ...Callbacks<StoreService>];
};

export const { ActionTypes, Actions: StoreServiceActions } = createActions({
  ...triplet('getServiceList', ['fields'], ['payload']),
  ...triplet('getServiceDetail', ['code', 'onSuccess', 'onFailure'], ['payload']),
}).typed<Requests>();

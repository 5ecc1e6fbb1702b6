import { createActions, triplet } from '../create-actions';
import type { Answered, Done, Failed } from '../request-types';
import type { NotifyMeState } from './slice';

export type ProductInterestRequests = {
  /** The payload is sent as the query. */
  getIntrestsList: [
    payload?: { fields?: string; currentPage?: number; pageSize?: number; sort?: string; notificationType?: string },
    getIntrestsListSuccess?: Answered<NonNullable<NotifyMeState['intrestsList']>>,
    getIntrestsListFailure?: Failed,
  ];
  addProductIntrests: [productCode: string, notificationType: string, isSuccess?: Done, isFailure?: Failed];
  deleteProductIntrests: [productCode: string, notificationType: string, isSuccess?: Done, onFailure?: Failed];
  addBeacons: [event: { url: string | undefined; eventName?: string }];
};

export const { ActionTypes, Actions: ProductInterestActions } = createActions({
  ...triplet('getIntrestsList', ['payload', 'getIntrestsListSuccess', 'getIntrestsListFailure'], ['payload']),
  ...triplet('addProductIntrests', ['productCode', 'notificationType', 'isSuccess', 'isFailure'], ['payload']),
  ...triplet(
    'deleteProductIntrests',
    ['productCode', 'notificationType', 'isSuccess', 'onFailure'],
    ['payload', 'productCode'],
  ),
  addBeacons: ['event'],
}).typed<ProductInterestRequests>();

import { createActions, triplet } from '../create-actions';
import type { ProductInterestRequests } from './requests';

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

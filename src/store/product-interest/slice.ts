import type { ProductInterests } from '@/records/product';
import { createReducer } from '../create-reducer';
import { requestHandlers } from '../request-handlers';
import { ActionTypes } from './actions';

export interface NotifyMeState {
  loading: boolean;
  error: unknown;
  data?: unknown;
  intrestsList?: ProductInterests;
  productIntrest?: unknown;
}

export const initialState: NotifyMeState = { loading: false, error: null };

export const reducer = createReducer(
  initialState,
  requestHandlers<NotifyMeState>(
    {
      [ActionTypes.GET_INTRESTS_LIST]: 'intrestsList',
      [ActionTypes.ADD_PRODUCT_INTRESTS]: 'productIntrest',
      [ActionTypes.DELETE_PRODUCT_INTRESTS]: 'data',
    },
    'payload',
  ),
);

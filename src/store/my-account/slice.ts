import type { CartWsDTO } from '@/records/cart';
import { createReducer } from '../create-reducer';
import { requestHandlers } from '../request-handlers';
import { ActionTypes } from './actions';

export interface OtherState {
  loading: boolean;
  error: unknown;
  data?: unknown;
  userGroupList?: unknown;
  loyalty?: unknown;
  cartListWsDTO?: { carts?: CartWsDTO[] };
}

export const initialState: OtherState = { loading: false, error: null };

export const reducer = createReducer(
  initialState,
  requestHandlers<OtherState>({
    [ActionTypes.GET_MEMBERCARTS]: 'cartListWsDTO',
    [ActionTypes.GET_CUSTOMERGROUPS]: 'userGroupList',
    [ActionTypes.POST_USER_ID_LOYALTY]: 'data',
    [ActionTypes.GET_LOYALTY_ATTRIBUTES]: 'loyalty',
    [ActionTypes.PUT_CHANGE_PASSWORD]: 'data',
  }),
);

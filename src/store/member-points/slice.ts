import type { PointBalance, PointPayment, PointTransaction } from '@/records/points';
import { createReducer, failure } from '../create-reducer';
import { requestHandlers } from '../request-handlers';
import { ActionTypes } from './actions';

export interface PointsState {
  /** Paying with points is in progress; loading the balance or the history does not raise it. */
  loading: boolean;
  error: unknown;
  data?: unknown;
  /** The balance. An empty record after signing out. */
  userWsDTO?: PointBalance;
  payWithPointsPaymentModeWsDTO?: PointPayment;
  memberPointTransactionInformationWsDTO?: { entries?: PointTransaction[] };
}

export const initialState: PointsState = { loading: false, error: null };

export const reducer = createReducer(initialState, {
  ...requestHandlers<PointsState>(
    {
      [ActionTypes.GET_PAY_WITH_POINTS]: 'payWithPointsPaymentModeWsDTO',
      [ActionTypes.REDEEM_MEMBER_POINTS]: 'payWithPointsPaymentModeWsDTO',
    },
    'payload',
  ),
  ...requestHandlers<PointsState>({ [ActionTypes.DELETE_USERS_USER_ID_CARTS_CART_ID_PAYWITHPOINTS]: 'data' }),
  [ActionTypes.GET_USERS_USER_ID_MEMBER_POINT_BALANCE_SUCCESS]: (state, { data }) => ({
    ...state,
    loading: false,
    userWsDTO: data,
  }),
  [ActionTypes.GET_USERS_USER_ID_MEMBER_POINT_BALANCE_FAILURE]: failure,
  [ActionTypes.GET_USERS_USER_ID_MEMBER_POINT_TRANSACTIONS_SUCCESS]: (state, { data }) => ({
    ...state,
    loading: false,
    memberPointTransactionInformationWsDTO: data,
  }),
  [ActionTypes.GET_USERS_USER_ID_MEMBER_POINT_TRANSACTIONS_FAILURE]: failure,
});

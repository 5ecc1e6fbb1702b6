import type { CRMAccountBalance } from '@/records/bank-offers';
import type { BankDayPromotion, CartWsDTO } from '@/records/cart';
import { createReducer, fetching } from '../create-reducer';
import { requestHandlers } from '../request-handlers';
import { ActionTypes } from './actions';

export interface BankDayState {
  loading: boolean;
  error: unknown;
  /** The cart after a promotion was applied or removed. */
  cartWsDTO?: CartWsDTO;
  bankDayPromotionWsDTO?: { bankDayPromotions?: BankDayPromotion[] };
  /** What is left of the partner bank's offers. */
  CRMAccountInfoTypeDTO?: CRMAccountBalance;
  /** The checkout's switch for the linked card of the HSBC programme. */
  enableHSBCVOPToggle: boolean;
}

export const initialState: BankDayState = { loading: false, error: null, enableHSBCVOPToggle: true };

export const reducer = createReducer(initialState, {
  ...requestHandlers<BankDayState>(
    {
      [ActionTypes.REMOVE_BANK_DAY_PROMOTION]: 'cartWsDTO',
      [ActionTypes.APPLY_BANK_DAY_PROMOTION]: 'cartWsDTO',
      [ActionTypes.GET_BANK_DAY_PROMOTION]: 'bankDayPromotionWsDTO',
      [ActionTypes.GET_CRM_ACCOUNT_BALANCE]: 'CRMAccountInfoTypeDTO',
    },
    'payload',
  ),
  // The staff's balance goes to its caller alone, so nothing would lower `loading` after it.
  [ActionTypes.GET_CRM_ACCOUNT_BALANCE]: (state, { payload }) =>
    payload?.crmAccountInfoType === 'STAFF_DISCOUNT_BALANCE' ? state : fetching(state),
  [ActionTypes.SET_HSBCVOP_TOGGLE]: (state, { param }) => ({ ...state, enableHSBCVOPToggle: param }),
});

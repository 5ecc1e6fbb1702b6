import type { PaymentImageEntry, PaymentModeList, SavedPaymentCards } from '@/records/payment';
import type { AppAction } from '../create-actions';
import { createReducer } from '../create-reducer';
import { requestHandlers } from '../request-handlers';
import { ActionTypes } from './actions';

export interface PaymentState {
  loading: boolean;
  error: unknown;
  /** The type of the last action that was heard. */
  action: string;
  paymentModeListWsDTO?: PaymentModeList;
  paymentDetailsListWsDTO?: SavedPaymentCards;
  paymentImageList?: PaymentImageEntry[];
  /** The chains of convenience stores. */
  CVSModeListWsDTO?: { data?: PaymentImageEntry[] };
  paymentListResponse?: unknown;
  /** The last order that was placed. */
  lastOrderCode?: string;
}

export const initialState: PaymentState = { loading: false, error: null, action: '' };

// An order that is polled until it is paid must not raise `loading` each time: it has no row.
const fold = createReducer(
  initialState,
  requestHandlers<PaymentState>(
    {
      [ActionTypes.GET_PAYMENT_MODES]: 'paymentModeListWsDTO',
      [ActionTypes.GET_PAYMENT_DETAILS]: 'paymentDetailsListWsDTO',
      [ActionTypes.GET_PAYMENT_IMAGE_LIST]: (answer) => ({ paymentImageList: answer?.data }),
      [ActionTypes.GET_CVS_MODES]: 'CVSModeListWsDTO',
      [ActionTypes.GET_PAYMENT_LIST]: 'paymentListResponse',
      [ActionTypes.SET_PAYMENT_MODES]: null,
      [ActionTypes.REMOVE_PAYMENT_MODE]: null,
      [ActionTypes.SET_CREDIT_CARD]: null,
      [ActionTypes.DELETE_SELECTED_CREDIT_CARD]: null,
      [ActionTypes.DELETE_CREDIT_CARD]: null,
      [ActionTypes.SET_DEFAULT_PAYMENT_DETAILS]: null,
      [ActionTypes.PLACE_ORDER_CHECKOUT]: (answer) => ({ lastOrderCode: answer?.code }),
      [ActionTypes.POST_NOTIFY_FROM_PAYMENT]: null,
      [ActionTypes.GET_VERIFIY_OVO_MOBILE_NUMBER]: null,
      [ActionTypes.POST_MEMBER_CARD_FOR_PURCHASE]: null,
      [ActionTypes.POST_MEMBER_TRANSFER]: null,
      [ActionTypes.GET_MEMBER_CARD_PURCHASE]: null,
      [ActionTypes.POST_ADD_MEMBER_CARD_PURCHASE]: null,
    },
    'payload',
  ),
);

export function reducer(state: PaymentState | undefined, action: AppAction): PaymentState {
  const next = fold(state, action);
  return next === state || state === undefined ? next : { ...next, action: action.type };
}

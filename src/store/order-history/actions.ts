import type { FieldOptionList } from '@/records/app-config';
import type { OrderEnquiry, OrderPage, OrderRecord, ReturnReview } from '@/records/order';
import type { MasterOrderPage, StoreOrder } from '@/records/purchases';
import { createActions, triplet } from '../create-actions';
import type { Answered, Callbacks, Done, Failed } from '../request-types';

type Requests = {
  handleSearchTextInputDelay: [delay_ms: number, completed?: Done];
  getOnlineOrderHistory: [
    payload?: { currentPage?: number; pageSize?: number; userId?: string | null; fields?: string; sort?: string },
    ...Callbacks<OrderPage, unknown>,
  ];
  getOrderHistoryDetails: [payload: { code: string }, ...Callbacks<OrderRecord | undefined>];
  cancelOrder: [payload: { code: string; reason: string; otherAdvice?: string }, ...Callbacks];
  /** The dates are written "MM/DD/YYYY". */
  getStoreOrderHistory: [
    payload: { startDate: string; endDate: string; fields?: string },
    ...Callbacks<{ orderHistory?: StoreOrder[] } | undefined, unknown>,
  ];
  getSubscriptionHistory: [payload?: { currentPage?: number }, ...Callbacks<MasterOrderPage | undefined, unknown>];
  getFieldOptionEnquirySubject: Callbacks<FieldOptionList | undefined>;
  submitOrderEnquiry: [payload: OrderEnquiry, ...Callbacks];
  getOnlineReturnOrderReview: [
    payload: { code: string; onSuccess?: Answered<ReturnReview | undefined>; onFailure?: Failed },
  ];
};

export const { ActionTypes, Actions: OrderHistoryActions } = createActions({
  handleSearchTextInputDelay: ['delay_ms', 'completed'],
  handleSearchTextInputDelaySuccess: null,
  ...triplet('getOnlineOrderHistory', ['payload', 'onSuccess', 'onFailure'], ['payload']),
  ...triplet('getSubscriptionHistory', ['payload', 'onSuccess', 'onFailure'], ['payload']),
  ...triplet('getStoreOrderHistory', ['payload', 'onSuccess', 'onFailure'], ['payload']),
  ...triplet('getOrderHistoryDetails', ['payload', 'onSuccess', 'onFailure'], ['payload']),
  ...triplet('cancelOrder', ['payload', 'onSuccess', 'onFailure'], ['payload']),
  ...triplet('submitOrderEnquiry', ['payload', 'onSuccess', 'onFailure'], ['payload']),
  ...triplet('getFieldOptionEnquirySubject', ['onSuccess', 'onFailure']),
  getOnlineReturnOrderReview: ['payload'],
}).typed<Requests>();

import type { OrderRecord } from '@/records/order';
import { createActions, triplet } from '../create-actions';
import type { Callbacks } from '../request-types';

type Requests = {
  getOnlineOrderHistory: [
    payload?: { currentPage?: number; pageSize?: number; userId?: string | null; fields?: string; sort?: string },
    ...Callbacks<{ orders: OrderRecord[]; pagination?: { totalPages?: number } }, unknown>,
  ];
  getOrderHistoryDetails: [payload: { code: string }, ...Callbacks<OrderRecord | undefined>];
  cancelOrder: [payload: { code: string; reason: string; otherAdvice?: string }, ...Callbacks];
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

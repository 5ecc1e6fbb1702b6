import { createActions, triplet } from '../create-actions';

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
});

import { createActions, triplet } from '../create-actions';

export const { ActionTypes, Actions: SubscriptionActions } = createActions({
  ...triplet('createSubscriptionCart', ['payload'], ['payload']),
  ...triplet('getSubscriptionCart', ['payload'], ['payload']),
  ...triplet('addSubscriptionProduct', ['payload', 'onSuccess', 'onFailure'], ['payload']),
  ...triplet('getSubscriptionHistoryHk', ['payload', 'onSuccess', 'onFailure'], ['payload']),
});

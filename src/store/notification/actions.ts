import { createActions, triplet } from '../create-actions';

export const { ActionTypes, Actions: NotificationActions } = createActions({
  ...triplet('registerToken', ['tokenType', 'pushToken', 'receive', 'onSuccess']),
});

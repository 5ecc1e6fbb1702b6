import { createActions, triplet } from '../create-actions';

type Requests = {
  registerToken: [tokenType: 'apns' | 'gcm', pushToken: string, receive: boolean, onSuccess?: () => void];
};

export const { ActionTypes, Actions: NotificationActions } = createActions({
  ...triplet('registerToken', ['tokenType', 'pushToken', 'receive', 'onSuccess']),
}).typed<Requests>();

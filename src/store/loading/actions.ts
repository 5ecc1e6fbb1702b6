import { createActions } from '../create-actions';

export const { ActionTypes, Actions: LoadingActions } = createActions({
  isLoading: ['isLoading', 'skipWaiting'],
});

import { createActions, triplet } from '../create-actions';

export const { ActionTypes, Actions: InboxActions } = createActions({
  ...triplet('postInboxList', ['page', 'callback', 'size']),
  ...triplet('postInboxCount', ['installDate']),
  ...triplet('postInboxUpdate', ['msgIds', 'status']),
});

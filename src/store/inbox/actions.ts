import { createActions, triplet } from '../create-actions';
import type { Answered, Done } from '../request-types';
import type { InboxMessage } from './slice';

type Requests = {
  /** Pages count from 0. */
  postInboxList: [page: number, callback?: Answered<InboxMessage[]>, size?: number, onFailure?: Done];
  postInboxCount: [installDate?: string];
  postInboxUpdate: [msgIds: InboxMessage['id'][], status: 'READ' | 'IMPRESSION', onSuccess?: Done];
};

export const { ActionTypes, Actions: InboxActions } = createActions({
  ...triplet('postInboxList', ['page', 'callback', 'size', 'onFailure']),
  ...triplet('postInboxCount', ['installDate']),
  ...triplet('postInboxUpdate', ['msgIds', 'status', 'onSuccess']),
}).typed<Requests>();

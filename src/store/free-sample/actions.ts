import { createActions, triplet } from '../create-actions';
import type { NoPayload } from '../request-types';

type FreeSampleRequests = { getFreeSampleList: [payload?: NoPayload] };

export const { ActionTypes, Actions: FreeSampleActions } = createActions({
  ...triplet('getFreeSampleList', ['payload'], ['payload']),
}).typed<FreeSampleRequests>();

import { createActions, triplet } from '../create-actions';
import type { Done } from '../request-types';

type Requests = {
  getDiscoverComponentList: [onSuccess?: (answer: unknown) => void, onError?: Done];
};

export const { ActionTypes, Actions: DiscoverActions } = createActions({
  ...triplet('getDiscoverComponentList', ['onSuccess', 'onError']),
}).typed<Requests>();

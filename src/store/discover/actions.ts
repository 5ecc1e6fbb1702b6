import { createActions, triplet } from '../create-actions';

export const { ActionTypes, Actions: DiscoverActions } = createActions({
  ...triplet('getDiscoverComponentList', ['onSuccess', 'onError']),
});

import { createActions, triplet } from '../create-actions';

export const { ActionTypes, Actions: VideoShareActions } = createActions({
  ...triplet('getVideoShareList', ['payload'], ['payload']),
});

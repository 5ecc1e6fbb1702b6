import { createActions, triplet } from '../create-actions';

export const { ActionTypes, Actions: FreeSampleActions } = createActions({
  ...triplet('getFreeSampleList', ['payload'], ['payload']),
});

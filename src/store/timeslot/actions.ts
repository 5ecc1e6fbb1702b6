import { createActions, triplet } from '../create-actions';

export const { ActionTypes, Actions: TimeslotActions } = createActions({
  ...triplet('getAllTimeslot', ['payload', 'onSuccess', 'onFailure'], ['payload']),
  ...triplet('setTimeslot', ['payload', 'onSuccess', 'onFailure'], null),
  ...triplet('removeTimeslot', ['payload'], null),
});

/*
 * Declares the requests that read the timeslots, choose one and remove the choice.
 */
import { createActions, triplet } from '../create-actions';
import type { Callbacks, NoPayload } from '../request-types';
import type { DateSlot } from './slice';

type Requests = {
  getAllTimeslot: [payload: NoPayload, ...Callbacks<{ dateSlots?: DateSlot[] }>];
  setTimeslot: [payload: { id: string }, ...Callbacks];
  removeTimeslot: [payload?: NoPayload];
};

/**
 * `null` in place of the last list marks a success without an answer; only reading the slots
 * brings one for the slice to store.
 */
export const { ActionTypes, Actions: TimeslotActions } = createActions({
  ...triplet('getAllTimeslot', ['payload', 'onSuccess', 'onFailure'], ['payload']),
  ...triplet('setTimeslot', ['payload', 'onSuccess', 'onFailure'], null),
  ...triplet('removeTimeslot', ['payload'], null),
}).typed<Requests>();

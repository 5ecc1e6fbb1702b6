/*
 * Declares the request for the shared videos, which callers make without arguments, and its
 * outcomes.
 */
import { createActions, triplet } from '../create-actions';

type Requests = {
  getVideoShareList: [];
};

export const { ActionTypes, Actions: VideoShareActions } = createActions({
  ...triplet('getVideoShareList', ['payload'], ['payload']),
}).typed<Requests>();

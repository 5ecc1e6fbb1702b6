import { createActions } from '../create-actions';

/** Only `underOverlay` and `raiseOverlay` send it: each owner ends its own share in the overlay, and no other's. */
export const { ActionTypes, Actions: LoadingActions } = createActions({
  isLoading: ['isLoading', 'skipWaiting', 'owner'],
}).typed<{ isLoading: [isLoading: boolean, skipWaiting: boolean, owner: number] }>();

import { createActions, triplet } from '../create-actions';

export const { ActionTypes, Actions: PageComponentActions } = createActions({
  ...triplet('getPageComponentList', ['keyType', 'code', 'onSuccess', 'onFailure']),
});

import { createActions, triplet } from '../create-actions';

export const { ActionTypes, Actions: StaticContentActions } = createActions({
  getStaticContentListCategory: ['params', 'onSuccess', 'onError'],
  getStaticContentListSuccessCategory: ['data'],
  getStaticContentListFailureCategory: ['error'],
  ...triplet('getContactUsList', null),
  ...triplet('getFaq', ['fields']),
});

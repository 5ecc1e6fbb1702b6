import { createActions, triplet } from '../create-actions';

export const { ActionTypes, Actions: NununiActions } = createActions({
  ...triplet('getProductTags', ['payload', 'onSuccess', 'onFailure']),
  ...triplet('postClassifyProductType', ['payload', 'onSuccess', 'onFailure']),
  ...triplet('postNununiPage', ['payload', 'onSuccess', 'onFailure']),
  ...triplet('getNununiProduct', ['payload', 'onSuccess', 'onFailure']),
  nununiPageInit: ['payload'],
  nununiPageInitDone: ['isDone'],
});

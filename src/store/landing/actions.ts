import { createActions, triplet } from '../create-actions';

export const { ActionTypes, Actions: LandingActions } = createActions({
  ...triplet('getLandingPage', ['fields', 'pageType', 'pageLabelOrId', 'lang', 'curr', 'onSuccess', 'onFail']),
});

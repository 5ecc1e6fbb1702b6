import { createActions } from '../create-actions';

export const { ActionTypes, Actions: HomeActions } = createActions({
  // The two callbacks bear the names of the creators below, but are the caller's own functions.
  getAppDecorateListHome: ['getAppDecorateListSuccess', 'getAppDecorateListFail'],
  getAppDecorateListExpress: ['getAppDecorateListSuccess', 'getAppDecorateListFail'],
  getAppDecorateListSuccess: ['param'],
  getAppDecorateListFailure: ['param'],
  updateReduxData: ['param'],
  setIsExpressMode: ['isExpressMode'],
  setMyBagCount: ['myBagCount'],
});

import { createActions } from '../create-actions';

export const { ActionTypes, Actions: HomeActions } = createActions({
  // The two callbacks have the same names as the creators below, but are the caller's own functions.
  getAppDecorateListHome: ['getAppDecorateListSuccess', 'getAppDecorateListFail'],
  getAppDecorateListExpress: ['getAppDecorateListSuccess', 'getAppDecorateListFail'],
  getAppDecorateListSuccess: ['param'],
  getAppDecorateListFailure: ['param'],
  updateReduxData: ['param'],
  setIsExpressMode: ['isExpressMode'],
  setMyBagCount: ['myBagCount'],
});

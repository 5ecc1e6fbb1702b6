import type { AppDecorateTab } from '@/records/home-layout';
import { createActions } from '../create-actions';
import type { Callbacks } from '../request-types';

type Requests = {
  getAppDecorateListHome: Callbacks<AppDecorateTab[], unknown>;
  getAppDecorateListExpress: Callbacks<AppDecorateTab[], unknown>;
};

export const { ActionTypes, Actions: HomeActions } = createActions({
  // The two callbacks have the same names as the creators below, but are the caller's own functions.
  getAppDecorateListHome: ['getAppDecorateListSuccess', 'getAppDecorateListFail'],
  getAppDecorateListExpress: ['getAppDecorateListSuccess', 'getAppDecorateListFail'],
  getAppDecorateListSuccess: ['param'],
  getAppDecorateListFailure: ['param'],
  updateReduxData: ['param'],
  setIsExpressMode: ['isExpressMode'],
  setMyBagCount: ['myBagCount'],
}).typed<Requests>();

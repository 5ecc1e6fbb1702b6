/*
 * Declares the requests for the regions of stores and for the districts of one town, each with the
 * success and failure actions that the slice handles.
 */
import { createActions, triplet } from '../create-actions';

type Requests = {
  getStoreRegionList: [payload?: { isCheckout?: boolean; isCossborder?: string; isShowSFLocker?: boolean }];
  getStoreDistrictList: [
    baseSiteId: string,
    townName: string,
    toFilterCloseDate?: boolean,
    isPayCollect?: boolean,
    storeType?: string,
    toFilterLangCode?: boolean,
  ];
};

/**
 * The names stand in the order of the arguments in `Requests`; change both together.
 */
export const { ActionTypes, Actions: StoreRegionActions } = createActions({
  ...triplet('getStoreRegionList', ['payload'], ['payload']),
  ...triplet(
    'getStoreDistrictList',
    ['baseSiteId', 'townName', 'toFilterCloseDate', 'isPayCollect', 'storeType', 'toFilterLangCode'],
    ['payload'],
  ),
}).typed<Requests>();

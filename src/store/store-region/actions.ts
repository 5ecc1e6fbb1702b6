import { createActions, triplet } from '../create-actions';

export const { ActionTypes, Actions: StoreRegionActions } = createActions({
  ...triplet('getStoreRegionList', ['payload'], ['payload']),
  ...triplet(
    'getStoreDistrictList',
    ['baseSiteId', 'townName', 'toFilterCloseDate', 'isPayCollect', 'storeType', 'toFilterLangCode'],
    ['payload'],
  ),
});

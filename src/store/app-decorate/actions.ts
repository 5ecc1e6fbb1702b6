import { createActions, triplet } from '../create-actions';

export const { ActionTypes, Actions: AppDecorateActions } = createActions({
  ...triplet('getAppDecorateTypeList', ['layoutType']),
  ...triplet('getLanding', ['fields', 'pageType', 'pageLabelOrId', 'onSuccess', 'onFailure']),
  ...triplet('getCmsPages', ['payload', 'onSuccess', 'onFailure']),
  getCmsComponents: ['fields', 'componentIds', 'onSuccess', 'onFailure', 'pageSize'],
  getCmsComponentsSuccess: ['data'],
  getCmsStoreServiceComponents: ['id', 'position', 'onSuccess', 'onFailure'],
  getCmsPromotionBarTabComponent: ['onSuccess', 'onFailure'],
  ...triplet('getComponentsComponentId', ['componentId', 'catalogCode', 'categoryCode', 'fields', 'productCode']),
});

import { createActions, triplet } from '../create-actions';

export const { ActionTypes, Actions: BrandActions } = createActions({
  ...triplet('getBrandList', ['onSuccess', 'onFailure'], ['param']),
  ...triplet('getBrandDetail', ['name', 'onSuccess', 'onFailure'], ['param']),
  ...triplet('getProductAndColorListByBrandCode', ['params', 'onSuccess', 'onError'], ['payload']),
  ...triplet('getKoltBrandList', ['params', 'onSuccess', 'onError'], ['payload']),
  ...triplet('getBrandRecommendation', ['payload', 'success', 'failure']),
  updateNormalData: ['param'],
});

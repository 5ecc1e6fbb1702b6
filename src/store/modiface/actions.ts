import { createActions } from '../create-actions';

export const { ActionTypes, Actions: ModifaceActions } = createActions({
  getModifaceConfig: null,
  getModifaceConfigSuccess: ['param'],
  getModifaceProduct: ['param', 'onSuccess'],
  getModifaceProductSuccess: ['param'],
  getModifaceHotlook: null,
  getModifaceHotlookSuccess: ['param'],
  getHairArProductsList: null,
  getHairArProductsListSuccess: ['param'],
  getHairArCategoryList: null,
  getHairArCategoryListSuccess: ['param'],
  getModifaceFilterList: ['param', 'onSuccess'],
  getModifaceFilterListSuccess: ['param'],
  updateNormalData: ['param'],
});

import type { HotLookRecord, TryOnProduct } from '@/records/try-on';
import { createActions } from '../create-actions';

type Requests = {
  getModifaceFilterList: [];
  /** With a `lookId`, the products of that hot look. An answer without products counts as a failure. */
  getModifaceProduct: [
    param?: { lookId?: string | number },
    onSuccess?: (lists: { rootProducts: TryOnProduct[] }) => void,
    onFailure?: () => void,
  ];
  getModifaceHotlook: [onSuccess?: (looks: HotLookRecord[]) => void, onFailure?: () => void];
  getHairArProductsList: [onSuccess?: (products: TryOnProduct[]) => void, onFailure?: () => void];
};

export const { ActionTypes, Actions: ModifaceActions } = createActions({
  getModifaceConfig: null,
  getModifaceConfigSuccess: ['param'],
  getModifaceProduct: ['param', 'onSuccess', 'onFailure'],
  getModifaceProductSuccess: ['param'],
  getModifaceHotlook: ['onSuccess', 'onFailure'],
  getModifaceHotlookSuccess: ['param'],
  getHairArProductsList: ['onSuccess', 'onFailure'],
  getHairArProductsListSuccess: ['param'],
  getHairArCategoryList: null,
  getHairArCategoryListSuccess: ['param'],
  getModifaceFilterList: ['param', 'onSuccess'],
  getModifaceFilterListSuccess: ['param'],
  updateNormalData: ['param'],
}).typed<Requests>();

import type { CmsComponent, CmsPage } from '@/records/cms';
import { createActions, triplet } from '../create-actions';
import type { Done } from '../request-types';

type Requests = {
  getAppDecorateTypeList: [layoutType?: string];
  getLanding: [
    fields: string,
    pageType: string,
    pageLabelOrId: string,
    onSuccess?: (page: CmsPage) => void,
    onFailure?: Done,
  ];
  getCmsPages: [
    page: { fields: string; pageType: string; pageLabelOrId?: string; code?: string },
    onSuccess?: (page: CmsPage) => void,
    onFailure?: Done,
  ];
  getCmsComponents: [
    fields: string,
    /** Joined by commas. */
    componentIds: string,
    onSuccess?: (answer: { component?: CmsComponent[] }) => void,
    onFailure?: Done,
    pageSize?: number,
  ];
  getCmsStoreServiceComponents: [
    id: string,
    position?: number,
    onSuccess?: (component: CmsComponent) => void,
    onFailure?: Done,
  ];
  getCmsPromotionBarTabComponent: [onSuccess?: (component: CmsComponent) => void, onFailure?: Done];
  getComponentsComponentId: [
    componentId: string,
    catalogCode?: string,
    categoryCode?: string,
    fields?: string,
    productCode?: string,
  ];
};

export const { ActionTypes, Actions: AppDecorateActions } = createActions({
  ...triplet('getAppDecorateTypeList', ['layoutType']),
  ...triplet('getLanding', ['fields', 'pageType', 'pageLabelOrId', 'onSuccess', 'onFailure']),
  ...triplet('getCmsPages', ['payload', 'onSuccess', 'onFailure']),
  getCmsComponents: ['fields', 'componentIds', 'onSuccess', 'onFailure', 'pageSize'],
  getCmsComponentsSuccess: ['data'],
  getCmsStoreServiceComponents: ['id', 'position', 'onSuccess', 'onFailure'],
  getCmsPromotionBarTabComponent: ['onSuccess', 'onFailure'],
  ...triplet('getComponentsComponentId', ['componentId', 'catalogCode', 'categoryCode', 'fields', 'productCode']),
}).typed<Requests>();

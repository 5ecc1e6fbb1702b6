import type { Calls } from '../call';
import { allComponents, promotionLinks, uids } from '../layouts/components';
import { expressLayout, homeLayout } from '../layouts/home';
import { discoverComponents, promotionComponents } from '../layouts/page-components';
import { contentPage } from '../layouts/pages';
import { notFound } from '../refusal';

/** Content pages and layouts. */
export const contentCalls: Calls = {
  appDecorateHomeApi: homeLayout,
  appDecorateExpressApi: expressLayout,
  appDecorateTypeListAPI: homeLayout,
  getLanding: (call) => contentPage(call, call.query.pageLabelOrId),
  cmsPagesAPI: (call) => contentPage(call, call.query.pageLabelOrId || call.query.code),
  cmsPageApi: (call) => contentPage(call, call.query.pageLabelOrId || call.query.code),
  cmsComponentsAPI(call) {
    const wanted = call.query.componentIds?.split(/[,\s]+/) ?? [];
    return { component: allComponents(call).filter(({ uid = '' }) => wanted.includes(uid)) };
  },
  cmsStoreServiceComponentsAPI: (call) => ({
    component: allComponents(call).filter(({ uid }) => uid === call.path.id),
  }),
  cmsPromotionBarTabComponentAPI: (call) => ({ sections: uids(promotionLinks(call).groups) }),
  componentsComponentIdAPI(call) {
    const component = allComponents(call).find(({ uid }) => uid === call.path.componentId);
    if (!component) throw notFound('Component');
    return component;
  },
  pageComponentsListApi: (call) => [{ pageComponentVOList: promotionComponents(call, call.query.keyType) }],
  discoverComponentsListApi: (call) => [{ pageComponentVOList: discoverComponents(call) }],
};

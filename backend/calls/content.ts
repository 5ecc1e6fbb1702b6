import type { CmsComponent } from '@/records/cms';
import type { Call, Calls } from '../call';
import { topicComponents } from '../layouts/category-tab';
import { allComponents, promotionLinks, uids } from '../layouts/components';
import { expressLayout, homeLayout } from '../layouts/home';
import { landingComponents } from '../layouts/landing-pages';
import { discoverComponents, promotionComponents } from '../layouts/page-components';
import { contentPage } from '../layouts/pages';
import { notFound } from '../refusal';

const everyComponent = (call: Call): CmsComponent[] => [
  ...allComponents(call),
  ...landingComponents(call),
  ...topicComponents(call),
];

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
    return { component: everyComponent(call).filter(({ uid = '' }) => wanted.includes(uid)) };
  },
  cmsStoreServiceComponentsAPI: (call) => ({
    component: everyComponent(call).filter(({ uid }) => uid === call.path.id),
  }),
  cmsPromotionBarTabComponentAPI: (call) => ({ sections: uids(promotionLinks(call).groups) }),
  componentsComponentIdAPI(call) {
    const component = everyComponent(call).find(({ uid }) => uid === call.path.componentId);
    if (!component) throw notFound('Component');
    return component;
  },
  pageComponentsListApi: (call) => [{ pageComponentVOList: promotionComponents(call, call.query.keyType) }],
  discoverComponentsListApi: (call) => [{ pageComponentVOList: discoverComponents(call) }],
};

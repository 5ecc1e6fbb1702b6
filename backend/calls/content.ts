/*
 * Serves content pages and their components, which the layout modules build for each call. Pages
 * are found by type, label or code, and components by uid through one shared lookup. Calls for
 * lists leave out uids that are not found, and only the call for a single component refuses them.
 */
import type { CmsComponent } from '@/records/cms';
import type { Call, Calls } from '../call';
import { topicComponents } from '../layouts/category-tab';
import { allComponents, promotionLinks, uids } from '../layouts/components';
import { discoverComponents } from '../layouts/discover';
import { expressLayout, homeLayout } from '../layouts/home';
import { bannerByUid } from '../layouts/landing-banners';
import { blogPosts } from '../layouts/landing-slots';
import { promotionComponents } from '../layouts/page-components';
import { contentPage } from '../layouts/pages';
import { productComponents, productContentPage } from '../layouts/product-content';
import { notFound } from '../refusal';

/** The components of these uids, as far as there are any. */
function componentsOf(call: Call, wanted: (string | undefined)[]): CmsComponent[] {
  // The order decides when two components share a uid, since the first one found wins.
  const listed = [...allComponents(call), ...blogPosts(call), ...topicComponents(call), ...productComponents(call)];
  // The answer follows the order of the uids asked for, and one asked for twice comes twice.
  // Banners are tried last, and a uid without any match adds nothing.
  return wanted.flatMap((uid = '') => listed.find((one) => one.uid === uid) ?? bannerByUid(call, uid) ?? []);
}

/**
 * An empty label counts as missing, so the code is used instead.
 */
const pageByType = (call: Call) =>
  call.query.pageType === 'ProductPage'
    ? productContentPage(call)
    : contentPage(call, call.query.pageLabelOrId || call.query.code);

/** Content pages and layouts. */
export const contentCalls = {
  appDecorateHomeApi: homeLayout,
  appDecorateExpressApi: expressLayout,
  appDecorateTypeListAPI: homeLayout,
  getLanding: (call) => contentPage(call, call.query.pageLabelOrId),
  cmsPagesAPI: pageByType,
  cmsPageApi: pageByType,
  // Accepts commas, spaces or both between ids: "a, b" gives a and b. Without componentIds the
  // list is empty.
  cmsComponentsAPI: (call) => ({ component: componentsOf(call, call.query.componentIds?.split(/[,\s]+/) ?? []) }),
  // An unknown id gives an empty list here, whereas componentsComponentIdAPI throws notFound.
  cmsStoreServiceComponentsAPI: (call) => ({ component: componentsOf(call, [call.path.id]) }),
  cmsPromotionBarTabComponentAPI: (call) => ({ sections: uids(promotionLinks(call).groups) }),
  componentsComponentIdAPI(call) {
    const [component] = componentsOf(call, [call.path.componentId]);
    if (!component) throw notFound('Component');
    return component;
  },
  pageComponentsListApi: (call) => [{ pageComponentVOList: promotionComponents(call, call.query.keyType) }],
  discoverComponentsListApi: (call) => [{ pageComponentVOList: discoverComponents(call) }],
} satisfies Calls;

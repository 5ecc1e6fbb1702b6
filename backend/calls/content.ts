import type { Calls } from '../call';

const noPage = { title: '', contentSlots: { contentSlot: [] } };

/** Content pages and layouts: empty until the feature that shows them brings its own. */
export const contentCalls: Calls = {
  appDecorateHomeApi: () => [],
  appDecorateExpressApi: () => [],
  appDecorateTypeListAPI: () => [],
  advertisementListAPI: () => [],
  getLanding: () => noPage,
  cmsPagesAPI: () => noPage,
  cmsComponentsAPI: () => ({ component: [] }),
  cmsStoreServiceComponentsAPI: () => ({ component: [] }),
  cmsPromotionBarTabComponentAPI: () => ({ sections: '' }),
  pageComponentsListApi: () => [{ pageComponentVOList: [] }],
  discoverComponentsListApi: () => [{ pageComponentVOList: [] }],
  staticContentListAPI: () => [],
  contactUsListAPI: () => [],
  faqAPI: () => [],
  getVideoShareList: () => [],
  chatroomConfigListApi: () => [],
};

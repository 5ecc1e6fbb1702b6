import { commerce, json, liveStream, middleware, quiet, recommendations } from './calls';

const finder = '/foundation-finder/{baseSiteId}';
const profile = '/beautyProfile/{baseSiteId}';
const plainIdentity = { hasPlainIdentity: true };

/** Skin analysis, beauty profile, foundation finder, try-on data and live streams. */
export const beautyEndpoints = {
  skinAnalystAPI: middleware.post('/glowscan/analysis', quiet),
  glowscanImageAPI: middleware.post('/glowscan/image', { ...quiet, hasBareStatus: true }),
  glowscanRoutineAPI: middleware.post('/glowscan/routine', quiet),
  glowscanEmailAPI: middleware.post('/glowscan/email', quiet),
  glowscanQuestionListAPI: middleware.get('/glowscan/questions'),
  glowscanAcnePointAPI: middleware.get('/glowscan/acnePoints'),
  glowscanHomepageAPI: middleware.get('/glowscan/page/{key}'),
  // The promotion's type follows the path and may be empty.
  glowscanProductPromotionAPI: middleware.get('/glowscan/promotions?type={type}'),
  getSeasonalColorResultApi: middleware.get('/glowscan/seasonalColor'),

  // The key may hold a "/", as in "glowscan/history".
  glowscanBeautyProfilepageAPI: middleware.get('/beautyProfile/page/{key}'),
  glowscanBeautyGetbaseproductAPI: middleware.get('/beautyProfile/baseProduct'),
  postMyConcernUpdateAPI: middleware.post('/beautyProfile/concerns', quiet),
  beautyProfileTutorialApi: middleware.get('/beautyProfile/tutorialPage', plainIdentity),
  colorOfTheYearApi: recommendations.get('/ai/v2/prodrecomm/coty/{baseSiteId}/{colour}'),
  hotLookListApi: commerce.get('/{baseSiteId}/products/modiface/HotlookList'),
  hotLookHistoryApi: middleware.get('/beautyProfile/user/hotLooks/history', plainIdentity),
  getSubClubResultApi: middleware.get('/beautyProfile/subClub'),
  postBeautyProfileUserUpdate: middleware.post('/beautyProfile/userUpdate', quiet),
  glowscanBeautyProfilepageProductAPI: middleware.get(`${profile}/products`),
  postPurchaseHistory: middleware.post(`${profile}/purchaseHistory`, quiet),
  postReviewFlipCardUpdate: middleware.post(`${profile}/purchaseHistory/review`, quiet),
  getConcernProductResultApi: middleware.get(`${profile}/concerns/{concernId}/products`),
  getSimilarResultApi: middleware.get(`${profile}/similarMembers`),

  getFoundationFinderCampaign: middleware.get(`${finder}/campaign`),
  getFoundationQuestionList: middleware.get(`${finder}/campaign/{campaignId}/questions`),
  postFoundationFinderMobileSuggestion: middleware.post(`${finder}/suggestion`, { ...quiet, hasBareStatus: true }),
  postFoundationFinderAnswer: middleware.post(`${finder}/answers`, quiet),
  postFoudationResultSave: middleware.post(`${finder}/results`, quiet),
  postFoundationFinderResultEmail: middleware.post(`${finder}/results/email`, quiet),
  postFoundationFinderFeedback: middleware.post(`${finder}/feedback`, quiet),
  postFoundationProductLike: middleware.post(`${finder}/likes`, quiet),
  postFoundationFinderUserUpdate: middleware.post(`${finder}/results/user`, quiet),

  getModifaceProductList: middleware.get('/modiface/products?categoryCode={categoryCode}'),
  getModifaceHotlookList: middleware.get('/modiface/hotlooks'),
  getModifaceFilterList: middleware.get('/modiface/filters'),
  getHairArProductsList: middleware.get('/modiface/hair/products'),
  getHairArCategoryList: middleware.get('/modiface/hair/categories'),

  // Bodies of the live-stream server are form-encoded; the runner sets their content type.
  postGetVideoList: liveStream.post('/video/list', json),
  postGetVideoInfo: liveStream.post('/video/info', json),
  postGetWatchTime: liveStream.post('/video/watchTime', json),
  postGetVideoCats: liveStream.post('/video/categories', json),
  postGetVidShopItem: liveStream.post('/video/products', json),
  postVidComments: liveStream.post('/video/comments', json),
  postReportView: liveStream.post('/video/report', json),
  postGetIsFollowUser: liveStream.post('/follow/check', json),
  postGetFollowUser: liveStream.post('/follow/update', json),
  postAppFollowUser: liveStream.post('/follow/app', json),
  postGetFollower: liveStream.post('/follow/list', json),
  postGetLiveHost: liveStream.post('/host/info', json),
  postGetLiveInfo: liveStream.post('/live/search', json),
  postCheckLiveItem: liveStream.post('/live/byProduct', json),
  getCheckoutLiveStreamProductAPI: liveStream.post('/live/cart', json),
};

import type {
  BeautyProfileConcern,
  BoughtProduct,
  ColorOfYearReply,
  ConcernProduct,
  FavouriteBrand,
  ProfilePages,
  SeasonalColor,
  TutorialSlideRecord,
} from '@/records/beauty-profile';
import type { FinderResults, FoundationFinderCampaign, FoundationFinderQuestion } from '@/records/foundation-finder';
import type {
  BagStream,
  LiveCategory,
  LiveHost,
  LiveHostSummary,
  LiveShopItem,
  LiveVideo,
  ProductStream,
} from '@/records/live-stream';
import type {
  AcneFindings,
  GlowscanProductEntry,
  GlowscanQuestion,
  GlowscanRoutineEntry,
  GlowscanScanMessage,
  SimilarConcernRecord,
  SkinAnalystData,
} from '@/records/skin-analysis';
import type { HairCategory, HotLookRecord, HotLookVisit } from '@/records/try-on';
import type { TryOnProductRecord } from '@/rules/try-on/try-on-products';
import type { Empty } from '../endpoint-record';
import { commerce, json, liveStream, memberData, middleware, quiet, recommendations } from './calls';

const finder = '/foundation-finder/{baseSiteId}';
const profile = '/beautyProfile/{baseSiteId}';
const plainIdentity = { hasPlainIdentity: true };

/** Skin analysis, beauty profile, foundation finder, try-on data and live streams. */
export const beautyEndpoints = {
  skinAnalystAPI: memberData.post<SkinAnalystData>('/glowscan/analysis', quiet),
  glowscanImageAPI: middleware.post<unknown, GlowscanScanMessage>('/glowscan/image', { ...quiet, hasBareStatus: true }),
  glowscanRoutineAPI: memberData.post<GlowscanRoutineEntry[]>('/glowscan/routine', quiet),
  glowscanEmailAPI: middleware.post<Empty>('/glowscan/email', quiet),
  glowscanQuestionListAPI: middleware.get<GlowscanQuestion[]>('/glowscan/questions'),
  glowscanAcnePointAPI: middleware.get<AcneFindings>('/glowscan/acnePoints'),
  glowscanHomepageAPI: middleware.get<{ configJson?: string }>('/glowscan/page/{key}'),
  // The promotion's type follows the path and may be empty.
  glowscanProductPromotionAPI: middleware.get<GlowscanProductEntry[]>('/glowscan/promotions?type={type}'),
  getSeasonalColorResultApi: memberData.get<SeasonalColor | null>('/glowscan/seasonalColor'),

  // The key may hold a "/", as in "glowscan/history".
  glowscanBeautyProfilepageAPI: memberData.get<ProfilePages[keyof ProfilePages]>('/beautyProfile/page/{key}'),
  glowscanBeautyGetbaseproductAPI: middleware.get<Record<string, string>>('/beautyProfile/baseProduct'),
  postMyConcernUpdateAPI: memberData.post<BeautyProfileConcern[]>('/beautyProfile/concerns', quiet),
  beautyProfileTutorialApi: memberData.get<(TutorialSlideRecord | null)[]>(
    '/beautyProfile/tutorialPage',
    plainIdentity,
  ),
  colorOfTheYearApi: recommendations.get<ColorOfYearReply>('/ai/v2/prodrecomm/coty/{baseSiteId}/{colour}'),
  hotLookListApi: commerce.get<{ hotlookList?: HotLookRecord[] }>('/{baseSiteId}/products/modiface/HotlookList'),
  hotLookHistoryApi: memberData.get<HotLookVisit[]>('/beautyProfile/user/hotLooks/history', plainIdentity),
  getSubClubResultApi: memberData.get<unknown, { hashedId?: string }>('/beautyProfile/subClub'),
  postBeautyProfileUserUpdate: memberData.post<Empty>('/beautyProfile/userUpdate', quiet),
  glowscanBeautyProfilepageProductAPI: memberData.get<unknown, { brands?: FavouriteBrand[] }>(`${profile}/products`),
  postPurchaseHistory: memberData.post<unknown, { categories?: { category?: string; products?: BoughtProduct[] }[] }>(
    `${profile}/purchaseHistory`,
    quiet,
  ),
  postReviewFlipCardUpdate: memberData.post<Empty>(`${profile}/purchaseHistory/review`, quiet),
  getConcernProductResultApi: memberData.get<unknown, { products?: ConcernProduct[] }>(
    `${profile}/concerns/{concernId}/products`,
  ),
  getSimilarResultApi: memberData.get<unknown, { concerns?: SimilarConcernRecord[] }>(`${profile}/similarMembers`),

  getFoundationFinderCampaign: middleware.get<FoundationFinderCampaign[]>(`${finder}/campaign`),
  getFoundationQuestionList: middleware.get<FoundationFinderQuestion[]>(`${finder}/campaign/{campaignId}/questions`),
  postFoundationFinderMobileSuggestion: middleware.post<unknown, FinderResults>(`${finder}/suggestion`, {
    ...quiet,
    hasBareStatus: true,
  }),
  postFoundationFinderAnswer: middleware.post<Empty>(`${finder}/answers`, quiet),
  postFoudationResultSave: memberData.post<{ resultId?: string }>(`${finder}/results`, quiet),
  postFoundationFinderResultEmail: memberData.post<Empty>(`${finder}/results/email`, quiet),
  postFoundationFinderFeedback: middleware.post<Empty>(`${finder}/feedback`, quiet),
  postFoundationProductLike: middleware.post<Empty>(`${finder}/likes`, quiet),
  postFoundationFinderUserUpdate: memberData.post<Empty>(`${finder}/results/user`, quiet),

  getModifaceProductList: middleware.get<unknown, { hokLookProducts?: TryOnProductRecord[] }>(
    '/modiface/products?categoryCode={categoryCode}',
  ),
  getModifaceHotlookList: middleware.get<unknown, { hotlookList?: HotLookRecord[] }>('/modiface/hotlooks'),
  getModifaceFilterList: middleware.get<{ id?: number; name?: string }[]>('/modiface/filters'),
  getHairArProductsList: middleware.get<unknown, { hairArProducts?: TryOnProductRecord[] }>('/modiface/hair/products'),
  getHairArCategoryList: middleware.get<HairCategory[]>('/modiface/hair/categories'),

  // Bodies of the live-stream server are form-encoded; the runner sets their content type.
  postGetVideoList: liveStream.post<{ status?: boolean; mediaLists?: LiveVideo[] }>('/video/list', json),
  postGetVideoInfo: liveStream.post<{ status?: boolean; data?: LiveVideo }>('/video/info', json),
  postGetWatchTime: liveStream.post<{ status?: boolean; watchtime?: number }>('/video/watchTime', json),
  postGetVideoCats: liveStream.post<{ status?: boolean; data?: LiveCategory[] }>('/video/categories', json),
  postGetVidShopItem: liveStream.post<{ status?: boolean; items?: LiveShopItem[] }>('/video/products', json),
  postVidComments: liveStream.post<{ status?: boolean; data?: unknown[] }>('/video/comments', json),
  postReportView: liveStream.post<{ status?: boolean }>('/video/report', json),
  postGetIsFollowUser: liveStream.post<{ status?: boolean; isFollow?: boolean }>('/follow/check', json),
  postGetFollowUser: liveStream.post<{ status?: boolean }>('/follow/update', json),
  postAppFollowUser: liveStream.post<{ status?: boolean; data?: LiveVideo[] }>('/follow/app', json),
  postGetFollower: liveStream.post<{ status?: boolean; data?: LiveVideo[] }>('/follow/list', json),
  postGetLiveHost: liveStream.post<LiveHost>('/host/info', json),
  postGetLiveInfo: liveStream.post<{ status?: boolean; data?: (LiveVideo | LiveHostSummary)[] }>('/live/search', json),
  postCheckLiveItem: liveStream.post<ProductStream>('/live/byProduct', json),
  getCheckoutLiveStreamProductAPI: liveStream.post<BagStream[] | { status?: boolean }>('/live/cart', json),
};

import { asList } from '@/basics/as-list';
import { queryCurrency } from '@/config/market-facts';
import { ApiEndpoints } from '@/network/api-endpoints';
import type { EndpointRecord, MiddlewareAnswer } from '@/network/endpoint-record';
import type { BoughtProduct, FavouriteBrand, FoundationProduct, ProfilePages } from '@/records/beauty-profile';
import { getFoundationFinderProductQueryCode } from '@/rules/product/foundation-query';
import { MemberSession } from '@/session/member-session';
import { currentStore } from '@/store/current-store';
import type { FieldsOf } from '@/store/request-types';
import { SkinAnalysisActions } from '@/store/skin-analysis/actions';
import { defineCalls, send } from '../engine/define-calls';
import { isRealAnswer } from '../engine/real-answer';
import type { Reply, Run } from '../engine/run';
import { type Creator, callback, dispatch, type Steps, stepIf } from '../engine/steps';
import { findByCode } from '../search/by-code';

const failure = [callback('onFailure', 'rawError')];

/** For calls that only answer through their callbacks. */
const answerOnly = { success: [callback('onSuccess', 'copy')], failure };

const failedWith = (creator: Creator) => [...failure, dispatch(creator, 'wrappedError')];

/** No other result was stored since the request: the shopper may have left, and look at an older one. */
const isStillWanted = ({ state }: Run<unknown>) =>
  state.glowscan.resultCount === currentStore.state()?.glowscan.resultCount;

interface PageRequest {
  data: { key: string };
}

/** The key may hold a "/" that belongs to the path. */
const page =
  <Body>(record: EndpointRecord) =>
  ({ request }: Run<PageRequest>): EndpointRecord<Body> => ({
    ...record,
    api: record.api.replace('{key}', () => request.data.key),
  });

/** The answer's form depends on the key in the request. */
const profilePage = <Key extends keyof ProfilePages>() =>
  page<MiddlewareAnswer<ProfilePages[Key]>>(ApiEndpoints.glowscanBeautyProfilepageAPI);
/** Identifies the member to the recommendation services. */
const hash = ({ hashedId }: Run) => ({ 'X-JWT-HASH': hashedId });

/** The middleware also answers some other codes with success, and has then done nothing. */
const isDone = ({ body }: Run) => body?.status?.code === 1000;

/** Loads the products that a service only names. */
function* findProducts(products: BoughtProduct[]): Steps<Reply | undefined> {
  // An empty query would find the whole shop.
  const query = products.flatMap(({ base_product }) => base_product || []).join(',');
  if (!query) return undefined;
  return yield* findByCode(query);
}

const isMembersSummary = ({ request }: Run<PageRequest>) => request.data.key === 'tagging' && MemberSession.isLogin();

/** Finds the product that each shade belongs to. Undefined on failure: the rest of the summary does not need it. */
function* findBaseProducts(run: Run, foundation: FoundationProduct): Steps {
  try {
    const reply = yield* send(run, {
      record: ApiEndpoints.glowscanBeautyGetbaseproductAPI,
      data: {
        lang: run.language,
        region: run.market,
        productcode: getFoundationFinderProductQueryCode(foundation),
      },
    });
    const { status, data, ...beside } = reply.data;
    return status?.code === 1000 ? (data ?? beside) : undefined;
  } catch {
    return undefined;
  }
}

/** The member's summary names shades; the page also wants the products that they belong to. */
function* loadProfilePage(run: Run<PageRequest>): Steps<Reply> {
  const reply = yield* send(run, { record: profilePage<'tagging'>() });
  const summary = reply.data?.data;
  const foundation = summary?.product?.foundationProduct;
  if (!isMembersSummary(run) || !foundation) return reply;
  const baseProductCode = yield* findBaseProducts(run, foundation);
  const foundationProduct = { ...foundation, baseProductCode };
  const data = { ...summary, product: { ...summary.product, foundationProduct } };
  return { ...reply, data: { ...reply.data, data } };
}

/** The first product of each brand, best brand first. */
function* loadProfileProducts(run: Run<{ data: { memberNumber?: string } }>): Steps {
  const { data } = yield* send(run, {
    record: ApiEndpoints.glowscanBeautyProfilepageProductAPI,
    data: { memberNumber: run.request.data.memberNumber },
  });
  const brands = asList<FavouriteBrand>(data?.brands);
  brands.sort((a, b) => Number(a.brand_rank) - Number(b.brand_rank));
  return { data: yield* findProducts(brands.flatMap(({ products }) => products?.[0] ?? [])) };
}

/** What the member bought and has not reviewed yet. */
function* loadProductsToReview(run: Run): Steps {
  const { data } = yield* send(run, { record: ApiEndpoints.postPurchaseHistory, data: hash });
  if (!data?.categories) return { data: null };
  const bought: BoughtProduct[] = data.categories.flatMap(
    ({ products }: { products?: BoughtProduct[] }) => products ?? [],
  );
  const open = bought.filter(({ review }) => String(review) === '0');
  if (open.length === 0) return { data: undefined };
  const found = yield* findProducts(open);
  if (!found) throw new Error('The products to review were not found');
  return { data: { ...found.data.products } };
}

type ConcernChoice = FieldsOf<typeof SkinAnalysisActions.postGlowscanBeautyProfileMyConcernUpdate>;

/** The skin analysis, and the beauty profile that grows from its results. */
export const GlowscanSaga = defineCalls(SkinAnalysisActions, {
  // The analysis
  postGlowscanImage: {
    isRead: true,
    record: ApiEndpoints.glowscanImageAPI,
    data: ({ request: { data } }) => ({ lang: data.lang, region: data.region, image: data.image }),
    success: [dispatch(SkinAnalysisActions.postGlowscanImageSuccess, 'copy'), callback('onSuccess', 'body')],
    failure: failedWith(SkinAnalysisActions.postGlowscanImageFailure),
  },
  getGlowscanQuestionList: {
    record: ApiEndpoints.glowscanQuestionListAPI,
    success: [dispatch(SkinAnalysisActions.getGlowscanQuestionListSuccess, 'copy'), callback('callback', 'body')],
    failure: [...failure, dispatch(SkinAnalysisActions.getGlowscanQuestionListFailure, 'networkError')],
  },
  postSkinAnalyst: {
    mode: 'latest',
    record: ApiEndpoints.skinAnalystAPI,
    data: ({ request: { age, gender, skinType, skinSensitive, facePicture } }) => ({
      age,
      gender,
      skinType,
      skinSensitive,
      facePicture,
    }),
    success: [
      stepIf(
        (run) => isStillWanted(run) && Boolean(run.result),
        dispatch(SkinAnalysisActions.postSkinAnalystSuccess, 'copy'),
      ),
      callback('onSuccess', 'result'),
    ],
    failure: failedWith(SkinAnalysisActions.postSkinAnalystFailure),
    afterLoss: { sendAgain: 'The same photo has the same result, which at worst is in the history twice' },
  },
  postGlowscanRoutine: {
    mode: 'latest',
    isRead: true,
    record: ApiEndpoints.glowscanRoutineAPI,
    // Without tags the middleware wants a record around the empty list.
    data: ({ request: { tag, analysisId } }) => ({ tag: tag ?? { tag: [] }, analysisId: analysisId ?? '' }),
    success: [
      stepIf(isStillWanted, dispatch(SkinAnalysisActions.postGlowscanRoutineSuccess, 'copy')),
      callback('onSuccess', 'body'),
    ],
    failure: failedWith(SkinAnalysisActions.postGlowscanRoutineFailure),
  },
  getGlowscanProductPromotion: {
    record: ApiEndpoints.glowscanProductPromotionAPI,
    path: ({ request }) => ({ type: request.data }),
    success: [callback('onSuccess', 'body'), dispatch(SkinAnalysisActions.getGlowscanProductPromotionSuccess, 'copy')],
    failure: failedWith(SkinAnalysisActions.getGlowscanProductPromotionFailure),
  },
  postGlowscanEmail: {
    record: ApiEndpoints.glowscanEmailAPI,
    check: isRealAnswer,
    data: ({ request: { name, email } }) => ({ name: name ?? '', email: email ?? '' }),
    success: [callback('onSuccess', 'response')],
    failure,
    afterLoss: { sendAgain: 'At worst the same mail comes twice' },
  },
  getGlowscanHomepage: {
    isRead: true,
    record: page<MiddlewareAnswer<{ configJson?: string }>>(ApiEndpoints.glowscanHomepageAPI),
    success: [callback('onSuccess', 'copy'), dispatch(SkinAnalysisActions.getGlowscanHomepageSuccess, 'copy')],
    failure: failedWith(SkinAnalysisActions.getGlowscanHomepageFailure),
  },
  getGlowscanPoint: { record: ApiEndpoints.glowscanAcnePointAPI, success: answerOnly.success },
  getSeasonalColorResult: {
    ...answerOnly,
    record: ApiEndpoints.getSeasonalColorResultApi,
    data: ({ request }) => ({ analysisId: request.data?.analysisId }),
  },

  // The beauty profile
  getGlowscanBeautyProfilepage: {
    isRead: true,
    steps: loadProfilePage,
    success: [
      callback('onSuccess', 'copy'),
      stepIf(isMembersSummary, dispatch(SkinAnalysisActions.getGlowscanBeautyProfilepageSuccess, 'copy')),
    ],
    failure,
  },
  getGlowscanBeautyProfileMyConcern: {
    isRead: true,
    record: profilePage<'myConcern'>(),
    success: [
      callback('onSuccess', 'copy'),
      stepIf(
        isDone,
        dispatch(SkinAnalysisActions.getGlowscanBeautyProfileMyConcernSuccess, ({ result }) => ({ ...result })),
      ),
    ],
    failure,
  },
  getGlowscanBeautyProfileMyConcernAll: { ...answerOnly, isRead: true, record: profilePage<'myConcernAll'>() },
  postGlowscanBeautyProfileMyConcernUpdate: {
    record: ApiEndpoints.postMyConcernUpdateAPI,
    data: ({ request }) => ({ selected: request.data.data.map(({ id }) => id) }),
    success: [
      callback('onSuccess', 'copy'),
      stepIf(
        isDone,
        dispatch(SkinAnalysisActions.getGlowscanBeautyProfileMyConcernSuccess, ({ request }: Run<ConcernChoice>) => ({
          ...request.data.data,
        })),
      ),
    ],
    failure,
    afterLoss: { sendAgain: 'The whole list is replaced' },
  },
  getGlowscanBeautyProfileProduct: {
    isRead: true,
    steps: loadProfileProducts,
    success: [callback('onSuccess', 'copy')],
    failure,
  },
  getGlowscanBeautyProfilePurchaseHistoryProduct: {
    isRead: true,
    steps: loadProductsToReview,
    success: [stepIf(({ body }) => body !== undefined, callback('onSuccess', 'body'))],
    failure,
  },
  postGlowscanBeautyProfilePurchaseReviewUpdate: {
    ...answerOnly,
    record: ApiEndpoints.postReviewFlipCardUpdate,
    data: (run) => {
      const { memberNumber, productCode, value } = run.request.data;
      return { memberNumber, productCode, review: value, ...hash(run) };
    },
    afterLoss: { sendAgain: 'A member has one rating for a product' },
  },
  postGlowscanBeautyProfileUserUpdate: {
    record: ApiEndpoints.postBeautyProfileUserUpdate,
    data: ({ request }) => ({ analysisId: request.data?.analysisId }),
    // The page reads the status of the body.
    success: [callback('onSuccess', 'response')],
    failure,
    afterLoss: { sendAgain: 'An analysis has one owner' },
  },
  searchProductsByCodes: {
    ...answerOnly,
    record: ApiEndpoints.productListSearchApi,
    // For a bag that goes to Macau the network layer replaces the currency with patacas.
    data: ({ request, market }) => ({
      query: request.data.codes.join(' '),
      fields: 'FULL',
      curr: queryCurrency(market),
    }),
    lists: ['products'],
  },
  getBeautyProfileTutorial: { ...answerOnly, record: ApiEndpoints.beautyProfileTutorialApi },
  getColorOfTheYear: {
    ...answerOnly,
    record: ApiEndpoints.colorOfTheYearApi,
    path: ({ request }) => ({ colour: request.data.colour }),
  },
  getHotLooks: { ...answerOnly, record: ApiEndpoints.hotLookListApi },
  getHotLookHistory: { ...answerOnly, record: ApiEndpoints.hotLookHistoryApi },
  getSubClubResult: { ...answerOnly, record: ApiEndpoints.getSubClubResultApi },
  getConcernProductResult: {
    ...answerOnly,
    record: ApiEndpoints.getConcernProductResultApi,
    path: ({ request }) => ({ concernId: request.data.concernId }),
    data: hash,
  },
  getSimilarResult: {
    ...answerOnly,
    record: ApiEndpoints.getSimilarResultApi,
    data: ({ request }) => ({ 'X-JWT-HASH': request.data.xjwthash }),
  },
});

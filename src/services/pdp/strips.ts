import { all, call } from 'redux-saga/effects';
import { PerfTraceName, traceEventStop } from '@/analytics/perf-trace-name';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { ApiEndpoints } from '@/network/api-endpoints';
import type { EndpointRecord } from '@/network/endpoint-record';
import type { ProductWsDTO } from '@/records/product';
import type { RecommendationResult, RecommendedCodes, RelatedTag, RelatedTags } from '@/records/product-page';
import { PdpActions } from '@/store/pdp/actions';
import type { FieldsOf } from '@/store/request-types';
import { type CallRow, defineCall, defineCalls, withMarketPath } from '../engine/define-calls';
import type { Reply } from '../engine/run';
import { callback, dispatch, type Step, type Steps, stepIf } from '../engine/steps';
import { findByCode } from '../search/by-code';

/** What the page says of its product. */
type Page = FieldsOf<typeof PdpActions.pdpAiInit>['payload'];

interface Recommender {
  id: string;
  isOn: (page: Page) => unknown;
  ask: (page: Partial<Page>) => Steps<Reply | undefined>;
  codes: (answer: Reply['data'], page: Page) => string[];
  /** Further fields for the page, from the answer or without one. */
  more?: (answer: Reply['data'], page: Page) => Partial<RecommendationResult>;
}

/** Products that go with the one in the path. */
const recommends = (
  record: () => EndpointRecord<RecommendedCodes, unknown>,
  failure: Step[] = [],
): CallRow<Partial<Page>, RecommendedCodes> => ({
  isRead: true,
  record,
  path: ({ request }) => ({ productCode: request.productCode }),
  lists: ['recommends?'],
  check: ({ data }) => Array.isArray(data?.recommends),
  failure,
});
const recommendedCodes = ({ recommends = [] }: RecommendedCodes): string[] =>
  recommends.flatMap(({ base_product_code }) => base_product_code ?? []);

function tagsOf(answer: RelatedTags | undefined, lang: string): RelatedTag[] | undefined {
  const tags = answer?.[`tags_${lang}`];
  return Array.isArray(tags) ? tags : undefined;
}

export const recommendationStripCalls = defineCalls(PdpActions, {
  pdpAiInit: {
    isRead: true,
    *steps({ payload }): Steps {
      return { data: yield* findStrips(payload) };
    },
    success: [callback('success', 'body')],
    failure: [() => traceEventStop(PerfTraceName.PDP_START)],
  },
  getRealTimeBrowsingRecommendation: {
    isRead: true,
    record: withMarketPath(
      ApiEndpoints.getRealTimeBrowsingRecommendation,
      BuConfigFlags.getRealTimeBrowsingRecommendationApi,
    ),
    data: ({ request }) => ({ memberNumber: request.memberNumber }),
    lists: ['products?'],
    check: ({ data }) => Array.isArray(data?.products),
    failure: [dispatch(PdpActions.getRealTimeBrowsingRecommendationFailure, 'wrappedError')],
  },
  getWhyNotTryRecommendation: recommends(
    withMarketPath(ApiEndpoints.getWhyNotTryRecommendation, BuConfigFlags.getWhyNotTryRecommendationApi),
    [dispatch(PdpActions.getWhyNotTryRecommendationFailure, 'wrappedError')],
  ),
  getSocialProofMessaging: {
    record: ApiEndpoints.getSocialProofMessage,
    path: ({ payload: { productCode, pageType, lang } }) => ({ productCode, pageType, lang }),
    success: [dispatch(PdpActions.getSocialProofMessagingSuccess, 'copy'), callback('success', 'body')],
    failure: [
      dispatch(PdpActions.getSocialProofMessagingFailure, 'rawError'),
      // Lists show nothing without a message; only the bag waits for an answer.
      stepIf(({ payload }) => payload.isCart === true, callback('failure', 'rawError')),
    ],
  },
});

/** In the order in which the page receives them. */
const recommenders: Recommender[] = [
  {
    id: 'RealTimeBrowsingRecommendation',
    isOn: BuConfigFlags.isShowRealTimeBrowsing,
    ask: recommendationStripCalls.getRealTimeBrowsingRecommendation,
    codes: ({ products = [] }: RecommendedCodes) => products.flatMap(({ base_product }) => base_product ?? []),
  },
  {
    id: 'WhyNotTryRecommendation',
    isOn: BuConfigFlags.isShowWhyNotTry,
    ask: recommendationStripCalls.getWhyNotTryRecommendation,
    codes: recommendedCodes,
  },
  {
    id: 'ComplementaryProductRecommendation',
    isOn: BuConfigFlags.isShowComplementaryProduct,
    ask: defineCall(
      recommends(
        withMarketPath(
          ApiEndpoints.getComplementaryProductRecommendation,
          BuConfigFlags.getComplementaryProductRecommendationApi,
        ),
      ),
    ),
    codes: recommendedCodes,
  },
  {
    id: 'ComboSetIdentification',
    isOn: BuConfigFlags.isShowComboSetIdentification,
    ask: defineCall({
      ...recommends(withMarketPath(ApiEndpoints.getComboSetIdentification, BuConfigFlags.getComboSetIdentificationApi)),
      // The product itself may list its bundles.
      when: ({ request }) => !request.pdpBundles?.length,
    }),
    codes: recommendedCodes,
    more: (answer, { pdpBundles }) =>
      answer ? {} : { codes: (pdpBundles ?? []).map(({ code = '' }: { code?: string }) => code) },
  },
  {
    id: 'SubstitutionalProduct',
    isOn: ({ stockLevelStatus }) => BuConfigFlags.isShowSubstitutionalProduct() && stockLevelStatus !== 'outOfStock',
    ask: defineCall(
      recommends(withMarketPath(ApiEndpoints.getSubstitutionalProduct, BuConfigFlags.getSubstitutionalProductApi)),
    ),
    codes: recommendedCodes,
  },
  {
    id: 'RelatedTags',
    isOn: BuConfigFlags.isShowRelatedTags,
    ask: defineCall({
      record: withMarketPath(ApiEndpoints.getRelatedTags, BuConfigFlags.getRelatedTagsApi),
      path: ({ request: { productCode, categoryCode, lang } }) => ({ productCode, categoryCode, lang }),
    }),
    codes: (answer, { lang }) => (tagsOf(answer, lang) ?? []).flatMap((tag) => tag?.products ?? []),
    more(answer, { lang }) {
      const originalTags = tagsOf(answer, lang);
      return originalTags ? { originalTags } : { originalTags: [], recommendInfo: {} };
    },
  },
  {
    id: 'SocialProofMessage',
    isOn: BuConfigFlags.isShowPDPSocialProofMessaging,
    ask: ({ baseProductCode = '', lang = '' }) =>
      recommendationStripCalls.getSocialProofMessaging({
        payload: { pageType: 'PDP', productCode: baseProductCode, lang },
      }),
    codes: () => [],
    more: (answer) => ({ socialMessages: answer ?? [], recommendInfo: undefined }),
  },
];

function* askRecommender(recommender: Recommender, page: Page): Steps<RecommendationResult> {
  const { id, ask, codes, more } = recommender;
  const answer = (yield* ask(page))?.data;
  const { _id = '', product_code = '' } = answer ?? {};
  const result = {
    id,
    codes: answer ? codes(answer, page) : [],
    recommendInfo: answer ? { _id, product_code } : {},
    ...more?.(answer, page),
  };
  // An empty code would match every product that lacks one.
  return { ...result, codes: result.codes.filter(Boolean) };
}

/** Queries all recommenders at once, and then loads all their products in one search. */
function* findStrips(page: Page): Steps<RecommendationResult[]> {
  const wanted = recommenders.filter(({ isOn }) => isOn(page));
  const results: RecommendationResult[] = yield all(wanted.map((one) => call(askRecommender, one, page)));
  const codes = results.flatMap((result) => result.codes);
  const products: ProductWsDTO[] = codes.length > 0 ? yield* loadProducts(codes) : [];
  return results.map((result) => ({
    ...result,
    data: products.filter(
      ({ code = '', defaultVariantCode = '' }) =>
        result.codes.includes(code) || result.codes.includes(defaultVariantCode),
    ),
  }));
}

/** An empty query would find the whole shop. Without the products the page gets no strips at all. */
function* loadProducts(codes: string[]): Steps<ProductWsDTO[]> {
  const found = yield* findByCode(codes.join(' '), codes.length);
  if (!found) throw { code: 'NO_PRODUCTS' };
  return found.data.products;
}

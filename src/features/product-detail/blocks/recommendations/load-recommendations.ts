import { InsiderTracker } from '@/analytics/insider-tracker';
import { getLang, type SocialProofReply } from '@/analytics/social-proof';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { RNInsider } from '@/platform/insider';
import type { ProductWsDTO } from '@/records/product';
import type { RecommendationResult, RecommendInfo } from '@/records/product-page';
import { recommendedCodes } from '@/rules/content/product-codes';
import { withoutBasePrefix } from '@/rules/product/codes';
import { getInsiderSmartRecommendationLanguage } from '@/rules/product-list/insider-language';
import { MemberSession } from '@/session/member-session';
import { ask } from '@/store/ask';
import { currentStore } from '@/store/current-store';
import { PdpActions } from '@/store/pdp/actions';
import type { PageListener, PageSnapshot, ProductPage } from '../../page/types';
import { findProducts } from './find-products';
import { askForKeywords } from './load-keywords';
import { codesOf, getCategoryCode, pairedProduct } from './recommendation-rules';

declare module '../../page/types' {
  interface PageExtras {
    recommendations?: RecommendationResult[];
    /** The parameters of the request for the related tags: a tag's list needs the same. */
    tagsAskedFor?: { productCode: string; categoryCode?: string; lang: string };
    socialProofMessages?: SocialProofReply;
    boughtTogether?: { product: ProductWsDTO; recommendInfo: RecommendInfo };
    /** The CRM service recommends for this page, and the shopper has confirmed the adults' warning. */
    isCrmAsked?: boolean;
    crmProducts?: ProductWsDTO[];
    /** All others have answered or failed: no further row comes above the grid at the page's end. */
    hasAllRecommendations?: boolean;
  }
}

export type RecommenderId =
  | 'RealTimeBrowsingRecommendation'
  | 'WhyNotTryRecommendation'
  | 'ComplementaryProductRecommendation'
  | 'ComboSetIdentification'
  | 'SubstitutionalProduct'
  | 'RelatedTags';

export const resultOf = ({ extras }: ProductPage, wanted: RecommenderId): RecommendationResult | undefined =>
  extras.recommendations?.find(({ id }) => id === wanted);

async function askRecommenders({ page, keep }: PageSnapshot): Promise<void> {
  const { variantCode: productCode, variant, product, data } = page;
  const asked = { productCode, categoryCode: getCategoryCode(data.breadcrumbData), lang: getLang() };
  const payload = {
    ...asked,
    memberNumber: MemberSession.isLogin() ? MemberSession.getMemberNumber() : '',
    pdpBundles: variant.bundles ?? [],
    stockLevelStatus: product.stock?.stockLevelStatus ?? '',
    baseProductCode: withoutBasePrefix(page.productCode),
  };
  const recommendations = await ask((done) => PdpActions.pdpAiInit(payload, done));
  const proof = recommendations.find(({ id }) => id === 'SocialProofMessage')?.socialMessages as SocialProofReply;
  keep({
    recommendations,
    tagsAskedFor: asked,
    ...(Array.isArray(proof?.socialMessages) && { socialProofMessages: proof }),
  });
}

async function askForPair({ page, keep }: PageSnapshot): Promise<void> {
  if (!BuConfigFlags.isEnableFrequentlyBuyTogether()) return;
  const answer = await ask((done) => PdpActions.getFrequentlyBuyTogether(page.productCode, done));
  if (!Array.isArray(answer?.recommends)) return;
  const product = pairedProduct(answer, await findProducts(codesOf(answer)));
  const { _id, product_code } = answer;
  keep({ boughtTogether: product && { product, recommendInfo: { _id, product_code } } });
}

function askCrm({ page, keep }: PageSnapshot): void {
  const { pdpYouMayAlsoLike, pdp_insiderRecommendationKey: key } = currentStore.state()?.app ?? {};
  if (pdpYouMayAlsoLike !== 'method2' || !InsiderTracker.getInsiderGDPR()) return;
  keep({ isCrmAsked: true });
  if (!key) return;
  RNInsider.getSmartRecommendationWithProduct(
    InsiderTracker.formatInsiderProductData(page.variant),
    key,
    getInsiderSmartRecommendationLanguage(),
    async ({ data }) => keep({ crmProducts: await findProducts(recommendedCodes(data)) }),
  );
}

/** Queries all recommenders of this market. One that fails is left out. */
export const loadRecommendations: PageListener = ({ type }, moment) => {
  if (type === 'admitted') askCrm(moment);
  if (type !== 'started') return;
  Promise.allSettled([askForKeywords(moment), askForPair(moment), askRecommenders(moment)]).then(() =>
    moment.keep({ hasAllRecommendations: true }),
  );
};

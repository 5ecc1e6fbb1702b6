import { InsiderTracker } from '@/analytics/insider-tracker';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { RNInsider } from '@/platform/insider';
import type { ProductSearchResult, ProductWsDTO } from '@/records/product';
import { recommendedCodes } from '@/rules/content/product-codes';
import { getInsiderSmartRecommendationLanguage } from '@/rules/product-list/insider-language';
import { dispatch } from '@/store/current-store';
import { productSearch } from '@/store/search/product-search';

const SHOWN = 4;

const recommendationKey = () => BuConfigFlags._getBuConfigList().INSIDER?.SUB_CATEGORY_RECOMMEND_INSIDER_KEY;

/** Whether the market has such recommendations, and the shopper's consent to them. */
export const offersTopSellers = (): boolean => Boolean(recommendationKey()) && InsiderTracker.getInsiderGDPR();

export type TopSellers = ProductWsDTO[] | 'failed';

/** The products that the CRM service recommends in a category. */
export function loadTopSellers(name: string, code: string, end: (found: TopSellers) => void): void {
  const key = recommendationKey();
  if (!key || !offersTopSellers()) return;
  const onAnswer = ({ data = [] }: { data?: unknown[] }) => {
    const codes = recommendedCodes(data.slice(0, SHOWN));
    if (codes.length === 0) return end([]);
    const onSuccess = ({ products = [] }: ProductSearchResult) => end(products);
    // Without the loading overlay, and stored separately from the result of the list below.
    const search = { query: codes.join(' '), pageSize: codes.length, isRecommendation: true };
    dispatch(productSearch({ ...search, onSuccess, onFailure: () => end('failed') }));
  };
  const category = InsiderTracker.formatInsiderProductData({ name, code }, '', name ? name.split('/') : []);
  RNInsider.getSmartRecommendationWithProduct(category, key, getInsiderSmartRecommendationLanguage(), onAnswer);
}

import { InsiderTracker } from '@/analytics/insider-tracker';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { RNInsider } from '@/platform/insider';
import type { ProductSearchResult, ProductWsDTO } from '@/records/product';
import { recommendedCodes } from '@/rules/content/product-codes';
import { getInsiderSmartRecommendationLanguage } from '@/rules/product-list/insider-language';
import { dispatch } from '@/store/current-store';
import { productSearch } from '@/store/search/product-search';

const SHOWN = 4;

/**
 * The products that the CRM service recommends in a category. `show` is not called without the shopper's consent, when
 * the market has no such recommendation, and when the search fails.
 */
export function loadTopSellers(name: string, code: string, show: (products: ProductWsDTO[]) => void): void {
  const key = BuConfigFlags._getBuConfigList().INSIDER?.SUB_CATEGORY_RECOMMEND_INSIDER_KEY;
  if (!key || !InsiderTracker.getInsiderGDPR()) return;
  const onAnswer = ({ data = [] }: { data?: unknown[] }) => {
    const codes = recommendedCodes(data.slice(0, SHOWN));
    if (codes.length === 0) return show([]);
    const onProducts = ({ products = [] }: ProductSearchResult) => show(products);
    // Without the loading overlay, and stored separately from the result of the list below.
    const search = { query: codes.join(' '), pageSize: codes.length, isRecommendation: true, onSuccess: onProducts };
    dispatch(productSearch(search));
  };
  const category = InsiderTracker.formatInsiderProductData({ name, code }, '', name ? name.split('/') : []);
  RNInsider.getSmartRecommendationWithProduct(category, key, getInsiderSmartRecommendationLanguage(), onAnswer);
}

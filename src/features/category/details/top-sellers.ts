import { InsiderTracker } from '@/analytics/insider-tracker';
import { BuConfigFlags } from '@/config/bu-config-flags';
import { currentStore } from '@/config/current-store';
import { RNInsider } from '@/platform/insider';
import type { ProductSearchResult, ProductWsDTO } from '@/records/product';
import { getInsiderSmartRecommendationLanguage } from '@/rules/product-list/insider-language';
import { SearchActions } from '@/store/search/actions';

const SHOWN = 4;

/** Ids come as texts or in records, with and without the prefix of base products. */
function codeOf(item: unknown): string {
  const id = typeof item === 'string' ? item : (item as { item_id?: unknown } | null)?.item_id;
  return typeof id === 'string' && id ? `BP_${id.replace('BP_', '')}` : '';
}

/**
 * The products that the CRM service recommends in a category. `show` hears nothing without the shopper's consent, when
 * the market has no such recommendation, and when the search fails.
 */
export function loadTopSellers(name: string, code: string, show: (products: ProductWsDTO[]) => void): void {
  const key = BuConfigFlags._getBuConfigList().INSIDER?.SUB_CATEGORY_RECOMMEND_INSIDER_KEY;
  if (!key || !InsiderTracker.getInsiderGDPR()) return;
  const onAnswer = ({ data = [] }: { data?: unknown[] }) => {
    const codes = data.slice(0, SHOWN).map(codeOf).filter(Boolean);
    if (codes.length === 0) return show([]);
    const onProducts = ({ products = [] }: ProductSearchResult) => show(products);
    const [page, onFailure, isEnableLoading, isFetchingInsiderRecommendation] = [undefined, undefined, false, true];
    currentStore
      .get()
      ?.dispatch(
        SearchActions.searchProductList(
          ...[page, codes.length, codes.join(' '), onProducts, onFailure, {}, isEnableLoading],
          isFetchingInsiderRecommendation,
        ),
      );
  };
  const category = InsiderTracker.formatInsiderProductData({ name, code }, '', name ? name.split('/') : []);
  RNInsider.getSmartRecommendationWithProduct(category, key, getInsiderSmartRecommendationLanguage(), onAnswer);
}

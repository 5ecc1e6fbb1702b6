import { InsiderTracker } from '@/analytics/insider-tracker';
import { RNInsider } from '@/platform/insider';
import type { ProductWsDTO } from '@/records/product';
import { recommendedCodes } from '@/rules/content/product-codes';
import { getInsiderSmartRecommendationLanguage } from '@/rules/product-list/insider-language';
import { ask } from '@/store/ask';
import { storeState } from '@/store/current-store';
import { productSearch } from '@/store/search/product-search';
import { loadCarouselCodes } from './search-content';

function askCrmService(): Promise<string[]> {
  const { searchzero_insiderRecommendationKey: key = '', insiderCurrency = '' } = storeState().app;
  return new Promise((resolve) =>
    RNInsider.getSmartRecommendation(key, getInsiderSmartRecommendationLanguage(), insiderCurrency, ({ data }) =>
      resolve(recommendedCodes(data)),
    ),
  );
}

async function productsOf(codes: string[], isFromCrmService: boolean): Promise<ProductWsDTO[]> {
  if (codes.length === 0) return [];
  const search = { query: codes.join(' '), pageSize: codes.length, isRecommendation: isFromCrmService };
  const { products = [] } = await ask((onSuccess, onFailure) =>
    productSearch({ ...search, page: 0, onSuccess, onFailure }),
  );
  return products;
}

/**
 * Products to offer when a search finds none: the editors' choice or the CRM service's, according to the app's
 * settings.
 */
export async function loadYouMayAlsoLike(): Promise<ProductWsDTO[]> {
  const method = storeState().app.searchZeroYouMayAlsoLike;
  if (method === 'method1') return productsOf((await loadCarouselCodes())?.match(/[^\s,]+/g) ?? [], false);
  if (method === 'method2' && InsiderTracker.getInsiderGDPR()) return productsOf(await askCrmService(), true);
  return [];
}

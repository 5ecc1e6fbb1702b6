import { InsiderTracker } from '@/analytics/insider-tracker';
import { RNInsider } from '@/platform/insider';
import { recommendedCodes } from '@/rules/content/product-codes';
import { getInsiderSmartRecommendationLanguage } from '@/rules/product-list/insider-language';
import { dispatch, storeState } from '@/store/current-store';
import { productSearch } from '@/store/search/product-search';

/** The market uses the CRM service for "you may also like", and the shopper has consented. */
export const hasRecommendations = (): boolean =>
  storeState().app.myBagYouMayAlsoLike === 'method2' && InsiderTracker.getInsiderGDPR();

/** The products are stored in `search.insiderRecommendationProductList`. Nothing waits for them. */
export function askForRecommendations(): void {
  if (!hasRecommendations()) return;
  const { mybag_insiderRecommendationKey: key = '', insiderCurrency = '' } = storeState().app;
  RNInsider.getSmartRecommendation(key, getInsiderSmartRecommendationLanguage(), insiderCurrency, ({ data }) => {
    const codes = recommendedCodes(data);
    if (codes.length === 0) return;
    const query = codes.join(' ');
    dispatch(productSearch({ query, pageSize: codes.length, isRecommendation: true }));
  });
}

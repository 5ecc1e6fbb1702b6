/*
 * Turns a strip's configuration into a product search by asking the CRM service which products to
 * recommend. The strip's key type selects a placement, the placement names the setting that holds
 * the recommendation's id, and the codes in the reply become the query. Undefined stands for
 * "nothing to show", which TabLoader treats as a finished tab and not as a failure.
 */
import { InsiderTracker } from '@/analytics/insider-tracker';
import { I18n } from '@/config/language/i18n';
import { RNInsider } from '@/platform/insider';
import { recommendedCodes } from '@/rules/content/product-codes';
import { getInsiderSmartRecommendationLanguage } from '@/rules/product-list/insider-language';
import { currentStore } from '@/store/current-store';
import type { RootState } from '@/store/root-reducer';
import type { StripConfig } from './strip-config';
import type { Question } from './tab-loader';

interface Placement {
  /** The field of the app's settings that holds the recommendation's id. */
  id: keyof RootState['app'];
  titleKey?: string;
  /**
   * Sends the product along even if the strip's configuration doesn't ask for it.
   */
  alwaysWithProduct?: boolean;
}

/** The recommendations of the CRM service, by the lower-case key type of the strip. */
const placements: Record<string, Placement> = {
  insiderrecommendation: { id: 'home_insiderRecommendationKey', titleKey: 'home_section_title_recommendForYou' },
  insidertopseller: { id: 'home_insiderTopSellersKey', titleKey: 'home_section_title_topSeller' },
  insidertolvarybrandproducts: {
    id: 'home_insiderTolvaryBrandProductsKey',
    titleKey: 'home_section_title_tolvarBrandProducts',
    alwaysWithProduct: true,
  },
  insidercategorypageinsidertopsellers: { id: 'categoryPage_insiderTopSellersKey' },
  insiderpdppurchased: { id: 'productDetailsPage_insiderPdpPurchasedKey' },
  insiderpdpsimilarproducts: { id: 'productDetailsPage_insiderPdpSimilarProductsKey' },
  insidercartrecommend: { id: 'cartPage_insiderCartRecommendKey' },
  insidercartpurchased: { id: 'cartPage_insiderCartPurchasedKey' },
  insidersearchzerorecommend: { id: 'searchPage_insiderSearchZeroRecommendKey' },
};

/**
 * The keys of placements must stay in lower case, because the key type is lowered before the
 * lookup. An unknown type gives undefined.
 */
const placementOf = ({ insiderKeyType = '' }: StripConfig): Placement | undefined =>
  placements[insiderKeyType.toLowerCase()];

export function insiderTitle(config: StripConfig): string {
  const { titleKey } = placementOf(config) ?? {};
  // A title in the configuration wins over the translated one of the placement.
  return config.insiderTitle || (titleKey ? I18n.translate(titleKey) : '');
}

/** The product or category of the recommendation, in the service's format. */
function contextOf({ isFromCategory, category, productDetail }: StripConfig) {
  if (!isFromCategory) {
    // The product given by the page comes first, then the one open in the store, then an empty
    // object.
    const open = currentStore.state()?.pdp.pdpDataWithVariantData;
    return InsiderTracker.formatInsiderProductData(productDetail ?? open ?? {}, '');
  }
  // A category named "Skin/Care" gives the path ["Skin", "Care"].
  const path = category?.name ? category.name.split('/') : [];
  return InsiderTracker.formatInsiderProductData({ name: category?.name, code: category?.code }, '', path);
}

/** Requests products from the CRM service. Undefined without the shopper's consent or an id for this place. */
export async function fetchInsiderProducts(config: StripConfig): Promise<Question | undefined> {
  const placement = placementOf(config);
  const app = currentStore.state()?.app;
  const id = placement && app?.[placement.id];
  // The id comes from settings of mixed types, hence the check for a string before it is sent.
  if (!InsiderTracker.getInsiderGDPR() || typeof id !== 'string' || !id) return undefined;

  const withProduct = Boolean(placement.alwaysWithProduct || config.isWithProduct);
  const language = getInsiderSmartRecommendationLanguage();
  // The callback can only resolve. If the service never calls it, this promise stays pending, and
  // the time limit in TabLoader ends the wait.
  const reply = await new Promise<{ data?: unknown[] }>((resolve) => {
    if (withProduct) RNInsider.getSmartRecommendationWithProduct(contextOf(config), id, language, resolve);
    else RNInsider.getSmartRecommendation(id, language, app?.insiderCurrency ?? '', resolve);
  });
  const codes = recommendedCodes(reply.data);
  if (codes.length === 0) return undefined;
  // The page is as large as the list, so one request covers all codes: two codes give a page size
  // and a limit of 2.
  return { query: codes.join(' '), pageSize: codes.length, limit: codes.length };
}

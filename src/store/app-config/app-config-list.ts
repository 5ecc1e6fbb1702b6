import type { AppConfigEntry } from '@/records/app-config';

/** Fields of the slice that the middleware sets by entries of the app-config list with the same names. */
export interface RemoteSettings {
  /** Address of the commerce host, without a path. */
  hybrisDomain?: string;
  apiGatewayOnOff?: boolean;
  /** Domain of shared product links. */
  mShareDomain?: string;
  csServiceDeeplink?: string;
  tolvaryPay_topUp_max_limit?: string;
  insiderCurrency?: string;
  home_insiderRecommendationKey?: string;
  home_insiderTopSellersKey?: string;
  home_insiderTolvaryBrandProductsKey?: string;
  mybag_insiderRecommendationKey?: string;
  pdp_insiderRecommendationKey?: string;
  searchzero_insiderRecommendationKey?: string;
  searchPage_insiderSearchZeroRecommendKey?: string;
  productDetailsPage_insiderPdpSimilarProductsKey?: string;
  productDetailsPage_insiderPdpPurchasedKey?: string;
  categoryPage_insiderTopSellersKey?: string;
  cartPage_insiderCartRecommendKey?: string;
  cartPage_insiderCartPurchasedKey?: string;
  /** Who recommends products: "method1" the commerce backend, "method2" the recommendation service. */
  myBagYouMayAlsoLike?: string;
  pdpYouMayAlsoLike?: string;
  searchZeroYouMayAlsoLike?: string;
}

const settings: Record<keyof RemoteSettings, 'text' | 'flag'> = {
  hybrisDomain: 'text',
  apiGatewayOnOff: 'flag',
  mShareDomain: 'text',
  csServiceDeeplink: 'text',
  tolvaryPay_topUp_max_limit: 'text',
  insiderCurrency: 'text',
  home_insiderRecommendationKey: 'text',
  home_insiderTopSellersKey: 'text',
  home_insiderTolvaryBrandProductsKey: 'text',
  mybag_insiderRecommendationKey: 'text',
  pdp_insiderRecommendationKey: 'text',
  searchzero_insiderRecommendationKey: 'text',
  searchPage_insiderSearchZeroRecommendKey: 'text',
  productDetailsPage_insiderPdpSimilarProductsKey: 'text',
  productDetailsPage_insiderPdpPurchasedKey: 'text',
  categoryPage_insiderTopSellersKey: 'text',
  cartPage_insiderCartRecommendKey: 'text',
  cartPage_insiderCartPurchasedKey: 'text',
  myBagYouMayAlsoLike: 'text',
  pdpYouMayAlsoLike: 'text',
  searchZeroYouMayAlsoLike: 'text',
};

/** Lists every field, so that an entry that was removed from the list does not live on in the stored slice. */
export function remoteSettings(list: AppConfigEntry[]): RemoteSettings {
  const fields = Object.entries(settings).map(([name, kind]) => {
    const value = list.find(({ key }) => key === name)?.value;
    return [name, kind === 'flag' ? value === 'true' : value];
  });
  return Object.fromEntries(fields);
}

/**
 * The stored list after an answer for some keys only: those entries are renewed in their places, new ones follow in
 * the order they were asked for, and entries that nobody asked for are ignored.
 */
export function mergeAppConfig(
  stored: AppConfigEntry[],
  answer: AppConfigEntry[],
  askedKeys: string,
): AppConfigEntry[] {
  const wanted = new Set(askedKeys.split(','));
  const find = (key: string) => answer.find((entry) => entry.key === key);
  const renewed = stored.map((entry) => {
    const news = wanted.delete(entry.key) ? find(entry.key) : undefined;
    return news ? { ...entry, value: news.value, valueType: news.valueType } : entry;
  });
  const added = [...wanted].map(find).filter((entry) => entry !== undefined);
  return [...renewed, ...added];
}

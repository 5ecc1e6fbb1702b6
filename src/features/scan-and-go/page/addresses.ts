import { h5Domain, sagMarketCode } from '@/config/scan-and-go-host';
import { getMShareDomain, shareTypes } from '@/config/share-links';
import { appScheme } from '@/navigation/link-prefixes';

export type PageName = 'index' | 'basket' | 'order';

export function pageAddress(page: PageName, visit: { storeId: string; token: string; languageId: string }): string {
  const store = page === 'index' ? `storeid=${encodeURIComponent(visit.storeId)}&` : '';
  return `${h5Domain()}${page}.html?${store}token=${visit.token}&langId=${visit.languageId}`;
}

export const isOwnPage = (address: string): boolean => address.startsWith(h5Domain());

/** Android only reports the origin of a page that posted a message. */
export const isOwnSender = (address: string): boolean =>
  isOwnPage(address) || address.replace(/\/$/, '') === /^https?:\/\/[^/]+/.exec(h5Domain())?.[0];

export const storeLink = (storeId: string): string => `${appScheme}tvy${sagMarketCode()}/SCANSTORE/${storeId}`;

/**
 * The store of a link: the app's own link, or one of the two formats on the stores' posters. These may end in campaign
 * parameters.
 */
export function storeIdOf(address: string): string | undefined {
  const shared = [shareTypes.mShareTolvaryGoV1, shareTypes.mShareTolvaryGoV2].map((type) => getMShareDomain(type));
  const prefix = [storeLink(''), ...shared].find((one) => address.startsWith(one));
  return prefix && address.slice(prefix.length).split(/[/?&#]/, 1)[0];
}

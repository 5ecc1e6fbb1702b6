import { withContentAddress } from '@/flows/with-content-address';
import { NavigationService } from '@/navigation/navigation-service';
import type { Routes } from '@/navigation/routes';

type Look = Pick<Routes['Webview'], 'forceBackToFirstPage' | 'appBarbgColor' | 'webViewStyle'>;

/** Returns whether there was an address to open. */
export function openWebPage(url: string | undefined | false, title = '', look?: Look): boolean {
  if (url) NavigationService.navigate('Webview', { url, title, ...look });
  return Boolean(url);
}

/** The page that the static content names under this key. */
export const openContentPage = (key: string, title: string, look?: Look): boolean =>
  withContentAddress(key, (url) => openWebPage(url, title, look));

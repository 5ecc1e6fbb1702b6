import { AppConfigHelper } from '@/config/app-config-helper';
import type { Feature, LinkTarget } from '@/navigation/features';
import { NavigationService } from '@/navigation/navigation-service';
import { isWebAddress } from '@/navigation/parse-link';
import { openAddress } from '@/platform/open-address';
import { askToLeave } from './leave-app';

/**
 * The address is in the options of a push message, else in the link itself. Only web pages are opened. From outside, a
 * link puts only the chain's own pages into the app: any other site could show its own sign-in there.
 */
const toAddress = (token: string, target: 'app' | 'browser'): LinkTarget => ({
  token,
  open(id, _query, { options, title, isFromOutside }) {
    const url = String(options?.url ?? id);
    if (!isWebAddress(url)) return false;
    const staysInShop = target === 'app' && AppConfigHelper.isAvailableDomain(url);
    if (isFromOutside && !staysInShop) return askToLeave(url);
    return target === 'app' ? NavigationService.push('Webview', { url, title }) : openAddress(url);
  },
});

/** Web pages inside the app and outside. */
export const webPage: Feature = {
  name: 'web-page',
  routes: { Webview: () => import('./screens/Webview') },
  opensOnTop: ['Webview'],
  links: [toAddress('INAPPURL', 'app'), toAddress('TESSACARDLANDING', 'app'), toAddress('EXURL', 'browser')],
};

import type { Feature, LinkTarget } from '@/navigation/features';
import { NavigationService } from '@/navigation/navigation-service';
import { openAddress } from '@/platform/open-address';

/** The address is in the options of a push message, else in the link itself. Only web pages are opened. */
const toAddress = (token: string, open: (url: string, title?: string) => unknown): LinkTarget => ({
  token,
  open(id, _query, { options, title }) {
    const url = String(options?.url ?? id);
    return /^https?:\/\//i.test(url) ? open(url, title) : false;
  },
});

const openInApp = (url: string, title?: string) => NavigationService.push('Webview', { url, title });

/** Web pages inside the app and outside. */
export const webPage: Feature = {
  name: 'web-page',
  routes: { Webview: () => import('./screens/Webview') },
  links: [toAddress('INAPPURL', openInApp), toAddress('TESSACARDLANDING', openInApp), toAddress('EXURL', openAddress)],
};

import { confirmedLink } from '@/flows/confirmed-link';
import type { Feature } from '@/navigation/features';
import { linkTo } from '@/navigation/link-to';

/** The Discover tab, the digital catalogues, the news of a release and the go-green campaign. */
export const discover: Feature = {
  name: 'discover',
  routes: {
    Discover: () => import('./screens/Discover'),
    HomeWhatsNewPage: () => import('./screens/HomeWhatsNewPage'),
    GoGreenCampaign: () => import('./screens/GoGreenCampaign'),
    GoGreenWebView: () => import('./screens/GoGreenWebView'),
    LatestCatalogIndex: () => import('./screens/LatestCatalogIndex'),
    LatestCatalogDetailPage: () => import('./screens/LatestCatalogDetailPage'),
    LatestCatalogAllPage: () => import('./screens/LatestCatalogAllPage'),
  },
  opensOnTop: ['LatestCatalogDetailPage', 'LatestCatalogAllPage'],
  overlays: ['HomeWhatsNewPage'],
  links: [
    confirmedLink(linkTo('DISCOVER', 'Discover')),
    linkTo('GO_GREEN_WEBVIEW', 'GoGreenWebView'),
    linkTo('HBA', 'GoGreenCampaign'),
  ],
};

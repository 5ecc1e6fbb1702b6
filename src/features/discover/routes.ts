import type { ParamsToCome } from '@/navigation/routes';

declare module '@/navigation/routes' {
  interface Routes {
    /** `data` are the entries of the news. */
    HomeWhatsNewPage: { data?: object[] };
    Discover: ParamsToCome;
    GoGreenCampaign: ParamsToCome;
    GoGreenWebView: ParamsToCome;
    LatestCatalogIndex: ParamsToCome;
    LatestCatalogDetailPage: ParamsToCome;
    LatestCatalogAllPage: ParamsToCome;
  }
}

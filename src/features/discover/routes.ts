import type { WhatsNewEntry } from '@/records/whats-new';
import type { LatestCatalogEntry } from './catalogue/catalogue-rules';

interface CatalogueParams {
  /** All catalogues, and the index of `currentEntry` among them. */
  selectLatestCatalogData: LatestCatalogEntry[];
  selectedIndex: number;
  currentEntry: LatestCatalogEntry;
}

declare module '@/navigation/routes' {
  interface Routes {
    Discover: undefined;
    HomeWhatsNewPage: { data?: WhatsNewEntry[] };
    GoGreenCampaign: undefined;
    GoGreenWebView: undefined;
    LatestCatalogIndex: undefined;
    LatestCatalogDetailPage: CatalogueParams & { currentPage: number };
    /** `callback` is called with the chosen page, counted from 0. */
    LatestCatalogAllPage: CatalogueParams & { callback: (page: number) => void };
  }
}

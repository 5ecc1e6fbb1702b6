import type { ParamsToCome } from '@/navigation/routes';

declare module '@/navigation/routes' {
  interface Routes {
    store_locator: ParamsToCome;
    StoreAdvSearchPage: ParamsToCome;
    StoreAdvSearchSelectionPage: ParamsToCome;
    StoreServicePage: ParamsToCome;
    StoreServiceDetailPage: ParamsToCome;
  }
}

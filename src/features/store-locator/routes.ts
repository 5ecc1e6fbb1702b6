import type { ParamsToCome } from '@/navigation/routes';

export interface StoreSearchParams {
  tabIdx?: number;
  /** The store that is confirmed goes on the cart. */
  isCheckout?: boolean;
  /** The country of a cross-border order. */
  isCrossborder?: string | false;
  isShowSFLocker?: boolean;
  isShowMacauCCE?: boolean;
}

export interface StoreLocatorParams extends StoreSearchParams {
  /** The variant whose stock the shopper wants to see, from its page. */
  productCode?: string;
  isSearch?: boolean;
  shouldSearchNearby?: boolean;
  isFavouriteStoreLocator?: boolean;
  isDisableAutoToExpress?: boolean;
}

declare module '@/navigation/routes' {
  interface Routes {
    store_locator: StoreLocatorParams | undefined;
    StoreAdvSearchPage: StoreSearchParams | undefined;
    StoreAdvSearchSelectionPage: ParamsToCome;
    StoreServicePage: ParamsToCome;
    StoreServiceDetailPage: ParamsToCome;
  }
}

import type { StoreSearch } from './search/store-search';

export interface StoreSearchParams {
  /** The locator's first tab: 0 the map, 1 the list. */
  tabIdx?: number;
  /** The store that is confirmed goes on the cart. */
  isCheckout?: boolean;
  /** The country of a cross-border order. */
  isCrossborder?: string | false;
  isShowSFLocker?: boolean;
  /** The search begins with the stores in Macau. */
  isShowMacauCCE?: boolean;
  /** Told when a cart that had no store has got one. */
  setRefreshDeliveryOption?(shouldRefresh: boolean): void;
}

export interface StoreLocatorParams extends StoreSearchParams {
  /** The variant whose stock the shopper wants to see, from its page. */
  productCode?: string;
  /** The page is opened for a search. It has its search field either way. */
  isSearch?: boolean;
  shouldSearchNearby?: boolean;
  isFavouriteStoreLocator?: boolean;
  /** A standard bag gets the ordinary pickup, even if it is on an express delivery now. */
  isDisableAutoToExpress?: boolean;
  /** The address id of the store that is chosen at first. */
  selectedStore?: string | false;
  /** What the advanced search was set to. */
  search?: StoreSearch;
}

export type SelectionType = 'region' | 'province' | 'service';

/** What was chosen. Nothing chosen is an empty `value`. */
export interface Selection {
  type: SelectionType;
  display: string;
  /** Of services: their names, joined by ", ". */
  value: string;
  index?: number;
  /** The services' codes, joined by ",". */
  code?: string;
  /** The services' places in the list. */
  radioID?: number[];
}

interface SelectionParams {
  type: SelectionType;
  /** The page's title. */
  display: string;
  /** The `value` of the choice so far. */
  selectedDisplay?: string;
  /** The region whose districts are listed. */
  selectedRegion?: string;
  /** What the stores are wanted for. */
  purpose?: StoreSearchParams;
  onGoBack(selection: Selection): void;
}

declare module '@/navigation/routes' {
  interface Routes {
    store_locator: StoreLocatorParams | undefined;
    StoreAdvSearchPage: StoreLocatorParams | undefined;
    StoreAdvSearchSelectionPage: SelectionParams;
    StoreServicePage: undefined;
    StoreServiceDetailPage: { code: string };
  }
}

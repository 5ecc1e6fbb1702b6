import type { StoreSearch } from './search/store-search';

export interface StoreSearchParams {
  /** The initial tab: 0 the map, 1 the list. */
  tabIdx?: number;
  /** The confirmed store is set on the cart. */
  isCheckout?: boolean;
  /** The country of a cross-border order. */
  isCrossborder?: string | false;
  isShowSFLocker?: boolean;
  /** The search begins with the stores in Macau. */
  isShowMacauCCE?: boolean;
  /** Called when a cart without a store has got one. */
  setRefreshDeliveryOption?(shouldRefresh: boolean): void;
}

export interface StoreLocatorParams extends StoreSearchParams {
  /** The variant whose stock is shown, from its page. */
  productCode?: string;
  /** Opened for a search. The page always has its search field. */
  isSearch?: boolean;
  shouldSearchNearby?: boolean;
  isFavouriteStoreLocator?: boolean;
  /** A standard bag gets the ordinary pickup, even if it has an express delivery now. */
  isDisableAutoToExpress?: boolean;
  /** The address id of the initially selected store. */
  selectedStore?: string | false;
  /** The filters of the advanced search. */
  search?: StoreSearch;
}

export type SelectionType = 'region' | 'province' | 'service';

/** The selection. No selection is an empty `value`. */
export interface Selection {
  type: SelectionType;
  display: string;
  /** Of services: their names, as `listed` writes them. */
  value: string;
  index?: number;
  /** The services' codes, joined by ",". */
  code?: string;
  /** The services' indices in the list. */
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
  /** The purpose of the search. */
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

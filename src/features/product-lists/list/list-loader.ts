import { PerfTraceName, traceEventStart, traceEventStop } from '@/analytics/perf-trace-name';
import type { PriceBounds } from '@/features/product-filters';
import type { ProductSearchResult, ProductWsDTO, SortOption } from '@/records/product';
import { PlpUtils } from '@/rules/product-list/list-helpers';
import { AppConfigActions } from '@/store/app-config/actions';
import { dispatch } from '@/store/current-store';
import { productSearch } from '@/store/search/product-search';
import type { TileProduct } from '../types';
import { reportProductsListed } from './list-events';
import { hasTags, isPersonal, isTagPage, nextRequest } from './list-request';
import { blank, givenProducts, initialState, type ListState, unfiltered, unsearched } from './list-state';
import { isLastPersonalPage, nextPersonalPage } from './personal-page';
import type { ProductListProps } from './product-list-props';
import { sortBySponsoredProduct } from './sponsored-places';
import { inOrderOf, isLastTagPage, nextTagPage, tagsOfCategory } from './tag-page';

/** The state of a list for one query, to return to it. */
interface ListSnapshot {
  state: ListState;
  offset: number;
}

const isSame = (one: unknown, other: unknown) => one === other || JSON.stringify(one) === JSON.stringify(other);

const searchFields = ['query', 'fullQuery', 'productCode', 'category', 'productCodeArray', 'isDisableCallAPI'] as const;
const isSameSearch = (one: ProductListProps, other: ProductListProps) =>
  searchFields.every((field) => one[field] === other[field]);

const searchKey = (props: ProductListProps) => JSON.stringify(searchFields.map((field) => props[field]));

/** The query with the chosen sort in its second field. */
function withSort(query: string | undefined, sortData: SortOption[]): string | undefined {
  const [words, , ...filters] = query?.split(':') ?? [];
  return words === undefined
    ? undefined
    : [words, PlpUtils.getSelectedSort(sortData)?.code ?? '', ...filters].join(':');
}

function isLastPage(props: ProductListProps, state: ListState): boolean {
  if (isTagPage(props)) return isLastTagPage(state);
  if (isPersonal(props, state)) return isLastPersonalPage(props, state.servicePage);
  const { currentPage = 0, totalPages = 0 } = state.apiData?.pagination ?? {};
  return currentPage + 1 >= totalPages;
}

/**
 * Loads the products of one list, page by page, and keeps them. It informs the parent; the screen subscribes to its
 * state.
 */
export class ListLoader {
  private state: ListState;
  private props: ProductListProps;
  /** Increases with every restart: late answers to earlier loads are dropped. */
  private run = 0;
  /** The load that a retry repeats. */
  private lastStep = (): void => this.load();
  private readonly snapshots = new Map<string, ListSnapshot>();
  private readonly listeners = new Set<() => void>();

  constructor(props: ProductListProps) {
    this.props = props;
    this.state = initialState(props);
  }

  getState = (): ListState => this.state;

  subscribe = (listener: () => void): (() => void) => {
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  };

  private set(change: Partial<ListState>): void {
    this.state = { ...this.state, ...change };
    for (const listener of this.listeners) listener();
  }

  private ifCurrent<Values extends unknown[]>(answer: (...values: Values) => void): (...values: Values) => void {
    const { run } = this;
    return (...values) => {
      if (run === this.run) answer(...values);
    };
  }

  open(): void {
    const { isCategory, isFromSearch, plpLoadingComplete } = this.props;
    plpLoadingComplete?.(false);
    traceEventStart(PerfTraceName.PLP_START);
    const start = this.ifCurrent(() => this.showGiven() || this.load());
    if (isCategory || isFromSearch) dispatch(AppConfigActions.passWaitingRoom('PLP ', start));
    else start();
  }

  close(): void {
    this.run += 1;
  }

  /** Restarts from the first page, whatever is in progress. */
  private restart(change: Partial<ListState>, isNewSort = false): void {
    this.run += 1;
    this.set({ ...this.blank(), ...change });
    if (!this.showGiven()) this.load(isNewSort);
  }

  /** A personal list keeps the pages of codes that it was given, and continues after them. */
  private blank(): Partial<ListState> {
    return this.props.isFromYouMayInterested ? { ...blank, servicePage: this.state.servicePage } : blank;
  }

  /** Products from the parent replace a search. */
  private showGiven(): boolean {
    const given = givenProducts(this.props);
    if (!given && !this.props.isDisableCallAPI) return false;
    this.show(given ?? [], true);
    return true;
  }

  private load(isNewSort = false): void {
    this.lastStep = () => this.load();
    this.set({ isLoading: true, hasFailed: false });
    if (!isTagPage(this.props)) {
      this.search({ isNewSort });
      return;
    }
    const search = this.ifCurrent((codes: string[], change: Partial<ListState>) => {
      this.set(change);
      if (codes.length) this.search({ codes });
      else this.end(false);
    });
    nextTagPage(
      this.state,
      search,
      this.ifCurrent(() => this.end(true)),
    );
  }

  private search(options: { isNewSort?: boolean; codes?: string[] }): void {
    const { props } = this;
    const { personalPages, servicePage } = this.state;
    if (isPersonal(props, this.state) && props.query && personalPages.length < servicePage) {
      this.set({ personalPages: [...personalPages, props.query] });
    }
    const request = nextRequest(props, this.state, options);
    if (!request) {
      this.end(false);
      return;
    }
    const onSuccess = this.ifCurrent(
      (answer: ProductSearchResult, sponsored?: ProductWsDTO[], fsProducts?: ProductWsDTO[], bannerAds?: unknown) =>
        this.searchProductListSuccess(inOrderOf(options.codes, answer), sponsored, { fsProducts, bannerAds }),
    );
    const onFailure = this.ifCurrent(() => this.end(true));
    dispatch(productSearch({ ...request, showsOverlay: props.isEnableLoading ?? true, onSuccess, onFailure }));
    if (!hasTags(props)) return;
    tagsOfCategory(
      props.awooSearchCategory,
      this.ifCurrent((relatedKeywords) => this.set({ relatedKeywords })),
    );
  }

  private searchProductListSuccess(
    apiData: ProductSearchResult,
    sponsored?: ProductWsDTO[],
    banner: Partial<Pick<ListState, 'fsProducts' | 'bannerAds'>> = {},
  ): void {
    const { props, state } = this;
    const isFirst = !state.apiData;
    this.set({
      apiData,
      currentQuery: apiData.currentQuery?.query?.value,
      // The tag service has sorts of its own.
      ...(!props.sortData && apiData.sorts && { sortData: apiData.sorts }),
      ...(isFirst && { fsProducts: banner.fsProducts ?? [], bannerAds: banner.bannerAds }),
      ...(isFirst && !state.isFiltered && { firstTimeData: apiData }),
    });
    const { breadcrumbs, products = [] } = apiData;
    if (breadcrumbs) props.gotBreadcrumbs?.(breadcrumbs, products);
    props.successGetProductDataCallBack?.(apiData);
    reportProductsListed(props, products, isTagPage(props) ? state.selectedKeywords.join(' ') : undefined);
    traceEventStop(PerfTraceName.PLP_START);
    const page = isFirst ? sortBySponsoredProduct(products, sponsored) : products;
    this.show(PlpUtils.combineNewApiData(state.products, page), isLastPage(props, this.state));
  }

  private show(products: TileProduct[], allDataCalled: boolean): void {
    this.set({ products, allDataCalled, isLoading: false, hasFailed: false });
    const { props, state } = this;
    props.onApiCallIsSuccess?.(true, products, { fsProducts: state.fsProducts, bannerAds: state.bannerAds });
    props.onPLPCallApiIsExistProduct?.(products.length > 0);
    props.plpLoadingComplete?.(true);
  }

  /** No products arrived: there are no more, or the load failed. Parents get the same callback for both. */
  private end(hasFailed: boolean): void {
    const { products = [] } = this.state;
    this.set({ products, hasFailed, allDataCalled: true, isLoading: false });
    this.props.onApiCallIsSuccess?.(false, products, []);
    this.props.onPLPCallApiIsExistProduct?.(false);
    traceEventStop(PerfTraceName.PLP_START);
  }

  /** The shopper has come to the end of what is loaded. */
  loadMore = (): void => {
    const { props, state } = this;
    if (state.isLoading || state.hasFailed || !state.products?.length) return;
    if (props.isAlgoliaSearch) {
      if (!props.isAlgoliaEndOfList) props.customOnEndReached?.();
      return;
    }
    if (givenProducts(props) || props.isDisableCallAPI) return;
    if (state.allDataCalled) this.end(false);
    else if (isPersonal(props, state)) this.loadPersonal();
    else this.load();
  };

  private loadPersonal(): void {
    this.lastStep = () => this.loadPersonal();
    this.set({ isLoading: true, hasFailed: false });
    const search = this.ifCurrent((servicePage: number) => {
      // The service has no page after the last one.
      if (servicePage <= this.state.servicePage) return this.end(false);
      this.set({ servicePage });
      // The parent passes the products' codes as its `query` at the next render.
      setTimeout(this.ifCurrent(() => this.load()));
    });
    const onFailure = this.ifCurrent(() => this.end(true));
    nextPersonalPage(this.props, this.state.servicePage, search, onFailure);
  }

  /** Repeats a failed load. */
  retry = (): void => this.lastStep();

  /** The screen is in front again. The tag service only answers its latest caller, which another list may have been. */
  wake(): void {
    if (!this.state.isLoading || !isTagPage(this.props)) return;
    this.run += 1;
    this.load();
  }

  /** Reloads everything, as after a change of the store that delivers. */
  reload = (): void => {
    this.snapshots.clear();
    this.restart(unsearched);
  };

  sortBy(sortData: SortOption[]): void {
    const currentQuery = withSort(this.state.currentQuery, sortData);
    this.restart({ sortData, currentQuery }, currentQuery !== undefined);
  }

  /**
   * The filter panel filters the list's last answer. That of a personal list contains one page, so it gets all of them.
   */
  prepareFilter(open: () => void): void {
    const { props, state } = this;
    const hasPages = isPersonal(props, state) && state.personalPages.length > 1;
    const request = hasPages && nextRequest(props, { ...state, apiData: undefined });
    if (!request) {
      open();
      return;
    }
    const onSuccess = this.ifCurrent((apiData: ProductSearchResult) => {
      this.set({ apiData, firstTimeData: apiData });
      open();
    });
    // The panel shows no products, so no sponsored ones are requested.
    const search = { ...request, pageId: undefined, eventType: undefined };
    dispatch(productSearch({ ...search, showsOverlay: true, onSuccess, onFailure: this.ifCurrent(open) }));
  }

  /** Shows the filter panel's result. When it has not searched, the products stay. */
  applyFilter(
    answer: ProductSearchResult | undefined,
    filter: { isFiltered: boolean; currentPrice?: PriceBounds | null; isHomeDelivery: boolean },
  ): void {
    // In that case the panel returns the list's own last page, and a list cannot begin with a later one.
    if (!answer || answer === this.state.apiData || answer.pagination?.currentPage) {
      this.set(filter);
      return;
    }
    // Without its filter a personal list shows all its pages again, which are not in the panel's first answer.
    if (isPersonal(this.props, { ...this.state, ...filter }) && this.state.servicePage > 1) {
      this.restart(filter);
      return;
    }
    // All filters were cleared, and the first answer is older than the chosen sort order.
    const { firstTimeData, sortData } = this.state;
    const query = answer.currentQuery?.query?.value;
    const currentQuery = withSort(query, sortData);
    if (answer === firstTimeData && sortData.length > 0 && currentQuery !== query) {
      this.restart({ ...filter, currentQuery }, true);
      return;
    }
    this.run += 1;
    this.set({ ...this.blank(), ...filter });
    this.searchProductListSuccess(answer);
  }

  /** Another tag was chosen on the page of a tag. */
  showTags(selectedKeywords: string[]): void {
    this.restart({ selectedKeywords, relatedKeywords: [] });
  }

  /** The products of a keyword replace the category's. */
  showKeyword(keyword: ListState['keyword'], codes: string[]): void {
    this.restart({ ...unfiltered, keyword, relatedProductCodes: codes.join(','), currentQuery: undefined });
  }

  /**
   * Updates the loader from the parent's props. Returns "new" when another search began, and the old scroll position
   * when an earlier one came back. `offset` is the current position.
   */
  follow(props: ProductListProps, offset: number): 'new' | number | undefined {
    const before = this.props;
    this.props = props;
    if (before === props) return undefined;
    const isOtherSearch = !isSameSearch(before, props);
    const isOtherHeader = before.customHeader !== props.customHeader && props.isFromSearch && !props.isFromHomePage;
    if (!isSame(givenProducts(before), givenProducts(props)) || (isOtherHeader && !isOtherSearch)) {
      this.reload();
      return undefined;
    }
    // Other lists load further pages with the words from their parent.
    const followsSearch = props.isFromSearch || props.isFromHomePage || props.isFromPromotionLandingPage;
    if (!isOtherSearch || !followsSearch) return undefined;

    const { isLoading, hasFailed, products } = this.state;
    if (before.fullQuery && !isLoading && !hasFailed && products?.length) {
      this.snapshots.set(searchKey(before), { state: this.state, offset });
    }
    const earlier = props.isRelatedKeywords ? undefined : this.snapshots.get(searchKey(props));
    if (!earlier || earlier.state === this.state) {
      // A complete query contains its own sort, which the previous query's sort would override.
      const sortData = before.fullQuery === props.fullQuery ? this.state.sortData : (props.sortData ?? []);
      this.restart({ ...unsearched, sortData });
      return 'new';
    }
    this.run += 1;
    this.set(earlier.state);
    return earlier.offset;
  }
}

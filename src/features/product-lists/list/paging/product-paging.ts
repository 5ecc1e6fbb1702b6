import { PerfTraceName, traceEventStart, traceEventStop } from '@/analytics/perf-trace-name';
import { wasAnswered } from '@/basics/outcome';
import type { ProductSearchResult, ProductWsDTO } from '@/records/product';
import { PlpUtils } from '@/rules/product-list/list-helpers';
import { AppConfigActions } from '@/store/app-config/actions';
import { dispatch } from '@/store/current-store';
import { productSearch } from '@/store/search/product-search';
import type { TileProduct } from '../../types';
import { reportProductsListed } from '../list-events';
import type { ProductListProps } from '../product-list-props';
import { hasTags, isLastPage, isPersonal, isTagPage, nextRequest } from './list-request';
import { blank, clearedSearch, givenProducts, initialState, type ListState, searchKey } from './list-state';
import { nextPersonalPage } from './personal-page';
import { sortBySponsoredProduct } from './sponsored-positions';
import { nextTagPage, sortInOrderOf, tagsOfCategory } from './tag-page';

const isSame = (one: unknown, other: unknown) => one === other || JSON.stringify(one) === JSON.stringify(other);

/**
 * Paging of a product list: loads the products of a search page by page, and keeps them. It informs the parent; the
 * list subscribes to its state.
 */
export class ProductPaging {
  private state: ListState;
  /** The parent's latest. */
  private props: ProductListProps;
  /** Increases with every restart: late answers to earlier loads are dropped. */
  private run = 0;
  /** The load that a retry repeats. */
  private lastStep = (): void => this.load();
  /** The products of earlier searches, to return to them without a request. */
  private readonly earlier = new Map<string, ListState>();
  private readonly listeners = new Set<() => void>();

  constructor(props: ProductListProps) {
    this.props = props;
    this.state = initialState(props);
  }

  getState = (): ListState => this.state;
  getProps = (): ProductListProps => this.props;

  subscribe = (listener: () => void): (() => void) => {
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  };

  /** Changes the state without a request. */
  update(change: Partial<ListState>): void {
    this.state = { ...this.state, ...change };
    for (const listener of this.listeners) listener();
  }

  /** The callback, as long as the list has not restarted since. */
  ifCurrent<Values extends unknown[]>(answer: (...values: Values) => void): (...values: Values) => void {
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

  /**
   * Takes the props of each render of the parent. Only another search or other products load anything, never a new
   * element, a new callback or an equal list.
   */
  follow(props: ProductListProps): void {
    const before = this.props;
    this.props = props;
    if (!isSame(givenProducts(before), givenProducts(props))) {
      this.reload();
      return;
    }
    // Other lists load further pages with the words from their parent.
    const followsSearch = props.isFromSearch || props.isFromHomePage || props.isFromPromotionLandingPage;
    const [last, search] = [searchKey(before), searchKey(props)];
    if (!followsSearch || last === search) return;

    const { isLoading, hasFailed, products } = this.state;
    if (before.fullQuery && !isLoading && !hasFailed && products?.length) this.earlier.set(last, this.state);
    const earlier = props.isRelatedKeywords ? undefined : this.earlier.get(search);
    if (earlier) {
      this.run += 1;
      this.update(earlier);
      return;
    }
    // A complete query contains its own sort, which the previous query's sort would override.
    const sortData = before.fullQuery === props.fullQuery ? this.state.sortData : (props.sortData ?? []);
    this.restart({ ...clearedSearch, search, sortData });
  }

  /** Loads again from the first page, whatever is in progress. */
  restart(change: Partial<ListState>, isNewSort = false): void {
    this.run += 1;
    this.update({ ...this.blank(), ...change });
    if (!this.showGiven()) this.load(isNewSort);
  }

  /** Reloads everything, as after a change of the store that delivers. */
  reload = (): void => {
    this.earlier.clear();
    this.restart(clearedSearch);
  };

  /** Continues after a first page that was loaded elsewhere. */
  continueFrom(firstPage: ProductSearchResult, change: Partial<ListState>): void {
    this.run += 1;
    this.update({ ...this.blank(), ...change });
    this.showPage(firstPage);
    // Those that were on their way belong to the earlier load.
    if (this.state.areTagsComing) this.loadTags();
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

  /** The shopper has come to the end of what is loaded. */
  loadMore = (): void => {
    const { props, state } = this;
    if (state.isLoading || state.hasFailed || !state.products?.length) return;
    if (givenProducts(props) || props.isDisableCallAPI) return;
    if (state.allDataCalled) this.end();
    else if (isPersonal(props, state)) this.loadPersonal();
    else this.load();
  };

  /** Repeats a failed load. */
  retry = (): void => this.lastStep();

  /** The screen is in front again. The tag service only answers its latest caller, which another list may have been. */
  wake(): void {
    if (!this.state.isLoading || !isTagPage(this.props)) return;
    this.run += 1;
    this.load();
  }

  private load(isNewSort = false): void {
    this.lastStep = () => this.load(isNewSort);
    this.update({ isLoading: true, hasFailed: false });
    if (!isTagPage(this.props)) {
      this.search({ isNewSort });
      return;
    }
    const search = this.ifCurrent((codes: string[], change: Partial<ListState>) => {
      if (codes.length) return this.search({ codes, change });
      this.update(change);
      this.end();
    });
    nextTagPage(this.state, search, this.ifCurrent(this.fail));
  }

  private loadPersonal(): void {
    this.lastStep = () => this.loadPersonal();
    this.update({ isLoading: true, hasFailed: false });
    const search = this.ifCurrent((servicePage: number) => {
      // The service has no page after the last one.
      if (servicePage <= this.state.servicePage) return this.end();
      this.update({ servicePage });
      // The parent passes the products' codes as its `query` at the next render.
      setTimeout(this.ifCurrent(() => this.load()));
    });
    nextPersonalPage(this.props, this.state.servicePage, search, this.ifCurrent(this.fail));
  }

  /** `change` comes with the products: until then the same page is still to load. */
  private search(options: { isNewSort?: boolean; codes?: string[]; change?: Partial<ListState> }): void {
    const { props } = this;
    const { personalPages, servicePage } = this.state;
    if (isPersonal(props, this.state) && props.query && personalPages.length < servicePage) {
      this.update({ personalPages: [...personalPages, props.query] });
    }
    const request = nextRequest(props, this.state, options);
    if (!request) {
      this.end();
      return;
    }
    const onSuccess = this.ifCurrent(
      (page: ProductSearchResult, sponsored?: ProductWsDTO[], fsProducts?: ProductWsDTO[], bannerAds?: unknown) => {
        this.update(options.change ?? {});
        this.showPage(sortInOrderOf(options.codes, page), sponsored, { fsProducts, bannerAds });
      },
    );
    const onFailure = this.ifCurrent(this.fail);
    dispatch(productSearch({ ...request, showsOverlay: props.isEnableLoading ?? true, onSuccess, onFailure }));
    this.loadTags();
  }

  private loadTags(): void {
    if (!hasTags(this.props)) return;
    const keep = this.ifCurrent((found?: string[]) =>
      this.update({ relatedKeywords: found ?? this.state.relatedKeywords, areTagsComing: false }),
    );
    void tagsOfCategory(this.props.awooSearchCategory).then(keep);
  }

  private showPage(
    apiData: ProductSearchResult,
    sponsored?: ProductWsDTO[],
    banner: Partial<Pick<ListState, 'fsProducts' | 'bannerAds'>> = {},
  ): void {
    const { props, state } = this;
    const isFirst = !state.apiData;
    this.update({
      apiData,
      currentQuery: apiData.currentQuery?.query?.value,
      // The tag service has sorts of its own.
      ...(!props.sortData && apiData.sorts && { sortData: apiData.sorts }),
      ...(isFirst && { fsProducts: banner.fsProducts ?? [], bannerAds: banner.bannerAds }),
      ...(isFirst && !state.isFiltered && { firstTimeData: apiData }),
    });
    const { breadcrumbs, products = [] } = apiData;
    // A filter that the shopper chose does not name the list.
    if (breadcrumbs && !state.isFiltered) props.gotBreadcrumbs?.(breadcrumbs, products);
    props.successGetProductDataCallBack?.(apiData);
    reportProductsListed(props, products, isTagPage(props) ? state.selectedKeywords.join(' ') : undefined);
    traceEventStop(PerfTraceName.PLP_START);
    // The partner may answer a later page with the same products again.
    const shownAds = state.products?.flatMap((one) => ('isSponsoredProduct' in one ? one.code : [])) ?? [];
    const newAds = sponsored?.filter(({ code }) => !shownAds.includes(code));
    const page = sortBySponsoredProduct(products, newAds);
    this.show(PlpUtils.combineNewApiData(state.products, page), isLastPage(props, this.state));
  }

  private show(products: TileProduct[], allDataCalled: boolean): void {
    this.update({ products, allDataCalled, isLoading: false, hasFailed: false });
    const { props, state } = this;
    props.onApiCallIsSuccess?.(true, products, { fsProducts: state.fsProducts, bannerAds: state.bannerAds });
    props.onPLPCallApiIsExistProduct?.(products.length > 0);
    props.plpLoadingComplete?.(true);
  }

  private fail = (error: unknown): void => this.end({ hasFailed: true, isFault: wasAnswered(error) });

  /** No products arrived: there are no more, or the load failed. Parents get the same callback for both. */
  private end(failure: Pick<ListState, 'hasFailed' | 'isFault'> = { hasFailed: false }): void {
    const { products = [] } = this.state;
    this.update({ products, ...failure, allDataCalled: true, isLoading: false });
    this.props.onApiCallIsSuccess?.(false, products, []);
    this.props.onPLPCallApiIsExistProduct?.(false);
    traceEventStop(PerfTraceName.PLP_START);
  }
}

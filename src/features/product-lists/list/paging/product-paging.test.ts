/*
 * Drives `ProductPaging` against a fake store that records actions and answers none of them. A
 * test plays the backend itself: it takes a recorded search, tag request or personal request and
 * calls its success or failure callback, which lets it answer late, twice or not at all. Requests
 * are listed with the latest first, so index 0 is the one in progress, and an older one has to be
 * kept in a variable before the next is sent. The current store is shared by the tests, and `open`
 * replaces it for each list.
 */
import { fakeStore } from '@test/fake-store';
import type { ProductSearchResult } from '@/records/product';
import { currentStore } from '@/store/current-store';
import { ActionTypes as NununiTypes } from '@/store/nununi/actions';
import { ActionTypes } from '@/store/search/actions';
import type { ProductListProps } from '../product-list-props';
import { applyFilter, prepareFilter, sortBy } from '../toolbar/refinement';
import { ProductPaging } from './product-paging';

// Every answer that is shown gets reported, so the report is replaced and the tests need nothing
// of what it uses.
jest.mock('../list-events', () => ({ reportProductsListed: jest.fn() }));

/**
 * The state takes these sorts from an answer when the parent passes no `sortData`, so a plain
 * `page` selects `mostRelevant` again.
 */
const sorts = [{ code: 'mostRelevant', selected: true }, { code: 'price-asc' }];

/** A page of two products named after what was searched. */
const page = (name: string, currentPage = 0, totalPages = 3): ProductSearchResult => ({
  products: [{ code: `${name}${currentPage}a` }, { code: `${name}${currentPage}b` }],
  pagination: { currentPage, totalPages, totalResults: totalPages * 2 },
  currentQuery: { query: { value: `:mostRelevant:category:${name}` } },
  sorts,
});

/**
 * Starts a list in a market of its own, with `buConfig` as that market's settings. The first
 * request is already recorded on return, because none of these props make the list pass the
 * waiting room first.
 */
function open(props: ProductListProps, buConfig: object = {}, region = 'tvysg') {
  const store = fakeStore({
    store: { region, language: 'en-SG' },
    app: { buConfigList: { baseSiteId: region, [region]: buConfig } },
    cart: { isExpressMode: false },
    category: {},
    user: { user: {} },
  } as object);
  // The paging dispatches to the current store, so this must come before `open`.
  currentStore.keep(store);
  const paging = new ProductPaging(props);
  paging.open();
  return {
    paging,
    codes: () => paging.getState().products?.map((product) => (product as { code: string }).code),
    /** The latest searches first. */
    searches: () => store.actions.filter(({ type }) => type === ActionTypes.SEARCH_PRODUCT_LIST).reverse(),
    // Their `onSuccess` delivers product ids, not products: a search for those has to be answered
    // as well before the list shows anything.
    tagPages: () => store.actions.filter(({ type }) => type === NununiTypes.POST_NUNUNI_PAGE).reverse(),
  };
}

test('pages are loaded one after another until the last', () => {
  const onApiCallIsSuccess = jest.fn();
  const { paging, codes, searches } = open({ category: 'C', onApiCallIsSuccess });
  // Undefined products mark the very first load. A restart or a failure leaves an empty array
  // instead.
  expect(paging.getState()).toMatchObject({ isLoading: true, products: undefined });
  searches()[0]?.searchProductListSuccess(page('C', 0, 2));
  paging.loadMore();
  paging.loadMore();
  expect(searches().map(({ currentPage, eventType }) => [currentPage, eventType])).toEqual([
    [1, 'viewSearchResult'],
    [0, 'viewSearchResult'],
  ]);
  searches()[0]?.searchProductListSuccess(page('C', 1, 2));
  expect(codes()).toEqual(['C0a', 'C0b', 'C1a', 'C1b']);
  // Page 1 of 2 was the last, so this sends nothing, but it still informs the parent: it causes
  // the third call below, with `false` and the four products.
  paging.loadMore();
  expect(searches()).toHaveLength(2);
  expect(onApiCallIsSuccess.mock.calls.map(([isSuccess, { length }]) => [isSuccess, length])).toEqual([
    [true, 2],
    [true, 4],
    [false, 4],
  ]);
});

test('a sort order selected while a page loads replaces that request', () => {
  const { paging, codes, searches } = open({ category: 'C' });
  searches()[0]?.searchProductListSuccess(page('C'));
  paging.loadMore();
  // Kept now, because after the new sort order index 0 is another search.
  const [late] = searches();
  sortBy(paging, [{ code: 'mostRelevant' }, { code: 'price-asc', selected: true }]);
  // The query is the one that the backend reported, `:mostRelevant:category:C`, with its sort
  // exchanged, and paging starts again at 0.
  expect(searches()[0]).toMatchObject({
    currentPage: 0,
    query: ':price-asc:category:C',
    otherQuery: { sort: 'price-asc' },
  });
  // Both callbacks belong to an earlier run and are dropped. Otherwise the old page would appear
  // under the new sort order, or its failure would end the load that is still in progress.
  late?.searchProductListSuccess(page('late', 1));
  late?.searchProductListFailure();
  expect(paging.getState()).toMatchObject({ products: [], isLoading: true, hasFailed: false });
  searches()[0]?.searchProductListSuccess(page('sorted'));
  expect(codes()).toEqual(['sorted0a', 'sorted0b']);
});

test('a failed load can be retried, from the missing page', () => {
  const { paging, codes, searches } = open({ category: 'C' });
  searches()[0]?.searchProductListFailure();
  expect(paging.getState()).toMatchObject({ products: [], hasFailed: true, isLoading: false });
  paging.retry();
  searches()[0]?.searchProductListSuccess(page('C'));
  paging.loadMore();
  searches()[0]?.searchProductListFailure();
  // Reaching the end repeatedly must not repeat the request.
  paging.loadMore();
  // The first load, its retry and page 1 make three. `loadMore` does nothing while `hasFailed` is
  // set; only a retry goes on.
  expect(searches()).toHaveLength(3);
  paging.retry();
  // A failure leaves `apiData` at page 0, so the load that is repeated asks for page 1 again and
  // not for the whole list.
  expect(searches()[0]?.currentPage).toBe(1);
  searches()[0]?.searchProductListSuccess(page('C', 1));
  expect(codes()).toHaveLength(4);
});

test('filtered products continue with the query of the filter, and a cancelled filter changes nothing', () => {
  const { paging, codes, searches } = open({ category: 'C' });
  searches()[0]?.searchProductListSuccess(page('C'));
  applyFilter(paging, page('C:brand:B'), { isFiltered: true, isHomeDelivery: false });
  expect(codes()).toHaveLength(2);
  // The filtered page is the first of its run, but `isFiltered` is set before it is shown, which
  // keeps it from replacing the answer that a reset returns to.
  expect(paging.getState().firstTimeData).toEqual(page('C'));
  paging.loadMore();
  expect(searches()[0]).toMatchObject({ currentPage: 1, query: ':mostRelevant:category:C:brand:B' });
  // Without a page there is nothing to restart from: the load of page 1 stays in progress, and the
  // choice of home delivery is still stored.
  applyFilter(paging, undefined, { isFiltered: true, isHomeDelivery: true });
  expect(paging.getState()).toMatchObject({ isLoading: true, isHomeDelivery: true });
});

test('a list is named after its own filters, not after those that the shopper chooses', () => {
  const gotBreadcrumbs = jest.fn();
  const { paging, searches } = open({ fullQuery: 'cream', gotBreadcrumbs });
  // `page` has no breadcrumbs, and without them the parent is not called. An empty array does
  // count, as the list's own answer without filters.
  searches()[0]?.searchProductListSuccess({ ...page('cream'), breadcrumbs: [] });
  applyFilter(
    paging,
    { ...page('cream:brand:B'), breadcrumbs: [{ facetValueName: 'Bloom' }] },
    { isFiltered: true, isHomeDelivery: false },
  );
  expect(gotBreadcrumbs.mock.calls.map(([breadcrumbs]) => breadcrumbs)).toEqual([[]]);
});

test('a list whose filters are cleared keeps the sort order that was chosen meanwhile', () => {
  const { paging, searches } = open({ category: 'C' });
  searches()[0]?.searchProductListSuccess(page('C'));
  applyFilter(paging, page('C:brand:B'), { isFiltered: true, isHomeDelivery: false });
  const byPrice = [{ code: 'mostRelevant' }, { code: 'price-asc', selected: true }];
  sortBy(paging, byPrice);
  // The answer has to carry the chosen sorts, or its default ones would put `mostRelevant` back
  // into the state.
  searches()[0]?.searchProductListSuccess({ ...page('C:brand:B'), sorts: byPrice });
  // The stored first answer is sorted by relevance, so showing it would undo the choice. Its query
  // is searched again with `price-asc` instead.
  applyFilter(paging, paging.getState().firstTimeData, { isFiltered: false, isHomeDelivery: false });
  expect(searches()[0]).toMatchObject({ currentPage: 0, query: ':price-asc:category:C' });
});

test('later pages have the sponsored products that the list does not show yet', () => {
  const { paging, codes, searches } = open({ category: 'C' }, {}, 'tvyhk');
  // Advertised products arrive as the second argument of the success callback. The
  // `isSponsoredProduct` property is how the paging recognises those that it already shows.
  const advertise = (at: number, ...ads: string[]) =>
    searches()[0]?.searchProductListSuccess(
      page('C', at),
      ads.map((code) => ({ code, isSponsoredProduct: true })),
    );
  advertise(0, 'X');
  paging.loadMore();
  advertise(1, 'X', 'Y');
  // X is answered with both pages but kept once; Y is new and comes with the second page.
  expect(codes()).toEqual(['C0a', 'C0b', 'X', 'C1a', 'C1b', 'Y']);
});

test('a filter without a search keeps all pages', () => {
  const { paging, codes, searches } = open({ category: 'C' });
  searches()[0]?.searchProductListSuccess(page('C'));
  paging.loadMore();
  searches()[0]?.searchProductListSuccess(page('C', 1));
  // Handing back the state's own last answer, here page 1, means that nothing was searched.
  // Continuing from it as if it were a first page would lose C0a and C0b.
  applyFilter(paging, paging.getState().apiData, { isFiltered: true, isHomeDelivery: true });
  expect(codes()).toEqual(['C0a', 'C0b', 'C1a', 'C1b']);
});

test('filtered personal products continue through the search, without showing a page twice', () => {
  const { paging, searches } = open({ isFromYouMayInterested: true, query: 'BP_1', totalItem: 60 });
  searches()[0]?.searchProductListSuccess(page('x'));
  applyFilter(paging, page('B'), { isFiltered: true, isHomeDelivery: false });
  paging.loadMore();
  // Once filtered, the list asks the search for page 1 of the filter's query, not for more
  // personal codes.
  expect(searches()[0]).toMatchObject({ currentPage: 1, query: ':mostRelevant:category:B' });
});

test('a search that was shown before is restored as it was left, one that never loaded is not', () => {
  const props = (fullQuery: string): ProductListProps => ({ isFromHomePage: true, fullQuery });
  const { paging, codes, searches } = open(props('A'));
  searches()[0]?.searchProductListSuccess(page('A'));
  // A is remembered here, since it has a full query, shows products and is neither loading nor
  // failed.
  paging.follow(props('B'));
  const [early] = searches();
  // The previous query's sort would override its own.
  expect(early?.otherQuery).toEqual({});
  // B is still loading and therefore not remembered. Returning to A also starts a new run, so B's
  // answer below comes too late.
  paging.follow(props('A'));
  expect(codes()).toEqual(['A0a', 'A0b']);
  early?.searchProductListSuccess(page('B'));
  expect(codes()).toEqual(['A0a', 'A0b']);
  paging.follow(props('B'));
  searches()[0]?.searchProductListSuccess(page('B'));
  expect(codes()).toEqual(['B0a', 'B0b']);
});

test('products given by the owner replace a search, also when they change', () => {
  const { paging, codes, searches } = open({ rawProductData: [{ code: '1' }] });
  // Given products are compared by content before anything else, so the change is noticed although
  // this list does not follow a search.
  paging.follow({ rawProductData: [{ code: '1' }, { code: '2' }] });
  paging.loadMore();
  expect(codes()).toEqual(['1', '2']);
  expect(searches()).toEqual([]);
});

describe('the page of a tag', () => {
  const props: ProductListProps = {
    isAwooNununi: true,
    awooNununiRelatedKeywordStyle: 'above',
    selectedKeywords: ['Green', 'Tea'],
    sortData: [{ code: 'price_asc', selected: true }],
  };
  // These settings of the market turn the tag service on; the last test of this group leaves them
  // out.
  const service = { AWOO: { AWOO_ID: 'x', SHOW_PLP_PRODUCT: true } };
  const found = (...ids: string[]) => ({
    result: {
      products: ids.map((productId) => ({ productId })),
      productsTotal: 40,
      suggestionTags: [{ text: 'Rice' }],
    },
  });

  test('shows the products of the tag service, in its order', () => {
    const { paging, codes, searches, tagPages } = open(props, service);
    expect(tagPages()[0]?.payload).toMatchObject({ tags: ['Green', 'Tea'], page: '1', sort: 'price_asc' });
    tagPages()[0]?.onSuccess(found('2', '1'));
    // The service's ids become codes with `BP_` in front, and the search gets them as its words,
    // on its own first page.
    expect(searches()[0]).toMatchObject({ query: 'BP_2 BP_1', currentPage: 0, otherQuery: { sort: 'bestSeller' } });
    // The search answers in another order than the service, which named 2 before 1; the requested
    // codes put BP_2 first again.
    searches()[0]?.searchProductListSuccess({ ...page(''), products: [{ code: 'BP_1' }, { code: 'BP_2' }] });
    expect(codes()).toEqual(['BP_2', 'BP_1']);

    paging.loadMore();
    // The number advances because the products of page 1 have arrived: it is stored together with
    // them, not when the service answers.
    expect(tagPages()[0]?.payload.page).toBe('2');
    tagPages()[0]?.onSuccess(found());
    // An empty list of codes would find the whole catalogue.
    expect(searches()).toHaveLength(1);
    expect(paging.getState()).toMatchObject({ allDataCalled: true, isLoading: false });
  });

  test('loads again after another list has used the service', () => {
    const { paging, tagPages } = open(props, service);
    // The first request is still unanswered, which `wake` requires: a list that is not loading
    // stays as it is.
    paging.wake();
    expect(tagPages()).toHaveLength(2);
    tagPages()[0]?.onFailure();
    expect(paging.getState()).toMatchObject({ hasFailed: true, isLoading: false });
  });

  test.each([
    ['after its search has failed', true],
    ['when the shopper returns during its search', false],
  ])('loads the same page again %s', (_case, hasFailed) => {
    const { paging, codes, searches, tagPages } = open(props, service);
    // Each round ends with `loadMore`, so the second one begins with the request for page 2
    // waiting for its answer.
    for (const ownPage of ['1', '2']) {
      tagPages()[0]?.onSuccess(found(ownPage));
      if (hasFailed) searches()[0]?.searchProductListFailure();
      if (hasFailed) paging.retry();
      else paging.wake();
      // The service has answered this page, but its products never came. If the number had
      // advanced already, the first round would now ask for page 2, and BP_1 would be missing at
      // the end.
      expect(tagPages()[0]?.payload.page).toBe(ownPage);
      tagPages()[0]?.onSuccess(found(ownPage));
      searches()[0]?.searchProductListSuccess({ ...page(''), products: [{ code: `BP_${ownPage}` }] });
      paging.loadMore();
    }
    expect(codes()).toEqual(['BP_1', 'BP_2']);
  });

  test('is a search for its words in markets without a tag service', () => {
    const { searches, tagPages } = open(props);
    expect(tagPages()).toEqual([]);
    expect(searches()[0]?.query).toBe('Green Tea');
  });
});

test('products that may interest the shopper are loaded by the codes of the owner', () => {
  // The load of new codes waits in a timeout until the parent has passed them. Fake timers let the
  // test hand over the props in between.
  jest.useFakeTimers();
  const props: ProductListProps = { isFromYouMayInterested: true, category: 'C', query: 'BP_1', totalItem: 40 };
  const { paging, codes, searches } = open(props);
  searches()[0]?.searchProductListSuccess(page('x'));
  paging.loadMore();
  const [request] = (currentStore.get() as ReturnType<typeof fakeStore>).actions.slice(-1);
  expect(request?.params).toMatchObject({ categoryCode: 'C', currentPage: 2 });
  request?.onSuccess({ lang: 'en', tag_en: { currentPage: 2 } });
  // Has to come after the reply and before the timers run: the load reads the codes from `query`
  // at that moment and would otherwise search for BP_1 again.
  paging.follow({ ...props, query: 'BP_2' });
  jest.runAllTimers();
  expect(searches()[0]).toMatchObject({ query: expect.stringMatching(/^BP_2/), currentPage: 0, eventType: '' });
  searches()[0]?.searchProductListSuccess(page('y'));
  expect(codes()).toHaveLength(4);
  // Two pages of 20 reach the `totalItem` of 40.
  expect(paging.getState().allDataCalled).toBe(true);
  jest.useRealTimers();
});

test('when the next personal products cannot be loaded, a retry requests them again', () => {
  const { paging, searches } = open({ isFromYouMayInterested: true, query: 'BP_1', totalItem: 40 });
  const lastRequest = () => (currentStore.get() as ReturnType<typeof fakeStore>).actions.at(-1);
  searches()[0]?.searchProductListSuccess(page('x'));
  paging.loadMore();
  expect(paging.getState().isLoading).toBe(true);
  lastRequest()?.onFailure();
  expect(paging.getState()).toMatchObject({ isLoading: false, hasFailed: true });
  paging.retry();
  expect(lastRequest()?.params).toMatchObject({ currentPage: 2 });
  // The retry goes back to the request for codes. A search at this point would use the codes that
  // are already shown.
  expect(searches()).toHaveLength(1);
});

test('a filter and a new sort order apply to all loaded personal products, and paging continues after them', () => {
  jest.useFakeTimers();
  // `ids(1)` lists BP_1 to BP_20 and `ids(21)` the next twenty, so two full pages make the page
  // size of 40 expected below.
  const ids = (from: number) => Array.from({ length: 20 }, (_, at) => `BP_${from + at}`).join(',');
  const props: ProductListProps = { isFromYouMayInterested: true, query: ids(1), totalItem: 60 };
  const { paging, searches } = open(props);
  const lastRequest = () => (currentStore.get() as ReturnType<typeof fakeStore>).actions.at(-1);
  searches()[0]?.searchProductListSuccess(page('x'));
  paging.loadMore();
  lastRequest()?.onSuccess({ lang: 'en', tag_en: { currentPage: 2 } });
  paging.follow({ ...props, query: ids(21) });
  jest.runAllTimers();
  searches()[0]?.searchProductListSuccess(page('y'));

  const openPanel = jest.fn();
  prepareFilter(paging, openPanel);
  const [forFilter] = searches();
  // The parent now has just the second page of codes; the first comes from those that the state
  // has kept.
  expect(forFilter).toMatchObject({ query: expect.stringContaining(`${ids(1)},${ids(21)}`), pageSize: 40 });
  // The panel waits for the answer about all 40 products, so that its filters do not describe the
  // latest page alone.
  expect(openPanel).not.toHaveBeenCalled();
  forFilter?.searchProductListSuccess(page('all'));
  expect(openPanel).toHaveBeenCalledTimes(1);
  expect(paging.getState()).toMatchObject({ apiData: page('all'), firstTimeData: page('all') });

  sortBy(paging, [{ code: 'price-asc', selected: true }]);
  expect(searches()[0]).toMatchObject({ query: `${ids(1)},${ids(21)}:price-asc`, currentPage: 0, pageSize: 40 });
  searches()[0]?.searchProductListSuccess(page('z'));
  paging.loadMore();
  // The new sort order restarts the list but keeps its place at page 2 of the personal codes. With
  // 40 of 60 products loaded, page 3 is next.
  expect(lastRequest()?.params.currentPage).toBe(3);
  jest.useRealTimers();
});

test('a reload clears the filter and the shop of the last query', () => {
  const { paging, searches } = open({ query: 'rose', category: 'C' });
  searches()[0]?.searchProductListSuccess(page('C:store:old'));
  applyFilter(paging, page('C:store:old:brand:B'), { isFiltered: true, isHomeDelivery: false });
  paging.reload();
  // With the reported query cleared, the search is built from the parent's props again, so neither
  // the old store nor the brand remains in it.
  expect(searches()[0]?.query).toBe('rose:mostRelevance:category:C');
  expect(paging.getState()).toMatchObject({ isFiltered: false, firstTimeData: undefined });
});

test('another category with the same full query is a new search', () => {
  const props: ProductListProps = { isFromHomePage: true, fullQuery: 'A', category: 'C' };
  const { paging, searches } = open(props);
  searches()[0]?.searchProductListSuccess(page('C'));
  // The category is part of the search's key. If the full query alone decided, `follow` would
  // return early and leave the products of C.
  paging.follow({ ...props, category: 'D' });
  expect(searches()).toHaveLength(2);
});

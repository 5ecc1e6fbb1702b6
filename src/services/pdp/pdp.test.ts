/*
 * Tests the product page against a test shop, through the real store and its actions. `buyable`
 * finds products by a search, and `openPage` starts a page and records its callbacks in the order
 * they arrive. The tests then compare that record, the state and the requests the shop has seen.
 * Faults and held-back answers bring about failures and late arrivals at a chosen moment. The
 * later groups cover stock in express mode, currency, the recommendation rows, store orders and
 * repeated promotion tags.
 */
import { testShop } from '@test/shop';
import { CartActions } from '@/store/cart/actions';
import { PdpActions } from '@/store/pdp/actions';
import { SearchActions } from '@/store/search/actions';

/**
 * Kept from the start, because `afterAll` needs the function that `start` resolves to.
 */
let stop: () => void;
beforeAll(async () => {
  stop = await testShop.start();
});
afterAll(() => stop());

/**
 * Derived from `enter`, so the helpers follow when the test app gains or loses a member.
 */
type App = Awaited<ReturnType<typeof testShop.enter>>;

/**
 * Returns products together with their default variant, since opening a page needs both codes.
 */
const buyable = async ({ ask }: App, query = '::inStockFlag:true') => {
  const { ok } = await ask((done, failed) => SearchActions.searchProductList(0, 3, query, done, failed));
  return ok.products as { code: string; defaultVariantCode: string }[];
};

/** Opens a product page and returns its callbacks' events, in order. */
const openPage = ({ store }: App, productCode: string, variantCodeCode: string, more: object = {}) =>
  new Promise<string[]>((resolve) => {
    // Collects what happens before the page completes; `onSuccess` adds the last entry and
    // resolves.
    const heard: string[] = [];
    // A function and not a value, so each callback reads the state at its own moment.
    const pdp = () => store.getState().pdp;
    store.dispatch(
      PdpActions.pdpInit({
        productCode,
        variantCodeCode,
        fields: 'FULL',
        maxProductNumber: 4,
        // The redemption list belongs to the later blocks. If it is already stored when the layout
        // is reported, the page reported too late, and the entry says so.
        onUISuccess: () => heard.push(pdp().productRedemptionList ? 'late' : 'laid out'),
        // Records the failure without settling the promise, because a page with a failed part is
        // still expected to finish.
        onFailure: () => heard.push('failed'),
        // The promise settles here alone, so a page that is replaced leaves it pending. The last
        // entry tells whether `pdpInitDone` was set before the callback ran.
        onSuccess: () => resolve([...heard, pdp().pdpInitDone ? 'done' : 'early']),
        ...more,
      }),
    );
  });

test('a product page shows its layout before it loads the rest', async () => {
  const app = await testShop.enter();
  // The fallback keeps the destructuring valid if the search finds nothing; the comparisons
  // further down would then fail.
  const [{ code, defaultVariantCode } = { code: '', defaultVariantCode: '' }] = await buyable(app);
  expect(await openPage(app, code, defaultVariantCode)).toEqual(['laid out', 'done']);
  const { pdp, review, appUi } = app.store.getState();
  expect(pdp.pdpData?.code).toBe(code);
  expect(pdp.pdpDataWithVariantData?.code).toBe(defaultVariantCode);
  // The stock carries a limit whether the backend sent one or `withLimit` filled it in.
  expect(pdp.stockData?.maxOrderQuantity).toBeGreaterThan(0);
  expect(pdp.paymentDeliveryList?.length).toBeGreaterThan(1);
  expect(review.productReviewsList.length).toBeGreaterThan(0);
  // Covers the page's own flag and that of the whole app: neither may stay on once the page is
  // complete.
  expect([pdp.loading, appUi.loading]).toEqual([false, false]);
  // Cross-selling needs `youMayAlsoLikeMethod`, which `openPage` does not set, so no such request
  // may go out.
  expect(await testShop.seen('/crossselling')).toHaveLength(0);
});

test('a flash sale is loaded with the variant', async () => {
  const app = await testShop.enter();
  const { ok } = await app.ask((done, failed) => SearchActions.searchProductList(0, 0, '', done, failed));
  // Picks whichever product the search shows with a sale, so the test depends on no fixed code.
  const { code, defaultVariantCode, flashSalePrice } = ok.products.find(
    (product: { flashSalePrice?: object }) => product.flashSalePrice,
  );
  await openPage(app, code, defaultVariantCode);
  // Comparing the end date shows that the variant received this product's own sale, not just some
  // object.
  expect(app.store.getState().pdp.pdpDataWithVariantData?.flashSalePrice?.endDate).toBe(flashSalePrice.endDate);
});

test('the promotion made for a member is there once the page has loaded, and stays for another colour', async () => {
  // These promotions are for a member, so the app starts signed in.
  const app = await testShop.enter({ market: 'tvysg', member: true });
  const [{ code, defaultVariantCode } = { code: '', defaultVariantCode: '' }] = await buyable(app, 'cleanser');
  const promotions = async (isVariantChange = false) => {
    await openPage(app, code, defaultVariantCode, { targetPromotions: true, isVariantChange });
    return app.store.getState().pdp.targetPromotions?.ovraPromotions?.map((promotion) => promotion.code);
  };
  // The calls run one after another: two fresh openings, then a change of variant on the same
  // store. All three must end with the same promotion.
  expect([await promotions(), await promotions(), await promotions(true)]).toEqual(Array(3).fill(['WELCOME10']));
  // Three openings but two requests: the change of variant finds the promotions already loaded and
  // does not ask again.
  expect(await testShop.seen('/targetPromotions')).toHaveLength(2);
});

// Three ways to get no product: an error status, a lost connection, and an answer without content,
// which fails because the detail check demands a code.
test.each([
  ['refused', { status: 400, body: { errors: [{ msgCode: 'E610003' }] } }],
  ['without a connection', { drop: true }],
  ['without data', { body: '' }],
])('a product %s is reported, and the loading still ends', async (_case, fault) => {
  const app = await testShop.enter();
  const [{ code, defaultVariantCode } = { code: '', defaultVariantCode: '' }] = await buyable(app);
  // Aimed at the variant's detail, so the base product still loads and the page has something to
  // lay out.
  await testShop.failing({ match: `GET */products/${defaultVariantCode}`, ...fault });
  // The failure is heard once and first, because the layout is reported after both detail requests
  // have ended. The rest of the page then still completes.
  expect(await openPage(app, code, defaultVariantCode)).toEqual(['failed', 'laid out', 'done']);
  expect(app.store.getState().pdp.pdpDataWithVariantData).toBeUndefined();
});

test('the next page ends the loading of the previous one', async () => {
  const app = await testShop.enter();
  const [first, second] = await buyable(app);
  // Holds the first page's answers until `letThrough` is called, which makes the late arrival
  // repeatable.
  const letThrough = testShop.holdBack(`/products/${first?.code}`);
  const replaced = jest.fn();
  const laidOut = jest.fn();
  // Not awaited, since a replaced page never resolves. The two mocks override the callbacks of
  // `openPage` because `more` is spread last.
  void openPage(app, first?.code ?? '', first?.defaultVariantCode ?? '', { onFailure: replaced, onUISuccess: laidOut });
  // The second page must not open before the first one's request is under way, or there would be
  // nothing to replace.
  await testShop.whenHeld();
  expect(await openPage(app, second?.code ?? '', second?.defaultVariantCode ?? '')).toEqual(['laid out', 'done']);
  letThrough();
  // After one more whole request the old answer has arrived too.
  await buyable(app);
  expect(app.store.getState().pdp.pdpData?.code).toBe(second?.code);
  // The replaced page stays silent: it reports neither a failure nor a layout, as its shopper has
  // moved on.
  expect([replaced.mock.calls, laidOut.mock.calls]).toEqual([[], []]);
});

test('a page that takes over the slice gets no late data of the previous one', async () => {
  const app = await testShop.enter();
  // Matches the variant's path, so the page is still waiting for that answer when the other one
  // takes over.
  const letThrough = testShop.holdBack('/products/400020');
  void openPage(app, 'BP_400020', '400020');
  await testShop.whenHeld();
  // The new owner brings its own variant, `400080`, so any late write by the old page would show
  // up as `400020`.
  app.store.dispatch(PdpActions.pdpTakeOver('below', { pdpDataWithVariantData: { code: '400080' } }));
  letThrough();
  await buyable(app);
  const { owner, pdpDataWithVariantData, stockData } = app.store.getState().pdp;
  // The undefined stock matters as much as the code: a late stock of the old page would now stand
  // beside the wrong variant.
  expect([owner, pdpDataWithVariantData?.code, stockData]).toEqual(['below', '400080', undefined]);
});

// Each row names the lost answer and the pair that must remain. Without the detail, the old
// variant keeps its old stock. Without the stock, the new variant has none, not the old one's.
// Without the sale, both are new.
test.each([
  ['its detail', 'GET */products/400041', ['400040', 'inStock']],
  ['its stock', 'GET */products/400041/stock', ['400041', undefined]],
  ['its flash sale', 'GET */products/400041/flashSale', ['400041', 'outOfStock']],
])('variant and stock still match when another variant lacks %s', async (_what, match, expected) => {
  const app = await testShop.enter();
  // Opens `400040` undisturbed first, so that there is an older variant and stock that could be
  // mixed up with the new.
  await openPage(app, 'BP_400040', '400040');
  await testShop.failing({ match, drop: true });
  await openPage(app, 'BP_400040', '400041', { isVariantChange: true });
  const { pdpDataWithVariantData, stockData } = app.store.getState().pdp;
  expect([pdpDataWithVariantData?.code, stockData?.stockLevelStatus]).toEqual(expected);
});

// Each row gives the shopper, the mode, the path expected, and whether the request names the cart.
test.each([
  ['anybody outside express mode', { member: true }, false, /\/stock$/, false],
  ['a member in express mode', { member: true }, true, /\/stock$/, true],
  ['a guest in express mode', {}, true, /\/stock\/Harbour%2FStreet$/, false],
])('the stock for %s is that of the shop that delivers', async (_who, shopper, isExpress, path, namesCart) => {
  const { store, ask } = await testShop.enter(shopper);
  await ask((onSuccess, onFail) => CartActions.getAllCarts({ onSuccess, onFail }));
  // Set for all three shoppers, so the rows also show that the store's name is ignored except for
  // a guest in express mode.
  store.dispatch(CartActions.setLocalExpressStore('HK-1', '1', 'Harbour/Street'));
  store.dispatch(CartActions.setIsExpressMode(isExpress));
  // Used here to fix the answer, not to break it. The pattern covers the general path and the one
  // with a store, and the body leaves out the limit.
  await testShop.failing({ match: '*/stock*', body: { stockLevel: 7 } });
  const { ok } = await ask((done, failed) => PdpActions.getProductStocklevelstatus('400020', 'FULL', done, failed));
  // The level of 7 becomes the limit as well, since the answer sets none.
  expect(ok).toEqual({ stockLevel: 7, maxOrderQuantity: 7 });
  const [request] = await testShop.seen('/stock');
  expect(request?.path).toMatch(path);
  // The guid must be that of the express cart. In the other two rows the query must not contain
  // one.
  expect(request?.query.guid).toBe(namesCart ? store.getState().cart.cart.tvyhk?.express?.guid : undefined);
});

// The same bag in two markets: the delivery to Macau changes the currency in the first alone, and
// the second sends none.
test.each([
  ['tvyhk', 'MOP'],
  ['tvysg', undefined],
])('in %s a bag for Macau prices products in %s', async (market, currency) => {
  const { store, ask } = await testShop.enter({ market });
  // The delivery mode's code is what marks the bag as one for Macau; the rest makes it a guest's
  // cart in the market under test.
  const cart = { guid: 'g', userId: 'anonymous', baseSiteId: market, deliveryMode: { code: 'HomeDelivery-MACAU' } };
  store.dispatch(CartActions.createCartSuccess(cart));
  await ask((onSuccess, onFailure) => PdpActions.getProductDetail({ productCode: '400020', onSuccess, onFailure }));
  await ask((done, failed) => SearchActions.searchProductList(0, 1, 'serum', done, failed));
  // Both the detail and the search have `/products/` in their path, so the two entries show that
  // they agree on the currency.
  expect((await testShop.seen('/products/')).map(({ query }) => query.curr)).toEqual([currency, currency]);
});

describe('the rows of recommended products', () => {
  // Switches on four rows at once, so that one failing row can be observed beside three working
  // ones.
  const PDP = {
    SHOW_WHY_NOT_TRY: true,
    SHOW_COMBO_SET: true,
    SHOW_RELATED_TAGS: true,
    SHOW_COMPLEMENTARY_PRODUCT: true,
  };

  // The second case answers properly but with entries that hold no product, a `null` and an empty
  // object, which must be skipped and not break the row.
  test.each([
    ['without an answer', { drop: true }],
    ['that names nothing', { body: { recommends: [null, {}] } }],
  ])('share one search, and a recommender %s hides no other row', async (_case, fault) => {
    const app = await testShop.enter({ buConfig: { PDP } });
    const [product, bundled] = await buyable(app);
    // `buyable` has already searched, so the later count is taken relative to this one.
    const before = (await testShop.seen('/products/search')).length;
    await testShop.failing({ match: '*/complementary', ...fault });
    const { ok } = await app.ask((done) =>
      PdpActions.pdpAiInit(
        {
          productCode: `${product?.defaultVariantCode}`,
          categoryCode: 'serums',
          lang: 'en',
          pdpBundles: [{ ...bundled }],
        },
        done,
      ),
    );
    // Checks the order as well as the presence of the rows, on which the destructuring below
    // relies.
    expect(ok.map(({ id }: { id: string }) => id)).toEqual([
      'WhyNotTryRecommendation',
      'ComplementaryProductRecommendation',
      'ComboSetIdentification',
      'RelatedTags',
    ]);
    const [whyNotTry, complementary, combo, tags] = ok;
    expect(whyNotTry.codes.length).toBeGreaterThan(0);
    // Each recommended code was found by the search, so codes and products agree in number.
    expect(whyNotTry.data).toHaveLength(whyNotTry.codes.length);
    // The row whose recommender failed is still listed, with empty lists in place of missing ones.
    expect([complementary.codes, complementary.data]).toEqual([[], []]);
    expect(combo.data.map(({ code }: { code: string }) => code)).toEqual([bundled?.code]);
    expect(tags.originalTags.length).toBeGreaterThan(0);
    // One search supplies the products of all rows; a search per row would raise the difference
    // above 1.
    expect((await testShop.seen('/products/search')).length - before).toBe(1);
    // The page was given its bundles, so the combo row uses them and does not ask for any.
    expect(await testShop.seen('/comboSet')).toHaveLength(0);
  });

  // The substitute row appears for a product in stock and is absent for one that is sold out.
  test.each([
    ['inStock', ['RealTimeBrowsingRecommendation', 'SubstitutionalProduct', 'SocialProofMessage']],
    ['outOfStock', ['RealTimeBrowsingRecommendation', 'SocialProofMessage']],
  ])('of a product that is %s are %j', async (stockLevelStatus, ids) => {
    const buConfig = {
      PDP: { SHOW_REAL_TIME_BROWSING: true, SHOW_SUBSTITUTIONAL_PRODUCT: true },
      SOCIAL_PROOF: { SHOW_PDP: true },
    };
    const { ask } = await testShop.enter({ buConfig });
    const page = { memberNumber: '', productCode: '400020', baseProductCode: '400020', lang: 'en', stockLevelStatus };
    const { ok } = await ask((done) => PdpActions.pdpAiInit(page, done));
    expect(ok.map(({ id }: { id: string }) => id)).toEqual(ids);
    expect(ok[0].data.length).toBeGreaterThan(0);
    // Read from the end, because the number of rows before it differs between the two cases.
    expect(ok.at(-1).socialMessages).toHaveProperty('socialMessages');
  });

  // With no row switched on there are no codes to look up, and a search without codes could return
  // unrelated products.
  test('do not search the whole shop when nothing is recommended', async () => {
    const { ask } = await testShop.enter({ buConfig: { PDP: {} } });
    expect(await ask((done) => PdpActions.pdpAiInit({ productCode: '1', lang: 'en' }, done))).toEqual({ ok: [] });
    expect(await testShop.seen('/products/search')).toHaveLength(0);
  });
});

test('products of a store order keep their order, and an unknown one is treated as sold in stores only', async () => {
  const app = await testShop.enter();
  const [one, two] = (await buyable(app)).map(({ defaultVariantCode }) => defaultVariantCode);
  // The unknown code stands in the middle, so a result that dropped it or moved it to the end
  // would fail the comparison of the order.
  const { ok } = await app.ask((onSuccess) =>
    PdpActions.getPhyStoreProductDetail({ productCode: [`${one}`, 'unknown', `${two}`], fields: 'DEFAULT', onSuccess }),
  );
  expect(ok.map(({ productCode }: { productCode: string }) => productCode)).toEqual([one, 'unknown', two]);
  expect(ok[0].imageUrl.uri).toMatch(/^https?:.*\/medias\//);
  expect(ok[0].productDetail.data.code).toBe(one);
  // The whole entry is compared: no image and no detail may appear for a product that was not
  // found.
  expect(ok[1]).toEqual({ productCode: 'unknown', ovraIsOfflineProduct: true });
});

test('promotions with the same tag show once', async () => {
  const app = await testShop.enter();
  // Two promotions share tag A and two have no tag code, which covers both the repeated and the
  // untagged case.
  const promotions = ['A', 'A', undefined, 'B', undefined].map((ovraTagCode) => ({ tag: { ovraTagCode } }));
  await testShop.failing({ match: '*/promotionTags', body: { ovraPromotions: promotions } });
  app.store.dispatch(PdpActions.getProductDetailPromotionTags('1', 'FULL'));
  // This action takes no callbacks here, so the test waits for the app to come to rest before it
  // reads the store.
  await app.settled();
  const shown = app.store.getState().pdp.pdpPromotionTags?.ovraPromotions;
  // The second A is gone, while both untagged promotions stay in their places.
  expect(shown?.map(({ tag }) => tag?.ovraTagCode)).toEqual(['A', undefined, 'B', undefined]);
});

import { createApp } from './app';
import { allCalls } from './calls';
import { collectRoutes } from './routes';

// biome-ignore lint/suspicious/noExplicitAny: answers of many shapes
type Json = Record<string, any>;

const app = createApp();
const commerce = '/api/v2/tvyhk';

interface Asked {
  body?: unknown;
  token?: string;
  /** The middleware is told this member's number. */
  number?: string;
}

async function ask(method: string, path: string, { body, token, number }: Asked = {}) {
  const headers: Record<string, string> = {
    ...(token && { Authorization: `bearer ${token}` }),
    ...(number && { 'X-Session-Card-Number': number }),
  };
  if (typeof body === 'object') headers['Content-Type'] = 'application/json';
  const text = typeof body === 'object' ? JSON.stringify(body) : (body as string | undefined);
  const response = await app.request(path, { method, headers, body: text });
  return { status: response.status, body: (await response.json()) as Json };
}

const signIn = async (name = 'mei@example.com') => {
  const form = new URLSearchParams({
    username: name,
    password: 'Shopping1',
    grant_type: 'password',
    client_secret: 'secret',
  });
  return (await ask('POST', '/authorizationserver/oauth/token', { body: form.toString() })).body.access_token as string;
};

const search = async (query: string, more = '') =>
  (await ask('GET', `${commerce}/products/search?pageSize=0&query=${encodeURIComponent(query)}${more}`)).body;

beforeEach(() => ask('POST', '/__control/reset'));

test('the totals of a bag are correct, and a guest keeps it when they sign in', async () => {
  const guest = `${commerce}/users/anonymous/carts`;
  const { guid } = (await ask('POST', `${guest}?fields=FULL`)).body;
  const [plain, offered] = (await search('::inStockFlag:true')).products
    .filter((product: Json) => !product.flashSalePrice)
    .reduce(([a, b]: Json[], one: Json) => (one.ovraPromotions ? [a, b ?? one] : [a ?? one, b]), []);

  await ask('POST', `${guest}/${guid}/entries?code=${plain.defaultVariantCode}&qty=1`);
  await ask('POST', `${guest}/${guid}/entries?code=${offered.defaultVariantCode}&qty=3`);
  await ask('PUT', `${guest}/${guid}/deliverymode?deliveryModeId=HomeDelivery-tvyhk`);
  const cart = (await ask('GET', `${guest}/${guid}?fields=FULL`)).body;
  const lines = cart.entries.reduce((sum: number, entry: Json) => sum + entry.totalPrice.value, 0);
  expect(cart.totalUnitCount).toBe(4);
  expect(cart.entries[1].totalDiscount.value).toBeGreaterThan(0);
  expect(cart.amountToPaySubTotal.value).toBeCloseTo(lines);
  expect(cart.amountToPay.value).toBeCloseTo(lines + cart.deliveryCost.value);

  const token = await signIn();
  const mine = `${commerce}/users/current/carts`;
  const own = (await ask('POST', mine, { token })).body;
  const merged = (await ask('POST', `${mine}?oldCartId=${guid}&toMergeCartGuid=${own.guid}`, { token })).body;
  expect(merged).toMatchObject({ code: own.code, totalUnitCount: 4 });

  const refused = await ask('POST', `${mine}/${own.code}/coupons/NOSUCHCODE`, { token });
  expect(refused).toMatchObject({ status: 400, body: { errors: [{ msgCode: 'E120001' }] } });
  await ask('POST', `${mine}/${own.code}/coupons/WELCOME10`, { token });
  const cheaper = (await ask('GET', `${mine}/${own.code}`, { token })).body;
  expect(cheaper.orderDiscounts.value).toBeCloseTo(lines * 0.1, 1);
});

test('every related search of a topic finds products in its category', async () => {
  for (const category of ['hair', 'men', 'fragrance']) {
    const tags = `/ai/v2/prodrecomm/tvyhk/categories/${category}/tags/en`;
    const [topic] = (await ask('GET', tags)).body.tag_en;
    const related = (await ask('GET', `/keyword/related/${topic.original.toLowerCase()}`)).body.relation_keywords;
    const found = related.map(
      async ({ original }: Json) => (await ask('GET', `${tags}/${original}`)).body.base_products,
    );
    const counts = (await Promise.all(found)).map(({ length }) => length);
    expect([category, counts.length > 0, Math.min(...counts) > 0]).toEqual([category, true, true]);
  }
});

test('the prices in a bag follow the flash sales', async () => {
  const guest = `${commerce}/users/anonymous/carts`;
  const { guid } = (await ask('POST', guest)).body;
  for (const code of ['400120', '400280']) await ask('POST', `${guest}/${guid}/entries?code=${code}&qty=1`);
  const midnight = new Date().setUTCHours(24, 0, 0, 0);
  for (const [hours, onSale] of [
    [-1, [true, false]],
    [1, [false, true]],
    [7, [true, false]],
  ] as const) {
    await ask('POST', '/__control/clock', { body: { now: new Date(midnight + hours * 3_600_000) } });
    const { entries } = (await ask('GET', `${guest}/${guid}?fields=FULL`)).body;
    const isAtFlashPrice = ({ basePrice, product }: Json) => basePrice.value === product.flashSalePrice.value;
    expect(entries.map(isAtFlashPrice)).toEqual(onSale);
  }
});

test.each([
  ['a phone', { 'X-IM-Format': 'chrome', 'User-Agent': 'Mozilla/5.0' }, 'image/png'],
  ['a phone that names no format', { 'User-Agent': 'okhttp/4.12.0' }, 'image/png'],
  ['a browser', { 'User-Agent': 'Mozilla/5.0' }, 'image/svg+xml'],
])('%s gets pictures that it can draw', async (_client, headers, type) => {
  const { status, headers: sent } = await app.request('/medias/products/400080.svg', { headers });
  expect([status, sent.get('Content-Type')]).toEqual([200, type]);
});

test("a member's carts are accessible to that member only", async () => {
  const [mei, arun] = [await signIn(), await signIn('arun@example.com')];
  const { code, guid } = (await ask('POST', `${commerce}/users/current/carts`, { token: mei })).body;
  expect((await ask('GET', `${commerce}/users/current/carts/${code}`, { token: arun })).status).toBe(404);
  expect((await ask('GET', `${commerce}/users/anonymous/carts/${guid}`)).status).toBe(404);
  expect((await ask('GET', `${commerce}/users/current/carts`)).status).toBe(401);
});

test("whoever knows a member's number still needs that member's token for what the middleware keeps", async () => {
  const [mei, other] = [await signIn(), await signIn('ken@example.com')];
  const profile = await ask('GET', `${commerce}/users/current`, { token: mei });
  const number = profile.body.loyaltyInformation.memberNumber;
  const calls = collectRoutes(allCalls).filter(({ isPersonal }) => isPersonal);
  expect(calls.length).toBeGreaterThan(20);
  for (const { method, path } of calls) {
    for (const token of [undefined, other]) {
      const { status } = await ask(method.toUpperCase(), path, {
        body: method === 'post' ? {} : undefined,
        number,
        token,
      });
      expect([path, status]).toEqual([path, 401]);
    }
  }
  expect((await ask('POST', '/inbox/count', { body: {}, number, token: mei })).status).toBe(200);
});

test('the search supports words, codes, filters, ranges and sort orders', async () => {
  const all = await search('');
  const serums = await search(':price-asc:category:serums');
  expect(serums.pagination.totalResults).toBeLessThan(all.pagination.totalResults);
  expect(serums.breadcrumbs[0].facetValueName).toBe('Serums');
  const prices = serums.products
    .filter((product: Json) => !product.flashSalePrice)
    .map((product: Json) => (product.ovraMarkDownPrice ?? product.ovraPrice).value);
  expect(prices).toEqual([...prices].sort((a, b) => a - b));

  const brand = serums.facets.find(({ code }: Json) => code === 'masterBrandName').values[0];
  const narrowed = await search(brand.query.query.value);
  expect(narrowed.pagination.totalResults).toBe(brand.count);
  const chosen = narrowed.facets.find(({ code }: Json) => code === 'masterBrandName').values[0];
  expect((await search(chosen.query.query.value)).pagination.totalResults).toBe(serums.pagination.totalResults);

  const inRange = await search(':mostRelevance:priceValue:%5B100+TO+200%5D');
  expect(inRange.pagination.totalResults).toBeGreaterThan(0);
  expect(inRange.pagination.totalResults).toBeLessThan(all.pagination.totalResults);

  const codes = ['BP_400460', 'BP_400020'];
  for (const query of [
    `::code:${codes.join(':code:')}`,
    codes.join(' '),
    codes.join(','),
    codes.join('+'),
    '400460 400020',
  ]) {
    expect((await search(query)).products.map(({ code }: Json) => code)).toEqual(codes);
  }
  // The beginning of a word, not the rest of "treatments"
  expect((await search('treat')).pagination.totalResults).toBeGreaterThan(0);
  expect((await search('reatments')).pagination.totalResults).toBe(0);
  const chinese = await search('精華', '&lang=zh_HK');
  expect(chinese.products[0].name).toContain('精華');
  expect((await search('100% cotton')).pagination.totalResults).toBe(0);

  const inVietnam = async (words: string) =>
    (await ask('GET', `/api/v2/tvyvn/products/search?query=${encodeURIComponent(words)}`)).body.pagination.totalResults;
  expect(await inVietnam('kem chống nắng')).toBeGreaterThan(0);
  expect(await inVietnam('kem chong nang')).toBe(await inVietnam('kem chống nắng'));
});

test('the test bench replaces responses, records requests and sets the clock', async () => {
  await ask('POST', '/__control/faults', { body: [{ match: 'GET */basesites', status: 503, times: 1 }] });
  expect((await ask('GET', '/api/v2/basesites')).status).toBe(503);
  expect((await ask('GET', '/api/v2/basesites')).status).toBe(200);
  await ask('POST', '/__control/clock', { body: { now: '2030-05-01T08:00:00Z' } });
  expect((await ask('POST', '/__control/clock', { body: { now: 'tomorrow' } })).status).toBe(400);
  expect((await ask('GET', '/serverTime')).body.data.date).toMatch(/^2030-05-01T08:00:0\dZ$/);

  const seen = (await ask('GET', '/__control/requests')).body;
  expect(seen).toMatchObject([{ status: 503 }, { status: 200 }, { method: 'GET', path: '/serverTime' }]);
  await ask('POST', '/__control/reset');
  expect((await ask('GET', '/__control/requests')).body).toEqual([]);
});

test('a bag takes one unit of one free sample, free of charge and only beside a purchase', async () => {
  const guest = `${commerce}/users/anonymous/carts`;
  const cart = `${guest}/${(await ask('POST', guest)).body.guid}`;
  const [one, other, , gone] = (await ask('GET', `${cart}/freeSamples`)).body.products;
  const add = (sample: Json) => ask('POST', `${cart}/entries?code=${sample.code}&qty=2`);

  expect((await add(one)).body.errors).toMatchObject([{ msgCode: 'E111043' }]);
  await ask('POST', `${cart}/entries?code=400080&qty=1`);
  expect((await add(gone)).body.statusCode).toBe('noStock');
  await add(one);
  expect((await add(other)).status).toBe(400);
  expect((await ask('GET', cart)).body.entries).toMatchObject([
    { product: { code: '400080' } },
    { freeSample: true, quantity: 1, product: { code: one.code }, totalPrice: { value: 0 } },
  ]);
  await ask('DELETE', `${cart}/entries/0`);
  expect((await ask('GET', cart)).body).toMatchObject({ entries: [], amountToPay: { value: 0 } });
});

test('a subscription is a plan of its product, and requires a member', async () => {
  const token = await signIn();
  const [offer] = (await ask('GET', `${commerce}/products/403220`)).body.subscriptionOfferList;
  const add = async (code: string, subscriptionOffer: object | undefined, as?: string) => {
    const carts = `${commerce}/users/${as ? 'current' : 'anonymous'}/carts`;
    const cart = (await ask('POST', carts, { token: as })).body;
    const body = { product: { code }, quantity: 1, subscriptionOffer };
    return (await ask('POST', `${carts}/${as ? cart.code : cart.guid}/entries`, { body, token: as })).status;
  };
  expect(await add('403220', offer, token)).toBe(200);
  expect(await add('403220', undefined, token)).toBe(400);
  expect(await add('403220', { ...offer, frequency: 9 }, token)).toBe(400);
  expect(await add('400080', offer, token)).toBe(400);
  expect(await add('403220', offer)).toBe(401);
});

test('a subscription is a line of its own, with a schedule that other products do not change', async () => {
  const token = await signIn();
  const carts = `${commerce}/users/current/carts`;
  const { code } = (await ask('POST', carts, { token })).body;
  const [monthly, quarterly] = (await ask('GET', `${commerce}/products/403200`)).body.subscriptionOfferList;
  const add = (product: string, subscriptionOffer?: object) =>
    ask('POST', `${carts}/${code}/entries`, {
      body: { product: { code: product }, quantity: 1, subscriptionOffer },
      token,
    });
  const schedule = async () => {
    const cart = (await ask('GET', `${carts}/${code}`, { token })).body;
    const day = ({ date }: { date: string }) => Date.parse(date.split('/').reverse().join('-')) / 86_400_000;
    const days = cart.subscriptionTimeTableList.map(day);
    return {
      lines: cart.entries.map(({ selectedSubscriptionOffer: offer }: { selectedSubscriptionOffer?: object }) =>
        Boolean(offer),
      ),
      days: days.map((one: number) => one - days[0]),
      amounts: cart.subscriptionTimeTableList.map(({ amount }: { amount: { value: number } }) => amount.value),
    };
  };
  await add('403200', monthly);
  const alone = await schedule();
  expect(alone).toMatchObject({ lines: [true], days: [0, 30, 60] });

  await add('403200');
  await add('404600');
  expect(await schedule()).toEqual({ ...alone, lines: [true, false, false] });
  await add('403200', quarterly);
  expect((await schedule()).days).toEqual([0, 0, 30, 60, 90]);
});

test('each subscription of an order is listed, and costs what the bag has said', async () => {
  const token = await signIn();
  const own = `${commerce}/users/current`;
  const { code } = (await ask('POST', `${own}/carts`, { token })).body;
  const [offer] = (await ask('GET', `${commerce}/products/403200`)).body.subscriptionOfferList;
  for (const product of ['403200', '403220']) {
    const body = { product: { code: product }, quantity: 1, subscriptionOffer: offer };
    await ask('POST', `${own}/carts/${code}/entries`, { body, token });
  }
  await ask('PUT', `${own}/carts/${code}/deliverymode?deliveryModeId=HomeDelivery-tvyhk`, { token });
  await ask('PUT', `${own}/carts/${code}/paymentMode?paymentModeId=creditcard`, { token });
  const { amountToPay, subscriptionTimeTableList: deliveries } = (await ask('GET', `${own}/carts/${code}`, { token }))
    .body;
  const sum = (list: Json[]) => list.reduce((all: number, { amount }: Json) => all + amount.value, 0);
  expect(sum(deliveries.slice(0, 2))).toBeCloseTo(amountToPay.value);
  const order = (await ask('POST', `${own}/orders?cartId=${code}`, { token })).body;
  expect(order.errors).toBeUndefined();

  const listed: Json[] = (await ask('GET', `${own}/subscriptions`, { token })).body.orders;
  expect(listed.map(({ orderEntry }) => orderEntry.product.code)).toEqual(['403200', '403220']);
  expect(new Set(listed.map(({ masterOrderCode }) => masterOrderCode)).size).toBe(2);
  expect(listed.reduce((all, { totalPrice }) => all + totalPrice.value, 0)).toBeCloseTo(sum(deliveries));
  const { subscriptionHistories } = (await ask('GET', `${own}/subscriptionOrders`, { token })).body;
  const payments = subscriptionHistories.flatMap((one: Json) => one.subscriptionPlanMappingDataList);
  expect(sum(payments.map(({ subscriptionPrice: value }: Json) => ({ amount: { value } })))).toBeCloseTo(
    sum(deliveries),
  );
});

test("pages of the web shop use the language and the market of the app's last request", async () => {
  const { headers } = await app.request('/api/v2/tvytw/stores', { headers: { 'Accept-Language': 'zh_TW' } });
  const cookie = headers
    .getSetCookie()
    .map((one) => one.split(';')[0])
    .join('; ');
  const page = await (await app.request('/faq', { headers: { 'Accept-Language': 'en-GB', cookie } })).text();
  expect(page).toContain('<h1>常見問題</h1>');
  expect(page).toContain('"tel:+886');
});

test.each(['hk', 'my', 'vn'])('the history of the points adds up to the balance in %s', async (market) => {
  const token = await signIn();
  const points = `/api/v2/tvy${market}/users/current/points`;
  const { entries } = (await ask('GET', `${points}/transactions`, { token })).body;
  const sum = entries.reduce((all: number, one: Json) => all + one.earnPoint - one.redeemPoint, 0);
  const { pointBalanceInformation } = (await ask('GET', `${points}/balance`, { token })).body;
  expect(sum).toBe(pointBalanceInformation.overallPointsBalance);
  expect(entries.map((one: Json) => one.transactionDate)).toEqual(
    entries
      .map((one: Json) => one.transactionDate)
      .sort()
      .reverse(),
  );
});

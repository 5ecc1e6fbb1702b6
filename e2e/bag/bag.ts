import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { buildSettings } from '@/config/build/build-settings';
import type { MarketCode } from '@/config/markets';
import type { CartWsDTO } from '@/records/cart';
import { products } from '../../backend/shop/products';
import { storesOf } from '../../backend/shop/stores';
import { accounts, specialAccounts } from '../../backend/state/members';
import type { Shop } from '../support/shop';

export const mei = 'mei@example.com';

type Lines = [code: string, quantity: number][];

export interface Bags {
  market?: MarketCode;
  /** The member who is signed in at the start. Mei by default. */
  member?: string;
  lines?: Lines;
  /** If set, the express bag is served by the market's first store. */
  express?: Lines;
  /** Saved for later, from the standard bag. */
  saved?: Lines;
}

const plentiful = products.filter(({ variants, traits, flashSale }) => {
  const { prescription, adultOnly, preOrder, approved, hasGifts } = traits;
  return variants[0].stock > 20 && !flashSale && !prescription && !adultOnly && !preOrder && !approved && !hasGifts;
});
const codesOf = (belongs: (product: (typeof products)[number]) => unknown) =>
  plentiful.filter(belongs).map(({ variants }) => variants[0].code);

/** Codes of products with plenty of stock. */
export const goods = {
  plain: codesOf(({ offer, traits }) => !offer && !traits.supplier) as [string, string, string, ...string[]],
  twoSave20: codesOf(({ offer, traits }) => offer === 'buy2save20' && !traits.supplier)[0] as string,
  ofSupplier: (code: 'S01' | 'S02') => codesOf(({ traits }) => traits.supplier === code)[0] as string,
};

/** Calls the member's carts or orders on the backend, like another device of theirs. */
export async function memberApi(shop: Shop, { market = 'hk', member: username = mei }: Bags, what = 'carts') {
  const password = [...accounts, ...specialAccounts].find(({ email }) => email === username)?.password ?? '';
  const form = { username, password, grant_type: 'password', client_secret: buildSettings.oauthClientSecret };
  const signIn = { method: 'POST', body: new URLSearchParams(form) };
  const token = await (await fetch(`${shop.url}/authorizationserver/oauth/token`, signIn)).json();
  return async (method: string, path: string, sent?: object) => {
    const headers = { authorization: `bearer ${token.access_token}` };
    const body = sent && JSON.stringify(sent);
    const answer = await fetch(`${shop.url}/api/v2/tvy${market}/users/current/${what}${path}`, {
      method,
      headers,
      body,
    });
    assert.ok(answer.ok, `${method} ${path}: ${answer.status}`);
    return answer.json();
  };
}

export async function fillBags(shop: Shop, bags: Bags): Promise<void> {
  const { market = 'hk', lines = [], saved = [], express } = bags;
  const api = await memberApi(shop, bags);
  const fill = async (cart: string, wanted: Lines) => {
    for (const [code, qty] of wanted) await api('POST', `/${cart}/entries?code=${code}&qty=${qty}`);
  };
  const standard = (await api('POST', '')).code;
  await fill(standard, [...lines, ...saved]);
  for (const [code] of saved) await api('POST', `/${standard}/nextTimePurchase?productCodes=${code}`);
  if (!express) return;
  const { code } = await api('POST', '');
  await api('PUT', `/${code}/usage?usage=EXPRESS`);
  const store = storesOf(`tvy${market}`)[0]?.code;
  await api('PUT', `/${code}/deliverymode?deliveryModeId=HomeExpressDelivery&storeId=${store}`);
  await fill(code, express);
}

export async function backendCart(shop: Shop, bags: Bags = {}, usage = 'STANDARD'): Promise<CartWsDTO> {
  const { carts } = await (await memberApi(shop, bags))('GET', '?fields=FULL');
  return carts.find((cart: CartWsDTO) => cart.cartUsage === usage);
}

export async function setStock(shop: Shop, code: string, units: number): Promise<void> {
  await fetch(`${shop.url}/__control/stock`, { method: 'POST', body: JSON.stringify({ code, units }) });
}

export const bagTab = (page: Page) => page.getByTestId('viewMainTabCartBtn');
export const bagLines = (page: Page) => page.getByTestId('bag').getByTestId('bag-line');
export const bagTotal = (page: Page) => page.getByTestId('footer-total');

/** Fills the bags on the backend, starts the app and opens its bag tab. The journey starts at `beforeTheApp`. */
export async function openBag(page: Page, shop: Shop, bags: Bags): Promise<void> {
  await fillBags(shop, bags);
  await page.goto(shop.url);
  await bagTab(page).click();
  if (bags.lines?.length) await bagTotal(page).waitFor();
}

/** Checks that the lines, the summary, the footer and the badge match the backend. */
export async function agreesWithBackend(page: Page, shop: Shop, bags: Bags = {}, usage?: string): Promise<CartWsDTO> {
  const cart = await backendCart(shop, bags, usage);
  const total = cart.amountToPay?.formattedValue ?? '';
  await bagTotal(page).getByText(total, { exact: true }).waitFor();
  await bagLines(page)
    .nth((cart.entries?.length ?? 0) - 1)
    .waitFor();
  assert.equal(await bagLines(page).count(), cart.entries?.length);
  assert.equal(await page.getByTestId('summary-total').textContent(), total);
  await bagTab(page).getByText(String(cart.totalUnitCount), { exact: true }).waitFor();
  return cart;
}

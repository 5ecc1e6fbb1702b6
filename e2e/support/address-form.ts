import { marketSamples } from '@test/market-samples';
import type { Locator, Page } from 'playwright-core';
import { buildSettings } from '@/config/build/build-settings';
import type { MarketCode } from '@/config/markets';
import type { MemberAddress } from '@/records/address';
import type { Shop } from './shop';
import { until } from './wait';

/** A field of the address form in front, by its name in the definition: the same in every language. */
export const addressField = (page: Page, name: string): Locator =>
  page.getByTestId('address-form').last().getByTestId(name);

/** Chooses the last option of a picker, and answers with its label. */
export async function chooseLastPlace(page: Page, name: string): Promise<string> {
  await addressField(page, name).click();
  const list = page.getByRole('listbox');
  const option = list.getByRole('option').last();
  const label = await option.innerText();
  await option.click();
  await list.waitFor({ state: 'detached' });
  return label;
}

/** From the form through the suggestions and back; answers with the street. */
export async function chooseSuggestion(page: Page, search: string): Promise<string> {
  await addressField(page, 'addressLine1').click();
  // The suggestions for the previous text stay until the new ones arrive.
  const answer = page.waitForResponse((one) => [...new URL(one.url()).searchParams.values()].includes(search));
  await page.getByTestId('address-search').fill(search);
  await (await answer).finished();
  await page.getByTestId('address-suggestion').first().getByRole('button').click();
  await page.getByTestId('address-search').waitFor({ state: 'detached' });
  return addressField(page, 'addressLine1').innerText();
}

/** A suggested street ends in its district, which an address shows on a line of its own. */
export const shownStreet = (addressLine1: string): string => addressLine1.split(', ')[0] ?? '';

/** Fills the market's form for a new address. `typed` is what the backend must then hold, `places` what it must show. */
export async function fillAddressForm(page: Page, market: MarketCode) {
  const { mobileNumber, search, places: pickers = [], postalCode } = marketSamples[market].address;
  const texts = { firstName: 'Lin', lastName: 'Ho', mobileNumber, ...(postalCode && { postalCode }) };
  for (const [name, text] of Object.entries(texts)) await addressField(page, name).fill(text);

  const street = addressField(page, 'addressLine1');
  if (market === 'sg') await until(async () => (await street.inputValue()) !== '');
  else if (!search) await street.fill('5 Orchid Lane');
  const addressLine1 = search ? await chooseSuggestion(page, search) : await street.inputValue();

  const places: string[] = [];
  for (const name of pickers) places.push(await chooseLastPlace(page, name));
  await addressField(page, 'floor').fill('8B');
  return { typed: { ...texts, addressLine1, floor: '8B' }, places };
}

export const confirmButton = (page: Page) => page.getByTestId('address-confirm').last();

/** Confirms the form, which then closes. */
export async function saveAddress(page: Page): Promise<void> {
  await confirmButton(page).click();
  await page.getByRole('alertdialog').getByRole('button').click();
  await page.getByTestId('address-form').waitFor({ state: 'detached' });
}

/** Calls the commerce backend as a member. */
export async function askAsMember(shop: Shop, username: string, path: string, method = 'GET', sent?: object) {
  const form = {
    username,
    password: 'Shopping1',
    grant_type: 'password',
    client_secret: buildSettings.oauthClientSecret,
  };
  const body = new URLSearchParams(form);
  const token = await (await fetch(`${shop.url}/authorizationserver/oauth/token`, { method: 'POST', body })).json();
  const headers = { authorization: `bearer ${token.access_token}`, 'content-type': 'application/json' };
  return (await fetch(`${shop.url}/api/v2/${path}`, { method, headers, body: JSON.stringify(sent) })).json();
}

/** What the backend holds, the default address first. */
export async function addressBook(
  shop: Shop,
  market: MarketCode,
  member = 'mei@example.com',
): Promise<MemberAddress[]> {
  return (await askAsMember(shop, member, `tvy${market}/users/current/addresses`)).addresses;
}

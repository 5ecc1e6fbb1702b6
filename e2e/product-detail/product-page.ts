import type { Page } from 'playwright-core';
import type { VendorCall } from '@/platform/vendor-record';
import type { ProductWsDTO } from '@/records/product';
import { button } from '../support/find';
import type { Shop } from '../support/shop';
import { becomes } from '../support/wait';

/** Variants of the stand-in, one for each kind of product. backend/README.md describes them. */
export const kinds = {
  plain: '400080',
  sizes: '400020',
  sizeSoldOut: '400040',
  colours: '401180',
  soldOut: '400520',
  preOrder: '404620',
  adult: '404020',
  prescription: '403600',
  flashSaleRunning: '400120',
  flashSaleComing: '400280',
} as const;

/** For a journey's `link`. */
export const productLink = (code: string, variantCode = code) => `PDP/BP_${code}?variantCode=${variantCode}`;

/** The visible product page: those below it stay in the document. */
export const productPage = (page: Page) => page.getByTestId('ProductDetailPage').filter({ visible: true });
export const footer = (page: Page) => productPage(page).getByTestId('pdp-footer');
export const addButton = (page: Page) => footer(page).getByRole('button').last();
export const price = (page: Page) => productPage(page).getByTestId('pdp-price');
export const sheet = (page: Page) => page.getByRole('dialog');
export const frame = (page: Page) => page.locator('iframe').filter({ visible: true }).last().contentFrame();
export const bagHolds = (page: Page, units: number) => button(page, `Shopping bag, items: ${units}`).last().waitFor();

/** What the vendors were told with this operation, each as text. */
export const told = (page: Page, operation: string) =>
  page.evaluate((wanted) => {
    const { vendorRecord } = window as unknown as { vendorRecord: { of(): VendorCall[] } };
    return vendorRecord
      .of()
      .filter((call) => call.operation === wanted)
      .map(({ values }) => JSON.stringify(values));
  }, operation);

/** The backend's data of a variant, to compare the screen with. */
export async function detailOf(shop: Shop, code: string, market = 'hk'): Promise<ProductWsDTO> {
  return (await fetch(`${shop.url}/api/v2/tvy${market}/products/${code}`)).json();
}

/** Waits until the page shows this variant's selling price. */
export async function showsPriceOf(page: Page, shop: Shop, code: string, market = 'hk'): Promise<void> {
  const { flashSalePrice, ovraMarkDownPrice, ovraPrice } = await detailOf(shop, code, market);
  const isFlashSale = Date.parse(flashSalePrice?.startDate ?? '') <= Date.now();
  const digits = (text?: string | null) => text?.replace(/\D/g, '');
  await becomes(
    async () => digits(await price(page).textContent()),
    digits(((isFlashSale && flashSalePrice) || ovraMarkDownPrice || ovraPrice)?.formattedValue),
  );
}

/** The products that the app has requested to add to the bag: "400021 x 2". */
export const added = async (shop: Shop) =>
  (await shop.requests())
    .filter(({ method, path }) => method === 'POST' && path.endsWith('/entries'))
    .map(({ query }) => `${query.code} x ${query.qty}`);

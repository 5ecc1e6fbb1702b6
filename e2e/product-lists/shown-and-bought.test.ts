import assert from 'node:assert/strict';
import { describe } from 'node:test';
import { found } from '../support/backend';
import { button, tiles } from '../support/find';
import { beforeTheApp, journey } from '../support/journey';
import { becomes } from '../support/wait';

describe('what a list shows is what the shopper gets', { concurrency: 2 }, () => {
  journey(
    'a flash price waits for the server’s time',
    { path: beforeTheApp, hasFailures: true },
    async (page, shop) => {
      const { products = [] } = await found(shop, '::promotionTagCodes:flashSale');
      const { code, flashSalePrice, ovraPrice } = products[0] ?? {};
      const flashPrice = flashSalePrice?.flashSalePriceData?.formattedValue ?? '';
      await page.route('**/serverTime*', (route) => route.fulfill({ status: 503 }));
      await page.goto(`${shop.url}/tvyhk/SEARCH/::code:${code}`);
      const tile = tiles(page).first();
      await tile.getByText(ovraPrice?.formattedValue ?? '').waitFor();
      assert.equal(await tile.getByText(flashPrice).count(), 0);
      await page.unroute('**/serverTime*');
      await tile.getByText(flashPrice).waitFor();
    },
  );

  journey('the bag gets the chosen shade', { market: 'sg', link: 'SEARCH/::code:BP_401100' }, async (page, shop) => {
    const shades = (await found(shop, '::code:BP_401100', 'sg')).products?.[0]?.ovraColorVariantProductData;
    const ivory = shades?.find(({ name }) => name?.includes('17 Ivory'));
    await page.getByRole('radio', { name: /17 Ivory/ }).click();
    const adding = page.waitForRequest((request) => request.method() === 'POST' && request.url().includes('/entries'));
    await button(page, /^Add to bag.*17 Ivory/).click();
    const request = await adding;
    assert.ok(`${request.url()} ${request.postData()}`.includes(`${ivory?.productCode}`));
    await becomes(() => page.getByTestId('buttonMyBag').last().innerText(), '1');
    await page.getByRole('radio', { name: /10 Porcelain/ }).click();
    await button(page, /^Add to bag.*10 Porcelain/).waitFor();
  });

  journey('a minimum price keeps the most expensive product', { link: 'C/serums' }, async (page, shop) => {
    const dearest = (await found(shop, ':price-desc:category:serums')).products?.[0];
    await button(page, 'Filter').click();
    await page.getByRole('textbox', { name: 'Lowest' }).fill('200');
    await page.keyboard.press('Enter');
    await page.getByText('HK$200+').waitFor();
    await button(page, /^Apply/).click();
    await page.getByRole('dialog').waitFor({ state: 'detached' });
    await tiles(page).filter({ hasText: dearest?.name }).first().waitFor();
  });
});

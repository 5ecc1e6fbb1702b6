import assert from 'node:assert/strict';
import { describe } from 'node:test';
import type { Page } from 'playwright-core';
import { addButton, kinds, price, productLink, productPage } from '../product-detail/product-page';
import { leaveAndReturn } from '../support/app-life';
import { answer } from '../support/backend';
import { backArrow, button, chosenTab, flashProducts, heading, link, tab, tiles } from '../support/find';
import { beforeTheApp, journey } from '../support/journey';
import type { Shop } from '../support/shop';
import { openCategory } from '../support/wait';
import { findProduct } from '../whole-visit/steps';

async function openList(page: Page): Promise<void> {
  await link(page, 'New in').click();
  await heading(page, 'New in').waitFor();
}

async function leaves(page: Page, shop: Shop): Promise<void> {
  await page.goBack();
  await page.waitForURL(shop.url + beforeTheApp);
}

const newTerms = answer('GET /terms', { versionNo: 2, displayFlag: 'on', buttonLabel: 'Agree' });
const fromAnotherPage = { path: beforeTheApp };

describe('the browser’s Back button', { concurrency: 3 }, () => {
  journey(
    'closes a screen, a panel and a tab in turn, and only then leaves the shop',
    fromAnotherPage,
    async (page, shop) => {
      await page.goto(shop.url);
      await tab(page, 'Category').click();
      await openCategory(page, 'Skincare');
      await link(page, 'Gel Cleanser').click();
      await tiles(page).last().press('Enter');
      await price(page).waitFor();
      assert.equal(page.url(), `${shop.url}/`);
      await page.goBack();
      for (const opener of [/^Filter/, /^Sort/]) {
        // By keyboard: scrolling up to the toolbar expands the strip above it, which moves it away from the pointer.
        await button(page, opener).press('Enter');
        await page.getByRole('dialog').waitFor();
        await page.goBack();
        await page.getByRole('dialog').waitFor({ state: 'detached' });
      }
      await page.goBack();
      await chosenTab(page, 'Category').waitFor();
      await page.goBack();
      await chosenTab(page, 'Home').waitFor();
      await leaves(page, shop);
    },
  );

  journey(
    'needs no press for screens that the app’s own back arrow has closed',
    fromAnotherPage,
    async (page, shop) => {
      await page.goto(shop.url);
      await openList(page);
      await tiles(page).first().press('Enter');
      await price(page).waitFor();
      await backArrow(page).click();
      await productPage(page).waitFor({ state: 'hidden' });
      await backArrow(page).click();
      await openList(page);
      await page.goBack();
      await flashProducts(page).first().waitFor();
      await leaves(page, shop);
    },
  );

  journey('leaves a page whose work still runs, and blocks no other page', {}, async (page, shop) => {
    await page.goto(`${shop.url}/tvyhk/PDP/BP_400080`);
    await price(page).waitFor();
    await shop.fail({ match: 'POST *entries*', delayMs: 60_000 });
    await addButton(page).click();
    const overlay = page.getByTestId('loading');
    await overlay.waitFor();
    await page.goBack();
    await overlay.waitFor({ state: 'detached' });
    await tab(page, 'Category').click();
    await chosenTab(page, 'Category').waitFor();
  });

  journey('closes an alert and stays on its page', {}, async (page, shop) => {
    await page.goto(`${shop.url}/tvyhk/DEBUGVIEW/Gallery`);
    const alert = page.getByRole('alertdialog');
    for (const opener of ['One button', 'Title, two buttons']) {
      await button(page, opener).click();
      await alert.waitFor();
      await page.goBack();
      await alert.waitFor({ state: 'detached' });
    }
    await heading(page, 'Gallery').waitFor();
    await page.goBack();
    await flashProducts(page).first().waitFor();
  });

  journey('answers a question with its “Cancel”', { link: productLink(kinds.colours) }, async (page) => {
    await button(page, 'Try this shade').click();
    const question = page.getByRole('alertdialog', { name: 'Allow access to your camera' });
    await question.waitFor();
    await page.goBack();
    await question.waitFor({ state: 'detached' });
    await price(page).waitFor();
  });

  journey('returns from a search to the shop where it began, not to an earlier search', {}, async (page) => {
    await findProduct(page, 'bath salts', 'Yuzu');
    await button(page, 'Visit the shop').click();
    const shopOfSupplier = heading(page, 'Hearth & Hollow Trading').first();
    await shopOfSupplier.waitFor();
    await button(page, 'Search products and brands').last().click();
    await heading(page, 'Popular now').waitFor();
    await page.goBack();
    await shopOfSupplier.waitFor();
  });

  journey('does not bypass terms that changed during the visit', {}, async (page, shop) => {
    await openList(page);
    await shop.fail(newTerms);
    await leaveAndReturn(page);
    await page.frameLocator('iframe').getByRole('link', { name: 'Privacy Policy' }).click();
    await page.frameLocator('iframe:not([srcdoc])').getByRole('heading', { name: 'Privacy Policy' }).waitFor();
    for (const _ of ['to the terms', 'refused', 'refused again']) await page.goBack();
    await button(page, 'Agree').click();
  });

  journey('goes back one screen after the shopper has followed links in a web page', {}, async (page, shop) => {
    await page.goto(`${shop.url}/tvyhk/INAPPURL/?url=${shop.url}/faq`);
    await page.frameLocator('iframe').getByRole('link', { name: 'Glow from the first day' }).click();
    await heading(page, 'Glow from the first day').waitFor();
    await page.goBack();
    await flashProducts(page).first().waitFor();
  });
});

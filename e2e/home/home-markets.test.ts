import assert from 'node:assert/strict';
import { describe } from 'node:test';
import type { Page } from 'playwright-core';
import { words } from '../../backend/layouts/home-texts';
import { inLanguage } from '../../backend/shop/languages';
import { markets } from '../../backend/shop/markets';
import { pickUpAt } from '../delivery/express';
import { flashProducts } from '../support/find';
import { journey } from '../support/journey';
import { languageIn, marketCodes } from '../support/markets';

/** Checks that no key is shown instead of its text, and no placeholder is left empty. */
async function assertFinished(page: Page): Promise<void> {
  assert.doesNotMatch(await page.locator('body').innerText(), /[a-z]_[a-zA-Z]+_|undefined|NaN|\{R\d\}/);
}

describe('the home', { concurrency: 3 }, () => {
  for (const market of marketCodes) {
    for (const member of [undefined, 'mei@example.com']) {
      // Guests use English where the market offers it, members its other language.
      const { file: language, plain } = languageIn(market, !member);
      journey(
        `shows in ${market} to a ${member ? 'member' : 'guest'}, standard and express`,
        { market, language, member },
        async (page) => {
          const { signs, express } = markets[`tvy${market}`];
          if (market === 'ph' && !member) await page.getByTestId('closeAdsBtn').click();
          await page
            .getByRole('tab', { name: inLanguage(words('forYou'), plain), selected: true })
            .first()
            .waitFor();
          await flashProducts(page).nth(3).waitFor();
          assert.ok((await flashProducts(page).first().innerText()).includes(signs.join('').trim()));
          assert.equal(await page.getByTestId('yellowBarLoginBtn').count(), member ? 0 : 1);
          await assertFinished(page);

          const toExpress = page.getByTestId('homePageExpressDelivery');
          assert.equal(await toExpress.count(), express ? 1 : 0);
          if (express) {
            await toExpress.click();
            await page.getByRole('button', { name: await pickUpAt(page) }).waitFor();
            // The standard home is still there, but hidden.
            await page.locator('img[src*="categories/skincare"]:visible').waitFor();
            await page.locator('img[src*="medias/products"]:visible').first().waitFor();
            assert.equal(await page.getByRole('timer').count(), 0);
            await assertFinished(page);
          }
        },
      );
    }
  }
});

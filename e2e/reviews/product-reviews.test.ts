import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { pressTwice } from '../login/recovery';
import { answerAlert, signInByPassword } from '../login/sign-in';
import { kinds, productLink, productPage } from '../product-detail/product-page';
import { openScreen } from '../support/app-life';
import { backArrow, button, heading, toast } from '../support/find';
import { beforeTheApp, journey } from '../support/journey';
import type { Shop } from '../support/shop';
import { scrollUntil, until } from '../support/wait';
import { commentBox, openReviewsOfProduct, reviewsPosted } from './reviews';

const link = productLink(kinds.sizeSoldOut);
const pagesRead = async (shop: Shop) =>
  (await shop.requests()).filter(({ path }) => path.endsWith('/reviews/page')).length;

/** Returns the page's title, which contains the number of reviews on that topic. */
async function chooseTopic(page: Page, name: string): Promise<string> {
  await button(page, 'Filter').click();
  const topic = page.getByRole('checkbox', { name });
  const count = /\d+/.exec((await topic.getAttribute('aria-label')) ?? (await topic.innerText()))?.[0];
  await topic.click();
  const title = `Reviews (${count})`;
  await heading(page, title).waitFor();
  return title;
}

const markup = 'I <3 the scent <img src=x onerror=alert(1)> &amp; <b>more';

journey(
  'a member reads, filters, likes, shares and writes, and the review is listed first, once and as plain text',
  { link, member: 'mei@example.com', hasFailures: true, permissions: ['clipboard-read', 'clipboard-write'] },
  async (page, shop) => {
    await openReviewsOfProduct(page);
    const reviews = page.getByRole('article');
    await heading(page, 'Reviews (62)').waitFor();

    // A covered list has not loaded to its end meanwhile, and still loads more pages.
    await button(page, 'Write a review').click();
    await commentBox(page).waitFor();
    await backArrow(page).click();
    await heading(page, 'Reviews (62)').waitFor();
    assert.equal(await pagesRead(shop), 1);

    await shop.fail({ match: 'GET */reviews/page*', status: 400, times: 1 });
    await scrollUntil(page, () => button(page, 'Try again').isVisible());
    await button(page, 'Try again').click();
    await until(async () => (await pagesRead(shop)) > 2);

    await chooseTopic(page, 'Good value');
    assert.equal(await reviews.filter({ hasNotText: 'Good value' }).count(), 0);

    const like = reviews.first().getByRole('checkbox');
    const likes = Number(await like.textContent()) || 0;
    const liked = page.waitForResponse((answer) => answer.request().postData()?.includes('CUSTOMER_REVIEW') ?? false);
    await like.click();
    assert.equal((await liked).status(), 200);
    await reviews
      .first()
      .getByRole('checkbox', { name: `Like, ${likes + 1}`, checked: true })
      .waitFor();

    await button(reviews.first(), 'Share').click();
    await toast(page, 'Link copied').waitFor();
    const shared = await page.evaluate(() => navigator.clipboard.readText());

    await button(page, 'Write a review').click();
    await page.getByRole('radio').nth(3).click();
    await commentBox(page).fill(markup);
    await page.getByRole('switch', { name: 'Show my name' }).click();
    await pressTwice(page, 'Submit');
    await commentBox(page).waitFor({ state: 'detached' });
    await reviews.first().getByText('Mei Lam').waitFor();
    await reviews.first().getByRole('img', { name: /\b4\b/ }).waitFor();
    assert.equal(await reviews.filter({ hasText: markup }).count(), 1);
    assert.equal(await reviewsPosted(shop), 1);

    await backArrow(page).click();
    await page
      .getByRole('link', { name: /63 (customer )?reviews/i })
      .first()
      .waitFor();

    // The shared link leads through the product to its reviews.
    await page.goto(`${shop.url}/tvyhk${shared.slice(shared.indexOf('/app/share'))}`);
    await reviews.filter({ hasText: markup }).waitFor();
  },
);

journey(
  'the reviews of a shared link open above those of another product, which keep their filter',
  { link },
  async (page) => {
    await openReviewsOfProduct(page);
    const filtered = await chooseTopic(page, 'Good value');
    await openScreen(page, 'ProductDetailPage', { productCode: '400020', shareReviewComment: true }, 'push');
    await heading(page, 'Reviews (173)').waitFor();
    await backArrow(page).click();
    await productPage(page).waitFor();
    await backArrow(page).click();
    await heading(page, filtered).waitFor();
  },
);

journey(
  'a guest on the plain list signs in to write, and a rejected review is kept for a retry',
  { link, market: 'my', hasFailures: true },
  async (page, shop) => {
    await openReviewsOfProduct(page);
    await button(page, 'Write a review').click();
    await signInByPassword(page, 'dewi@example.com');
    await commentBox(page).fill('Lasts all day.');
    await button(page, 'Good value').click();
    await shop.fail({ match: 'POST */reviews*', status: 400, times: 1 });
    await button(page, 'Submit').click();
    await answerAlert(page, /./);
    await button(page, 'Submit').click();
    await commentBox(page).waitFor({ state: 'detached' });
    await page.getByRole('article').filter({ hasText: 'Lasts all day. Good value' }).waitFor();
  },
);

journey(
  'a medal can be closed even if its report fails, and returns until it is reported',
  { link: 'CATEGORY', member: 'critic@example.com', hasFailures: true },
  async (page, shop) => {
    async function close(): Promise<void> {
      const report = page.waitForResponse(
        (answer) => answer.url().includes('achievement') && answer.request().method() === 'POST',
      );
      await page.getByTestId('closeAdsBtn').click();
      await page.getByTestId('closeAdsBtn').waitFor({ state: 'detached' });
      await report;
      await page.goto(`${shop.url}/tvyhk/CATEGORY`);
    }
    await page.getByText('You have written 10 reviews.').waitFor();
    await shop.fail({ match: 'POST */reviews/achievement*', status: 400, times: 1 });
    await close();
    await heading(page, '10').waitFor();
    await close();
    await heading(page, '50 +').waitFor();
  },
);

journey('the list loads more pages in a browser that is never idle', { path: beforeTheApp }, async (page, shop) => {
  await page.addInitScript(`{
    const whenIdle = requestIdleCallback.bind(window);
    window.requestIdleCallback = (...all) => (window.isBusy ? 1 : whenIdle(...all));
  }`);
  await page.goto(`${shop.url}/tvyhk/${link}`);
  await page
    .getByRole('link', { name: /\d+ (customer )?reviews/i })
    .first()
    .waitFor();
  await page.evaluate('window.isBusy = true');
  await openReviewsOfProduct(page);
  await page.getByRole('article').first().hover();
  await page.mouse.wheel(0, 4000);
  await until(async () => (await pagesRead(shop)) > 1);
});

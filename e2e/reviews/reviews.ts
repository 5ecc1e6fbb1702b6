import type { Page } from 'playwright-core';
import { link } from '../support/find';
import type { Shop } from '../support/shop';

export const commentBox = (page: Page) => page.getByRole('textbox', { name: 'Your comment' });

export async function openReviewsOfProduct(page: Page): Promise<void> {
  await link(page, /\d+ (customer )?reviews/i)
    .first()
    .click();
  await page.getByRole('article').first().waitFor();
}

export const reviewsPosted = async (shop: Shop) =>
  (await shop.requests()).filter(({ method, path }) => method === 'POST' && path.endsWith('/reviews')).length;

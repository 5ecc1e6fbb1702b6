import assert from 'node:assert/strict';
import type { Locator, Page } from 'playwright-core';
import { answer, paths } from '../support/backend';
import { backArrow, button, heading, toast } from '../support/find';
import { journey } from '../support/journey';
import { becomes, until } from '../support/wait';
import { shade } from '../try-on/steps';

const link = 'BEAUTY_PROFILE';
const mei = { link, member: 'mei@example.com' };
const radio = (card: Locator, name: string, checked?: true) => card.getByRole('radio', { name, exact: true, checked });

/** Opens a product, checks that its page has that text, and returns. */
async function visit(page: Page, product: Locator, text?: RegExp): Promise<void> {
  await product.click();
  await button(page, /^Add to bag/i)
    .last()
    .waitFor();
  if (text) await page.getByText(text).filter({ visible: true }).last().waitFor();
  await backArrow(page).click();
}

journey('a member goes from shades, colours and their season to products', mei, async (page) => {
  const foundation = page.getByTestId('foundation-card');
  await radio(foundation, 'Best match', true).waitFor();
  await radio(foundation, 'Darker').click();
  await foundation.getByText('23 Sand').waitFor();
  await visit(page, foundation.getByRole('link'), /23 Sand/);

  const tintly = page.getByTestId('tintly-card');
  await radio(tintly, 'Date night').click();
  await tintly.getByRole('button', { name: 'Previous colour' }).click();
  await radio(tintly, 'Colour 4', true).waitFor();
  await radio(tintly, 'Colour 2').click();
  await visit(page, tintly.getByRole('link'), /05 Mulled Wine/);
  await radio(tintly, 'Party').click();
  await tintly.getByRole('link').waitFor();
  assert.equal(await tintly.getByRole('button', { name: 'Next colour' }).count(), 0);

  await page.getByTestId('colour-of-the-year-card').getByRole('link').first().waitFor();
  const looks = page.getByTestId('hot-picks-card').getByRole('link');
  await looks.filter({ hasText: 'Peach Morning' }).getByText('Tried').waitFor();
  await looks.first().getByRole('img', { name: 'Hot pick' }).waitFor();

  await button(page, 'Show all').click();
  await heading(page, 'Colours we suggest').waitFor();
  await button(page, 'More').click();
  await button(page, 'Less').waitFor();
  await visit(page, page.getByRole('link', { name: /Blush/ }).last());
  await page.getByRole('link', { name: /view.*profile/i }).click();
  await heading(page, 'Colours we suggest').waitFor({ state: 'detached' });
});

journey(
  'a rating that fails can be sent again, and failing cards do not affect the others',
  {
    ...mei,
    hasFailures: true,
    faults: [
      { match: 'POST */purchaseHistory/review', body: { status: { code: 2025 } }, times: 1 },
      { match: 'GET */HotlookList*', drop: true },
      { match: 'GET */coty/*', body: {} },
    ],
  },
  async (page) => {
    const card = page.getByTestId('purchased-card');
    await card.getByRole('radio').nth(3).click();
    const asked = await card.innerText();
    await button(page, 'Send rating').click();
    await toast(page, 'Your rating was not sent. Please try again.').waitFor();
    assert.equal(await card.innerText(), asked);
    await button(page, 'Send rating').click();
    await toast(page, 'Thank you for your rating.').waitFor();
    await becomes(async () => (await card.allInnerTexts()).includes(asked), false);

    await page.getByTestId('favourites-card').getByRole('link').first().waitFor();
    await button(page, 'See all looks').waitFor();
    assert.equal(await page.getByTestId('hot-picks-card').getByRole('link').count(), 0);
    assert.equal(await page.getByTestId('colour-of-the-year-card').count(), 0);
  },
);

journey(
  'a card that throws while rendering is left out, and the others stay',
  {
    ...mei,
    provokes: /toUpperCase/,
    faults: [answer('GET */beautyProfile/page/tagging*', { tintly: { events: [{ type: 7 }] } })],
  },
  async (page) => {
    await page.getByTestId('favourites-card').getByRole('link').first().waitFor();
    await button(page, 'Find my shade').waitFor();
    await page.getByTestId('hot-picks-card').getByRole('link').first().waitFor();
    assert.equal(await page.getByTestId('beautyProfile-tintly').innerText(), '');
  },
);

journey(
  'a new member is invited, tries a colour without a camera, and finds it on the profile',
  { link, member: 'arun@example.com' },
  async (page, shop) => {
    const tintly = page.getByTestId('tintly-card').last();
    await button(tintly, 'Try it on').click();
    await page.getByText('Allow access to your camera').waitFor();
    await button(page, 'Use the model').click();
    await button(page, 'Make-up try-on').click();
    await shade(page, /Cherry/).click();
    await until(async () => (await paths(shop)).some((path) => path.includes('/tintly/event/tracking')));
    await page.goto(`${shop.url}/tvyhk/${link}`);
    await radio(tintly, 'Date night', true).waitFor();
    await visit(page, tintly.getByRole('link'), /01 Cherry/);
  },
);

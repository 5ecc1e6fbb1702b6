import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import type { CalendarEvent } from '@/platform/calendar';
import { leaveAndReturn } from '../support/app-life';
import { setClock } from '../support/backend';
import { backArrow, button, heading, tab, tiles, toast } from '../support/find';
import { beforeTheApp, journey } from '../support/journey';
import { becomes, until } from '../support/wait';

const sale = (page: Page) => page.getByTestId('flash-sale');
const countdown = (page: Page) => page.getByTestId('flash-sale-countdown');
const products = (page: Page) => page.getByTestId('flash-sale-products');
const hour = 3_600_000;

journey(
  "a linked sale is announced, runs and ends by the server's clock",
  { path: beforeTheApp },
  async (page, shop) => {
    await page.clock.install();
    const questions = { asked: 0, answered: 0 };
    page.on('request', (request) => {
      if (request.url().endsWith('/serverTime')) questions.asked += 1;
    });
    page.on('response', (response) => {
      if (response.url().endsWith('/serverTime')) questions.answered += 1;
    });
    const midnight = new Date().setUTCHours(24, 0, 0, 0);
    await setClock(shop, midnight - hour);
    await page.goto(`${shop.url}/tvyhk/app/share?type=FLASHSALE&refVal=${midnight}`);
    await countdown(page).getByText('Starts in').waitFor();
    await sale(page)
      .getByRole('timer', { name: /^00:5\d:/ })
      .waitFor();
    assert.equal(await sale(page).getByRole('tab').count(), 2);
    await button(products(page), 'Remind me').first().waitFor();
    await countdown(page).getByRole('checkbox', { name: 'Remind me' }).click();
    await toast(page, 'Use our phone app to set a reminder.').waitFor();

    // The sale starts while the app is in the background, whatever the device's clock shows.
    await setClock(shop, midnight + hour);
    await leaveAndReturn(page);
    await countdown(page).getByText('Ends in').waitFor();
    await sale(page)
      .getByRole('tab', { name: /Now on/, selected: true })
      .waitFor();
    assert.equal(await button(products(page), 'Remind me').count(), 0);

    // It ends while the page is open. Requests that are under way would time out when the clock jumps.
    await button(sale(page), 'Terms and conditions').waitFor();
    await until(async () => questions.answered === questions.asked);
    await setClock(shop, midnight + 6 * hour + 60_000);
    await page.clock.fastForward(5 * hour + 60_000);
    await products(page).getByText('This sale has ended').waitFor();
    assert.equal(await countdown(page).count(), 0);
    await button(products(page), /^Add to bag/)
      .first()
      .waitFor();
    assert.equal(await button(products(page), 'Remind me').count(), 0);

    await page.clock.runFor(5000);
    await button(sale(page), 'Terms and conditions').click();
    await heading(page, 'Terms and conditions').waitFor();
    await backArrow(page).click();
    await until(async () => questions.answered === questions.asked);
    const { asked } = questions;
    assert.ok(asked > 0);
    await page.clock.runFor(10_000);
    await button(sale(page), 'Terms and conditions').click();
    await heading(page, 'Terms and conditions').waitFor();
    assert.equal(questions.asked, asked);
  },
);

journey(
  'reminders are set and cancelled on the page, a tile and a product',
  { path: beforeTheApp },
  async (page, shop) => {
    await page.addInitScript('window.calendarDouble = true');
    await setClock(shop, new Date().setUTCHours(23, 0, 0, 0));
    const calendar = () => page.evaluate<CalendarEvent[]>('JSON.parse(localStorage.CALENDAR_DOUBLE ?? "[]")');
    const events = (count: number) => becomes(async () => (await calendar()).length, count);
    const midnight = new Date().setUTCHours(24, 0, 0, 0);
    await page.goto(`${shop.url}/tvyhk/FLASHSALE/${midnight}`);
    await countdown(page).getByRole('checkbox', { name: 'Remind me' }).click();
    await events(1);
    const tile = tiles(page).first();
    await button(tile, 'Remind me').click();
    await button(tile, 'Reminder on').waitFor();

    // The product's page shows the tile's reminder, and the tile is updated when it is cancelled there.
    const reminder = (checked: boolean) => page.getByTestId('pdp-flash-sale').getByRole('switch', { checked });
    await tile.click();
    await reminder(true).click();
    await events(1);
    await backArrow(page).click();
    await button(tile, 'Remind me').waitFor();
    await tile.click();
    await reminder(false).click();
    await events(2);

    // Each event links to the sale or product that it is about.
    const [ofSale, ofProduct] = await calendar();
    assert.equal(Date.parse(ofProduct?.startDate ?? ''), midnight);
    const follow = (event?: CalendarEvent) => page.goto(shop.url + event?.url.replace(/^https?:\/\/[^/]+/, ''));
    await follow(ofProduct);
    await reminder(true).waitFor();
    await follow(ofSale);
    await countdown(page).getByRole('checkbox', { name: 'Reminder on' }).click();
    await button(tile, 'Reminder on').click();
    await events(0);
  },
);

journey(
  'the home page opens the running sale, which loads on a retry',
  { hasFailures: true, faults: [{ match: 'GET */promotions/flashsale*', status: 400, times: 1 }] },
  async (page) => {
    await page.getByRole('link', { name: 'View all, Flash sale' }).click();
    await button(sale(page), 'Try again').click();
    await sale(page).getByText('Online only, while stocks last.').waitFor();
    await countdown(page).getByText('Ends in').waitFor();
    await until(async () => (await tiles(page).count()) > 0);
    await tab(sale(page), /Tomorrow|Coming soon/).click();
    await button(products(page), 'Remind me').first().waitFor();
  },
);

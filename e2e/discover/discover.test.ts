import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { returnAfter } from '../support/app-life';
import { paths } from '../support/backend';
import { backArrow, button, chosenTab, heading, link, tab } from '../support/find';
import { journey } from '../support/journey';
import { becomes, until } from '../support/wait';

/** Everything that was sent to the vendors, as one text. */
const told = (page: Page) => page.evaluate<string>('JSON.stringify(vendorRecord.of())');

journey(
  'banners, quick links, streams and articles open their pages, and the tab keeps its state',
  {},
  async (page, shop) => {
    await tab(page, 'Discover').click();
    const live = link(page, /^Evening glow in ten minutes/);
    await live.getByText('LIVE', { exact: true }).waitFor();
    await live.getByText('+1').waitFor();

    await link(page, 'Glow week').last().click();
    await backArrow(page).click();
    await link(page, 'How to layer serums').click();
    await page.frameLocator('iframe').getByRole('heading').waitFor();
    await backArrow(page).click();
    await link(page, 'Go green').click();
    await button(page, 'Back to the shop').click();
    await link(page, 'Skincare').last().click();
    await page.getByTestId('LiveStreamList').getByText('Evening glow in ten minutes').first().waitFor();
    await backArrow(page).click();
    await live.click();
    await page.getByTestId('Registers').waitFor();

    const events = await told(page);
    for (const name of ['discover_banner', 'discover_icon', 'discovery_item_click', 'live_click_on_watching']) {
      assert.ok(events.includes(name), name);
    }
    const layouts = async () => (await paths(shop)).filter((path) => path.endsWith('/pageComponent/discover')).length;
    assert.equal(await layouts(), 1);
    await button(page, 'Close').click();
    await returnAfter(page, shop, 24);
    await until(async () => (await layouts()) === 2);
  },
);

journey('a topic opens its streams, also in Chinese', { language: 'zh_HK-HK' }, async (page) => {
  await tab(page, '發掘').click();
  await link(page, '護膚').last().click();
  await page.getByTestId('LiveStreamList').getByRole('checkbox', { name: '護膚', checked: true }).waitFor();
});

journey(
  'a failed layout can be reloaded; Vietnam has no streams and no campaign',
  { market: 'vn', language: 'en-VN', faults: [{ match: 'GET */discover*', status: 400, times: 1 }], hasFailures: true },
  async (page) => {
    await tab(page, 'Discover').click();
    await button(page, 'Try again').click();
    await heading(page, 'Skin school').waitFor();
    const quickLinks = ['Skin check', 'Try on', 'Flash sale', 'Coupons', 'In store'];
    await becomes(() => page.getByTestId('discoverViewBubble').allInnerTexts(), quickLinks);
    assert.equal(await heading(page, 'Live streams').count(), 0);
  },
);

journey(
  'the news of a release are shown at the second start, page by page',
  { market: 'vn', language: 'en-VN', member: 'arun@example.com' },
  async (page) => {
    await page.waitForFunction('Object.keys(localStorage).some((key) => /WHATSNEW_FIRST_LAUNCH/i.test(key))');
    await page.reload();
    await heading(page, 'Know your skin').waitFor();
    await button(page, 'Next').click();
    await heading(page, 'Never miss a flash sale').waitFor();
    await button(page, 'Next').click();
    await button(page, 'Got it').click();
    await page.getByTestId('whatsNewsView').waitFor({ state: 'detached' });
    await chosenTab(page, 'Home').waitFor();
  },
);

import { button, tab } from '../support/find';
import { journey } from '../support/journey';
import { until } from '../support/wait';

journey(
  'a shopper in Taiwan chooses a catalogue, reads it and jumps to a page',
  { market: 'tw', language: 'zh-TW', hasFailures: true },
  async (page) => {
    await tab(page, /帳戶|會員|我的/)
      .last()
      .click();
    await button(page, /型錄/).click();
    await button(page, '閱讀本月門市精選').click({ trial: true });

    // Only the pages: the home page may still be loading its own components.
    await page.route(/cms\/components.*dm_\w+_page/, (route) => route.fulfill({ status: 400, json: {} }), { times: 1 });
    await button(page, '下一本型錄').click();
    await button(page, /再試|重試/).click();
    await button(page, '閱讀美妝特輯').click({ trial: true });

    await button(page, /^美妝特輯/).click();
    await page.getByRole('radio', { name: '本月門市精選' }).click();
    await page.getByRole('radio', { name: '本月門市精選', checked: true }).waitFor();
    await page.keyboard.press('Escape');
    await button(page, '閱讀本月門市精選').click();
    await page.getByText('1 / 11').waitFor();

    // The counter shows before the pages have loaded, and a swipe without pages has no effect.
    await page.getByRole('img', { name: '第 1 頁，共 11 頁' }).first().hover();
    await until(async () => {
      if (await page.getByText(/^[2-9] \/ 11$/).isVisible()) return true;
      await page.mouse.move(320, 400);
      await page.mouse.down();
      await page.mouse.move(60, 400, { steps: 8 });
      await page.mouse.up();
      await page
        .getByText('2 / 11')
        .waitFor({ timeout: 4000 })
        .catch(() => undefined);
      return false;
    });

    await button(page, '所有頁面').click();
    await button(page, '第 10 頁，共 11 頁').click();
    await page.getByText('10 / 11').waitFor();
    // The tenth page, though the backend lists it second.
    await page.waitForFunction(`[...document.querySelectorAll('img[src*="catalogues/baby"]')].some((picture) => {
      const { left, width } = picture.getBoundingClientRect();
      return width > 300 && Math.abs(left) < 2;
    })`);
  },
);

import type { Page } from 'playwright-core';
import { price, productPage } from '../product-detail/product-page';
import { backArrow, tiles } from '../support/find';
import type { Shop } from '../support/shop';
import { heapOf } from './heap';
import { againstEmpty, type Bench, median, visit } from './measure';

const PAGES = 50;
/** By then the code is loaded and the caches are warm. */
const WARM_UP = 10;

async function openList(page: Page, shop: Shop): Promise<void> {
  await page.goto(`${shop.url}/tvyhk/SEARCH/cleanser`, { waitUntil: 'networkidle' });
  await tiles(page).first().waitFor();
}

// Measured inside the page, from the press to the frame that shows the price: the driver's own delays are excluded.
const stopwatch = `window.timeToPrice = new Promise((resolve) => addEventListener('pointerup', ({ timeStamp }) => {
  const look = () => document.querySelector('[data-testid=pdp-price]')
    ? resolve(performance.now() - timeStamp)
    : requestAnimationFrame(look);
  look();
}, { once: true, capture: true })); 0`;

async function openAndClose(page: Page, tile: number): Promise<number> {
  await page.evaluate(stopwatch);
  await tiles(page).nth(tile).click();
  await price(page).waitFor();
  const time = await page.evaluate<number>('window.timeToPrice');
  // Long enough for the blocks below the price to load and be drawn.
  await page.waitForTimeout(300);
  await backArrow(page).click();
  await productPage(page).waitFor({ state: 'hidden' });
  return time;
}

export async function measureProductPage({ browser, emptyStart }: Bench): Promise<string[]> {
  const first = await median(5, () =>
    visit(browser, {}, async (page, shop) => {
      await openList(page, shop);
      return openAndClose(page, 0);
    }),
  );
  return visit(browser, {}, async (page, shop) => {
    await openList(page, shop);
    let opened = 0;
    const next = () => openAndClose(page, opened++ % 4);
    await median(WARM_UP, next);
    const before = await heapOf(page);
    const later = await median(PAGES, next);
    return [
      `From a tile to the price, the first time: ${againstEmpty(first, emptyStart, 3)}`,
      `From a tile to the price, later: ${againstEmpty(later, emptyStart, 3)}`,
      `Heap after ${WARM_UP} product pages: ${before}`,
      `Heap after ${PAGES} more: ${await heapOf(page)} (wanted: level)`,
    ];
  });
}

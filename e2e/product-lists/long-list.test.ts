import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { found } from '../support/backend';
import { drawn } from '../support/find';
import { journey } from '../support/journey';
import { becomes, count } from '../support/wait';

const TOTAL = 2000;
/** Larger than lists ask for, to get to the end sooner. */
const PAGE = 100;

/** Scrolls the list by so many points in each of so many frames. */
const scroll = (page: Page, step: number, frames: number) =>
  page
    .getByRole('link')
    .last()
    .evaluate(
      async (tile, wish) => {
        let list: Element = tile;
        while (list.parentElement && getComputedStyle(list).overflowY !== 'auto') list = list.parentElement;
        for (let frame = 0; frame < wish.frames; frame += 1) {
          list.scrollTop += wish.step;
          await new Promise(requestAnimationFrame);
        }
      },
      { step, frames },
    );

// Frame times depend on what else the machine does, so this checks what keeps them short.
journey(
  '2,000 products are rendered by a few tiles, with constant memory',
  { link: 'SEARCH/none' },
  async (page, shop) => {
    const { products = [], ...answer } = await found(shop, '');
    await page.route(/products\/search.*query=::long/, (route) => {
      const currentPage = Number(new URL(route.request().url()).searchParams.get('currentPage'));
      const numbers = Array.from({ length: PAGE }, (_, at) => currentPage * PAGE + at + 1);
      const json = {
        ...answer,
        products: numbers.map((number) => ({ ...products[number % products.length], name: `No. ${number}` })),
        currentQuery: { query: { value: '::long' } },
        pagination: { currentPage, totalPages: TOTAL / PAGE, totalResults: TOTAL },
      };
      return route.fulfill({ json });
    });
    await page.goto(`${shop.url}/tvyhk/SEARCH/::long`);
    await count(page, TOTAL);

    const tools = await page.context().newCDPSession(page);
    const megabytes = async () => {
      await tools.send('HeapProfiler.collectGarbage');
      return (await tools.send('Runtime.getHeapUsage')).usedSize / 1e6;
    };
    const highest = async () => Math.max(...(await drawn(page)).map(({ name }) => Number(name.split('No. ')[1])));

    const atStart = await megabytes();
    for (let goal = 100; goal <= TOTAL; goal += 100) {
      await becomes(() => scroll(page, 20_000, 2).then(async () => (await highest()) >= goal), true);
    }
    assert.ok((await drawn(page)).length <= 30);
    const atEnd = await megabytes();
    await scroll(page, -10_000, 30);
    await scroll(page, 10_000, 30);

    // The records themselves take about 5 kB each.
    assert.ok(atEnd - atStart < 20, `${atStart} MB at the start, ${atEnd} MB at the end`);
    assert.ok((await megabytes()) - atEnd < 3);
  },
);

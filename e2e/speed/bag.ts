/*
 * Times how fast a bag of 50 lines appears after a press on its tab. Each of five rounds gets a
 * fresh page and shop from `visit`, and the script in the page does the timing. The median is set
 * against the empty app's start.
 */
import { fillBags, goods, mei } from '../bag/bag';
import { againstEmpty, type Bench, median, visit } from './measure';
import { firstPrice } from './start-weight';

/** From the press on the tab until the frame with the first lines and the total. Written as text: it runs in the page. */
const openAndTime = `new Promise((resolve) => {
  const start = performance.now();
  new MutationObserver((_, observer) => {
    if (!document.querySelector('[data-testid=bag-line]') || !document.querySelector('[data-testid=footer-total]')) return;
    observer.disconnect();
    requestAnimationFrame(() => setTimeout(() => resolve(performance.now() - start)));
  }).observe(document, { childList: true, subtree: true });
  document.querySelector('[data-testid=viewMainTabCartBtn]').click();
})`;

export async function measureBag({ browser, emptyStart }: Bench): Promise<string[]> {
  const time = await median(5, () =>
    visit(browser, { member: mei }, async (page, shop) => {
      await fillBags(shop, { lines: goods.plain.slice(0, 50).map((code) => [code, 1]) });
      await page.goto(shop.url);
      await page.getByText(firstPrice).first().waitFor();
      // Requests still running for the home would compete with the bag for the processor and
      // network, and lengthen the time.
      await page.waitForLoadState('networkidle');
      return page.evaluate<number>(openAndTime);
    }),
  );
  return [`A bag of 50 lines: ${againstEmpty(time, emptyStart, 3)}`];
}

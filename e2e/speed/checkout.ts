/*
 * Times the way from the open bag to a checkout that is no longer busy. Five rounds, each with its
 * own page and shop, give a median, which is reported as a multiple of the empty app's start.
 */
import { goods, mei, openBag } from '../bag/bag';
import { againstEmpty, type Bench, median, visit } from './measure';

/** From the press on the bag's button until the checkout takes an order. Written as text: it runs in the page. */
const openAndTime = `new Promise((resolve) => {
  const start = performance.now();
  new MutationObserver((_, observer) => {
    if (!document.querySelector('[data-testid=checkout-rows][aria-busy=false]')) return;
    observer.disconnect();
    requestAnimationFrame(() => setTimeout(() => resolve(performance.now() - start)));
  }).observe(document, { childList: true, subtree: true, attributeFilter: ['aria-busy'] });
  document.querySelector('[data-testid=bag] [data-testid=viewBottomBtn]').click();
})`;

export async function measureCheckout({ browser, emptyStart }: Bench): Promise<string[]> {
  const time = await median(5, () =>
    visit(browser, { member: mei }, async (page, shop) => {
      // The bag is opened before the clock starts, since the script presses a button inside it;
      // loading the bag is not part of the time.
      await openBag(page, shop, { lines: goods.plain.slice(0, 5).map((code) => [code, 1]) });
      await page.waitForLoadState('networkidle');
      return page.evaluate<number>(openAndTime);
    }),
  );
  return [`From the bag's button to a usable checkout: ${againstEmpty(time, emptyStart, 4)}`];
}

import type { Page } from 'playwright-core';

/** Waits until the screen in front has stopped changing, or for as long as a slow one may take. */
export const settled = (page: Page) =>
  page.evaluate(async () => {
    const start = Date.now();
    let lastChange = start;
    const watch = new MutationObserver(() => {
      lastChange = Date.now();
    });
    watch.observe(document, { childList: true, subtree: true });
    while (Date.now() - start < 2500 && (Date.now() - lastChange < 200 || document.querySelector('[role=progressbar]')))
      await new Promise((resolve) => setTimeout(resolve, 50));
    watch.disconnect();
  });

import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { button } from '../support/find';
import { beforeTheApp, journey } from '../support/journey';
import { settled } from '../support/settled';
import { smallTexts } from '../support/small-texts';
import { controlsUnderBars, cutOffLists, setSystemBars } from '../support/system-bars';
import { until } from '../support/wait';

/** Test builds offer their screens by name (`features/debug/feature.ts`). */
declare const appScreens: { names(): string[]; show(name: string): void };

/** A screen that was opened without what it needs may say so in an alert, which covers it. */
async function closeAlerts(page: Page): Promise<void> {
  const answers = page.getByRole('alertdialog').getByRole('button');
  for (let closed = 0; closed < 3 && (await answers.count()) > 0; closed++) {
    await answers
      .last()
      .click({ timeout: 2000 })
      .catch(() => undefined);
    await settled(page);
  }
}

/** They throw when they are closed without the functions that their parameters hold, which ends the whole app. */
const needFunctions = ['CheckoutFormPost', 'CheckoutSagPaymentGateway'];

// All open without parameters. Some thirty of them then only say so; their bars are those of `Screen`, as on most others.
// Several pages side by side: most of the time they wait.
const pages = 3;
const parts = 3;
for (let part = 0; part < parts; part++) {
  // Some screens embed videos of another site.
  const start = { path: beforeTheApp, member: 'mei@example.com', leavesShop: true };
  const title = `no control is under a phone's system bars, no list cut off above them and no text too small, on any screen, part ${part + 1}`;
  journey(title, start, async (first, shop) => {
    const found: Record<string, string[]> = {};
    const visit = async (_: unknown, place: number) => {
      const page = await first.context().newPage();
      await setSystemBars(page);
      await page.goto(shop.url);
      await page.getByRole('tab', { name: 'Home' }).waitFor();
      const names = await page.evaluate(() => appScreens.names());
      assert.ok(names.length > 200);
      const own = names.filter((_name, at) => at % (parts * pages) === part * pages + place);
      for (const name of own.filter((one) => !needFunctions.includes(one))) {
        await page.evaluate((screen) => appScreens.show(screen), name);
        await settled(page);
        await closeAlerts(page);
        const faults = [...(await smallTexts(page)), ...(await controlsUnderBars(page)), ...(await cutOffLists(page))];
        if (faults.length > 0) found[name] = faults;
        // After an uncaught error the app shows nothing any more.
        assert.ok(await page.locator('#not-loaded').isHidden(), `The app ended at ${name}`);
      }
      await page.close();
    };
    await Promise.all(Array.from({ length: pages }, visit));
    assert.deepEqual(found, {});
  });
}

journey("no control of a panel is under a phone's system bars", { path: beforeTheApp }, async (page, shop) => {
  await setSystemBars(page);
  await page.goto(`${shop.url}/tvyhk/SEARCH/cream`);
  for (const name of [/^Sort/, 'Filter']) {
    await button(page, name).click();
    await page.getByRole('dialog').waitFor();
    await settled(page);
    assert.deepEqual(await controlsUnderBars(page), []);
    await page.keyboard.press('Escape');
  }
});

journey("a store's details scroll behind a phone's lower system bar", { path: beforeTheApp }, async (page, shop) => {
  await setSystemBars(page);
  await page.goto(`${shop.url}/tvyhk/STORELOCATOR`);
  await button(page, 'Tolvary Yuen Long').click();
  // The map above them clips the list, so `cutOffLists` cannot tell.
  const isAtEdge = (details: HTMLElement) => details.contains(document.elementFromPoint(150, innerHeight - 4));
  await until(() => page.getByTestId('store-detail').evaluate(isAtEdge));
});

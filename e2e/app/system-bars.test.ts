import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { button } from '../support/find';
import { beforeTheApp, journey } from '../support/journey';
import { settled } from '../support/settled';
import { controlsUnderBars, setSystemBars } from '../support/system-bars';

/** Test builds offer their screens by name (`features/debug/feature.ts`). */
declare const appScreens: { names(): string[]; open(name: string): void; closeAll(): void };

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

async function openApp(page: Page, url: string): Promise<void> {
  await setSystemBars(page);
  await page.goto(url);
  await page.getByRole('tab', { name: 'Home' }).waitFor();
  await settled(page);
}

// Several pages side by side: most of the time they wait.
const pages = 4;
const parts = 10;
for (let part = 0; part < parts; part++) {
  const start = { path: beforeTheApp, member: 'mei@example.com' };
  journey(`no control is under a phone's system bars, on any screen, part ${part + 1}`, start, async (first, shop) => {
    const found: Record<string, string[]> = {};
    const visit = async (_: unknown, place: number) => {
      const page = await first.context().newPage();
      await openApp(page, shop.url);
      const names = await page.evaluate(() => appScreens.names());
      assert.ok(names.length > 200);
      for (const name of names.filter((_, at) => at % (parts * pages) === part * pages + place)) {
        await page.evaluate((screen) => appScreens.open(screen), name);
        await settled(page);
        await closeAlerts(page);
        const controls = await controlsUnderBars(page);
        if (controls.length > 0) found[name] = controls;
        await page.evaluate(() => appScreens.closeAll());
      }
      await page.close();
    };
    await Promise.all(Array.from({ length: pages }, visit));
    assert.deepEqual(found, {});
  });
}

journey("no control of a panel is under a phone's system bars", { path: beforeTheApp }, async (page, shop) => {
  await openApp(page, `${shop.url}/tvyhk/SEARCH/cream`);
  for (const name of [/^Sort/, 'Filter']) {
    await button(page, name).click();
    await page.getByRole('dialog').waitFor();
    await settled(page);
    assert.deepEqual(await controlsUnderBars(page), []);
    await page.keyboard.press('Escape');
  }
});

/*
 * Guards the start of the built app in two ways. One journey weighs the script and fonts loaded up
 * to the first price and compares them with fixed limits. The others block script files, expect a
 * button to try again, and check that it recovers once the files can load.
 */
import assert from 'node:assert/strict';
import { button, flashProducts, tab } from '../support/find';
import { beforeTheApp, journey } from '../support/journey';
import { builtApp } from '../support/shop';
import { firstPrice, heaviestNewcomers, limits, startWeight, watchFor } from './start-weight';

journey('the start stays within its size limit', { path: beforeTheApp }, async (page, shop) => {
  // On a busy machine the home's head start would run out, and modules further down would be counted.
  await page.addInitScript(`
    const wait = setTimeout;
    window.setTimeout = (work, time, ...values) => wait(work, time >= 1000 ? time * 30 : time, ...values);`);
  // Init scripts run only in documents opened after they are added, so this must come before
  // `goto`.
  await page.addInitScript(watchFor(firstPrice));
  await page.goto(shop.url);
  const { script, fonts, owners } = await startWeight(page, builtApp);
  // A weight of zero would pass both limits below without having measured anything.
  assert.ok(script > 0 && fonts > 0, 'nothing was weighed');
  assert.ok(
    script <= limits.script,
    `${script} bytes of gzipped script, over ${limits.script}. Grown most, unpacked: ${heaviestNewcomers(owners)}`,
  );
  assert.ok(fonts <= limits.fonts, `${fonts} bytes of fonts, over ${limits.fonts}`);
});

for (const [what, files] of [
  ['the start', '**/index-*.js'],
  ['the frame', '**/frame-*.js'],
  ['the texts', /\/(en|zh)_HK-HK-\w+\.js$/],
  ['the home', '**/first-screen-*.js'],
] as const) {
  journey(`the script of ${what} does not load`, { path: beforeTheApp, hasFailures: true }, async (page, shop) => {
    await page.route(files, (route) => route.abort());
    await page.goto(shop.url);
    await button(page, 'Try again').waitFor();
    // The block must be lifted before the retry, or the second attempt would fail as well.
    await page.unroute(files);
    await button(page, 'Try again').click();
    await flashProducts(page).first().waitFor();
  });
}

journey('a screen whose script does not load opens on a retry', { hasFailures: true }, async (page) => {
  // The home has to be complete first: the pattern below blocks every script, and must hit only
  // what the tab loads.
  await flashProducts(page).first().waitFor();
  await page.route('**/*.js', (route) => route.abort());
  await tab(page, 'Category').click();
  await button(page, 'Try again').waitFor();
  await page.unroute('**/*.js');
  await button(page, 'Try again').click();
  await tab(page, 'Brands').waitFor();
});

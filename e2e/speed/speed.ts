// Measures the app beside an empty one: `npm run speed`, or `npm run speed -- start` for one measure. Times are no part
// of the tests, since a busy machine falsifies them.
import { launchChromium } from '../support/chromium';
import { measureBag } from './bag';
import { measureCheckout } from './checkout';
import { measureForm } from './form';
import { measureLists } from './lists';
import type { Bench } from './measure';
import { measureProductPage } from './product-page';
import { emptyStartOf, measureStart } from './start';

const measures: Record<string, (bench: Bench) => Promise<string[]>> = {
  start: measureStart,
  bag: measureBag,
  checkout: measureCheckout,
  form: measureForm,
  lists: measureLists,
  product: measureProductPage,
};

async function main(): Promise<void> {
  const browser = await launchChromium({ isTimed: true });
  const emptyStart = await emptyStartOf(browser);
  console.log(`First text of an empty app: ${emptyStart} ms`);
  const named = Object.entries(measures).filter(([name]) => process.argv.includes(name));
  for (const [, measure] of named.length > 0 ? named : Object.entries(measures)) {
    console.log((await measure({ browser, emptyStart })).join('\n'));
  }
  await browser.close();
}

main();

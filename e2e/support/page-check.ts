import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import axe, { type Rule } from 'axe-core';
import type { Page } from 'playwright-core';

const texts = join(__dirname, '../../src/texts');
const textKeys = new Set(
  readdirSync(texts)
    .filter((name) => name.endsWith('.json'))
    .flatMap((name) => Object.keys(JSON.parse(readFileSync(join(texts, name), 'utf8')))),
);

const slips = {
  'missing text': /\[missing "[^"]*" translation\]/g,
  'unfilled placeholder': /\{\w+(:[^}]*)?\}/g,
  'raw value': /undefined|(?<![A-Za-z])NaN(?![a-z])|\[object \w+\]|Invalid Date/g,
};

/** Texts that no shopper should see. Only our own keys count as raw keys: codes and file names look alike. */
function slipsIn(text: string): string[] {
  const keys = (text.match(/\w+_\w+/g) ?? []).filter((word) => textKeys.has(word));
  const others = Object.entries(slips).flatMap(([kind, pattern]) =>
    (text.match(pattern) ?? []).map((found) => `${kind}: ${found}`),
  );
  return [...new Set([...keys.map((key) => `raw text key: ${key}`), ...others])];
}

/** All that is shown or read aloud. */
const wordsOn = (page: Page) =>
  page.evaluate(() => {
    const spoken = [...document.querySelectorAll('[aria-label], [alt], [placeholder]')]
      .filter((element) => element.checkVisibility())
      .flatMap((element) => ['aria-label', 'alt', 'placeholder'].map((name) => element.getAttribute(name) ?? ''));
    // biome-ignore lint/performance/useDomNodeTextContent: hidden text does not count
    return [document.body.innerText, ...spoken].join('\n');
  });

/** The other rules would take most of the time and find nothing that matters here. */
const criticalRules = (axe as unknown as { _audit: { rules: Rule[] } })._audit.rules
  .filter(({ impact, enabled, tags }) => impact === 'critical' && enabled && !tags?.includes('experimental'))
  .map(({ id }) => id);
const axeSource = readFileSync(require.resolve('axe-core/axe.min.js'), 'utf8');

/** Critical accessibility findings. Pages in frames are not ours. */
async function criticalFindings(page: Page): Promise<string[]> {
  await page.evaluate(axeSource);
  return page.evaluate(async (runOnly) => {
    const inPage = (window as unknown as { axe: typeof axe }).axe;
    // A dialog has no role in the moment of its opening, and while it is covered by another.
    const exclude = ['[aria-modal]:not([role])'];
    const { violations } = await inPage.run({ exclude }, { iframes: false, resultTypes: ['violations'], runOnly });
    return violations.flatMap(({ id, help, nodes }) =>
      nodes.filter(({ impact }) => impact === 'critical').map(({ html }) => `${id} (${help}): ${html.slice(0, 300)}`),
    );
  }, criticalRules);
}

/** What is wrong with the current page; nothing for a page that is not the app. */
export async function checkPage(page: Page): Promise<string[]> {
  if (page.isClosed() || (await page.locator('#root').count()) === 0) return [];
  return [...slipsIn(await wordsOn(page)), ...(await criticalFindings(page))];
}

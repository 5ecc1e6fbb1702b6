import { type Bench, visit } from './measure';

/** Records how long each key takes from its press to its rendered letter. Written as text: it runs in the page. */
const watchKeys = `window.keyTimes = [];
addEventListener('keydown', ({ timeStamp }) => {
  requestAnimationFrame(() => setTimeout(() => keyTimes.push(performance.now() - timeStamp)));
}, true)`;

export async function measureForm({ browser }: Bench): Promise<string[]> {
  const times = await visit(browser, {}, async (page, shop) => {
    await page.goto(`${shop.url}/tvyhk/DEBUGFORM/sampleLongForm`);
    const field = page.getByLabel('Field 15', { exact: true });
    await field.click();
    await page.waitForLoadState('networkidle');
    await page.evaluate(watchKeys);
    await field.pressSequentially('the quick brown fox jumps over the lazy dog', { delay: 80 });
    return page.evaluate<number[]>('keyTimes.sort((a, b) => a - b).map(Math.round)');
  });
  const usual = times[Math.floor(times.length / 2)];
  return [`A key in a form of 30 fields: ${usual} ms as a rule, ${times.at(-1)} ms at worst (wanted: under 50)`];
}

import assert from 'node:assert/strict';
import type { Locator } from 'playwright-core';
import { button } from '../support/find';
import { journey } from '../support/journey';
import { until } from '../support/wait';

const link = 'DEBUGVIEW/Gallery';

async function boxOf(element: Locator) {
  const box = await element.boundingBox();
  assert.ok(box);
  return box;
}

journey(
  "a frame gets its content's height and passes on links, and no script of the content runs",
  { link, provokes: /Content Security Policy/ },
  async (page) => {
    await page.getByRole('switch', { name: 'With scripts in the content' }).click();
    const frame = page.getByTitle('Framed content');
    const inside = frame.contentFrame();
    await inside.getByText('A trap').click();
    await inside.getByRole('link', { name: 'terms of the offer' }).click();
    await page.getByText('Heard: own script, https://brand.example/terms', { exact: true }).waitFor();
    assert.doesNotMatch(await inside.locator('body').innerText(), /Ran/);
    // Even a script that did run could not get out of the frame.
    await assert.rejects(
      inside.locator('body').evaluate(() => parent.document.title),
      /SecurityError/,
    );

    const closed = Math.ceil((await boxOf(inside.locator('body'))).height);
    for (const height of [closed + 300, closed]) {
      await inside.getByText('More').click();
      await until(async () => (await boxOf(frame)).height === height);
    }
  },
);

journey('the map selects, pans and zooms, by mouse and by keyboard', { link }, async (page) => {
  const map = page.getByRole('group', { name: 'Stores' });
  const marker = (name: string, pressed?: boolean) => map.getByRole('button', { name, pressed });
  await marker('Park store').click();
  await marker('Park store', true).waitFor();

  // A drag that starts on a marker moves the map and does not select the marker.
  await marker('Harbour store').hover();
  const before = await boxOf(marker('Harbour store'));
  await page.mouse.down();
  await page.mouse.move(before.x + before.width / 2 + 60, before.y + before.height / 2, { steps: 5 });
  await page.mouse.up();
  await page.getByText(/^Centre: 22\.2980, 114\.1[67]/).waitFor();
  assert.equal(Math.round((await boxOf(marker('Harbour store'))).x - before.x), 60);
  await marker('Harbour store', false).waitFor();

  // Keyboard focus scrolls a marker back into view that zooming has moved off the map.
  await button(page, 'Zoom in').click();
  await button(page, 'Zoom in').click();
  const isInSight = async () => {
    const [frame, pin] = [await boxOf(map), await boxOf(marker('Station store'))];
    return pin.x > frame.x && pin.x + pin.width < frame.x + frame.width;
  };
  await until(async () => !(await isInSight()));
  await map.focus();
  for (const key of ['Tab', 'Tab', 'Tab', 'Enter']) await page.keyboard.press(key);
  await marker('Station store', true).waitFor();
  await until(isInSight);
});

journey(
  'a code is typed into its boxes, and a missing video shows an error',
  { link, hasFailures: true },
  async (page) => {
    const entry = page.getByRole('textbox', { name: 'Six-digit verification code' });
    await entry.click();
    await page.keyboard.type('12a34567');
    assert.equal(await entry.inputValue(), '123456');
    await page.getByTestId('code-input-5').getByText('6').waitFor();

    await page.getByRole('switch', { name: 'A video that is missing' }).click();
    await page.getByText('This video could not be played.').waitFor();
  },
);

import assert from 'node:assert/strict';
import type { BrowserContextOptions, Locator, Page } from 'playwright-core';
import { button, toast } from '../support/find';
import { journey } from '../support/journey';
import { plusIsReady, until } from '../support/wait';

/** A journey through the gallery of the UI kit. */
function inGallery(name: string, options: BrowserContextOptions, walk: (page: Page) => Promise<void>): void {
  journey(name, { link: 'DEBUGVIEW/Gallery', ...options }, async (page) => {
    await page.getByRole('heading', { name: 'Gallery' }).waitFor();
    await walk(page);
  });
}

const chosen = (page: Page, name: string) => page.getByRole('option', { name, selected: true, exact: true }).waitFor();
const isFocused = (control: Locator) => control.evaluate((element) => element === document.activeElement);

const nextFrame = (page: Page) => page.evaluate('new Promise((go) => requestAnimationFrame(() => setTimeout(go)))');

/** Where to start a drag that moves this far sideways and stays on the control. */
async function startOn(control: Locator, sideways: number) {
  await control.evaluate((element) => element.scrollIntoView({ block: 'center' }));
  await nextFrame(control.page());
  const box = await control.boundingBox();
  assert.ok(box);
  return { x: box.x + (box.width - sideways) / 2, y: box.y + box.height / 2 };
}

type Drag = (from: Locator, x: number, y: number) => Promise<void>;

const byMouse: Drag = async (from, x, y) => {
  const start = await startOn(from, x);
  const { mouse } = from.page();
  await mouse.move(start.x, start.y);
  await mouse.down();
  await mouse.move(start.x + x, start.y + y, { steps: 10 });
  await mouse.up();
};

const byFinger: Drag = async (from, x, y) => {
  const start = await startOn(from, x);
  const screen = await from.page().context().newCDPSession(from.page());
  const at = (share: number) => [{ x: start.x + x * share, y: start.y + y * share }];
  await screen.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: at(0) });
  // The finger pauses before it is lifted: the distance of a fling would depend on the machine.
  for (let step = 1; step <= 18; step += 1) {
    await screen.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints: at(Math.min(1, step / 10)) });
    await nextFrame(from.page());
  }
  await screen.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
};

for (const [hand, drag, options] of [
  ['a mouse', byMouse, {}],
  ['a finger', byFinger, { hasTouch: true }],
] as const) {
  inGallery(`${hand} turns pages, opens a row, turns a wheel and closes the sheet`, options, async (page) => {
    const press = (control: Locator) => ('hasTouch' in options ? control.tap() : control.click());

    await drag(page.getByLabel('Offers').getByText('1', { exact: true }), -240, 0);
    await page.locator('[aria-current=page]').and(button(page, 'Page 2 of 3')).waitFor();

    const save = button(page, 'Save for later').first();
    await drag(page.getByText('Rice Water Foam').locator('..'), -200, 0);
    await until(async () => ((await save.boundingBox())?.x ?? 375) < 200);
    await press(save);
    await toast(page, 'Saved').waitFor();

    await press(button(page, 'Birthday: 1990-06'));
    const june = page.getByRole('option', { name: '06', exact: true });
    await june.click({ trial: true });
    await drag(june, 0, -300);
    await chosen(page, '12');
    await press(button(page, 'Confirm'));
    await button(page, 'Birthday: 1990-12').waitFor();
    await june.waitFor({ state: 'detached' });

    await press(button(page, 'Sheet'));
    const sheet = page.getByText('Drag me down');
    await sheet.click({ trial: true });
    await drag(sheet, 0, 280);
    await sheet.waitFor({ state: 'detached' });
  });
}

inGallery('the keyboard ticks, chooses, follows links and reaches what is behind a row', {}, async (page) => {
  await page.getByRole('checkbox', { name: 'I agree' }).press('Space');
  await page.getByRole('checkbox', { name: 'I agree', checked: false }).waitFor();
  await page.getByRole('radio', { name: '評分' }).press('Space');
  await page.getByRole('radio', { name: '評分', checked: true }).waitFor();
  await page.getByRole('radio', { name: 'Stars: 2' }).press('Enter');
  await toast(page, '2').waitFor();
  await page.getByRole('link', { name: 'Privacy policy' }).press('Enter');
  await toast(page, 'Privacy').waitFor();
  await page.getByRole('tab', { name: 'Online' }).press('ArrowRight');
  await page.getByRole('tab', { name: 'In store', selected: true }).waitFor();
  await button(page, 'Save for later').first().press('Enter');
  await toast(page, 'Saved').waitFor();

  await button(page, 'Birthday: 1990-06').press('Enter');
  await page.getByRole('listbox', { name: 'Year' }).press('ArrowDown');
  await chosen(page, '1991');
  await button(page, 'Confirm').press('Enter');
  await button(page, 'Birthday: 1991-06').waitFor();
  await page.getByRole('listbox', { name: 'Year' }).waitFor({ state: 'detached' });

  await button(page, 'Sheet').press('Enter');
  await page.getByText('Drag me down').click({ trial: true });
  await page.keyboard.press('Escape');
  await page.getByText('Drag me down').waitFor({ state: 'detached' });
});

inGallery('an alert holds the keyboard and gives it back; a long one keeps its button in view', {}, async (page) => {
  const opener = button(page, 'Title, two buttons');
  await opener.press('Enter');
  await until(() => isFocused(button(page, 'Remove')));
  await page.keyboard.press('Tab');
  assert.ok(await isFocused(button(page, 'Cancel')));
  await page.keyboard.press('Enter');
  await page.getByRole('alertdialog').waitFor({ state: 'detached' });
  await until(() => isFocused(opener));

  await button(page, 'Long message').click();
  const box = await button(page, 'OK').boundingBox();
  assert.ok(box && box.y + box.height < 812);
});

const wide = { viewport: { width: 1440, height: 900 } };
inGallery('the stepper shows what the bag holds, and its limit, in the frame of a wide window', wide, async (page) => {
  const line = (label: string) => page.getByText(label, { exact: true }).locator('..');
  const change = async (label: string) => {
    await line(label).getByRole('button', { expanded: false }).click();
    await plusIsReady(page);
    await line(label).getByRole('button', { expanded: true }).click();
  };
  await change('The bag refuses');
  await toast(page, 'Only 2 left in stock').waitFor();
  await until(async () => (await line('The bag refuses').innerText()).endsWith('\n2'));

  const limited = line('In the bag, at most 5');
  await limited.getByRole('button', { expanded: false }).click();
  await limited.getByText('3', { exact: true }).click();
  await page.keyboard.type('9');
  const [tip, field] = await Promise.all([page.getByRole('tooltip').boundingBox(), limited.boundingBox()]);
  assert.ok(tip && field && tip.x > field.x && tip.x + tip.width < 935 && tip.y < field.y, 'the tip is above it');
  await page.keyboard.press('Enter');
  await until(async () => (await limited.innerText()).endsWith('\n5'));
});

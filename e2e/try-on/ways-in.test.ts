import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { backArrow, button, chosenTab, heading } from '../support/find';
import { journey } from '../support/journey';
import { chosenShade, giveCamera, shade, shutter, wornProducts } from './steps';

/** Selects a wide photo of the album, whose left edge may have its own colour. */
async function pickPhoto(page: Page, colour: string, edge = colour): Promise<void> {
  const png = await page.evaluate<string>(`{
    const canvas = Object.assign(document.createElement('canvas'), { width: 400, height: 200 });
    const pen = canvas.getContext('2d');
    pen.fillStyle = '${colour}';
    pen.fillRect(0, 0, 400, 200);
    pen.fillStyle = '${edge}';
    pen.fillRect(0, 0, 60, 200);
    canvas.toDataURL().split(',')[1];
  }`);
  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), button(page, 'Choose a photo').click()]);
  await chooser.setFiles({ name: 'photo.png', mimeType: 'image/png', buffer: Buffer.from(png, 'base64') });
}

journey(
  'the beauty profile opens a hot look and the landing page, also without a camera, and returns',
  { link: 'BEAUTY_PROFILE', member: 'mei@example.com' },
  async (page) => {
    const tintly = page.getByTestId('tintly-card').last();
    await tintly.getByRole('button', { name: /again/i }).click();
    await button(page, 'Use the model').click();
    await button(page, 'Make-up try-on').click();
    await chosenTab(page, 'Lips').waitFor();
    await backArrow(page).click();

    await page.getByTestId('hot-picks-card').last().getByRole('link').filter({ hasText: 'Peach Morning' }).click();
    await chosenShade(page, /Peach Morning/).waitFor();
    await wornProducts(page).filter({ hasText: '04 Peach' }).waitFor();
    await backArrow(page).click();
    await button(tintly, /again/i).waitFor();
  },
);

journey(
  'a shade is picked at the edge of an album photo; the new layout asks for confirmation before an unsaved look is left',
  { link: 'TINTLY', market: 'sg' },
  async (page) => {
    await button(page, 'Colour picker').click();
    await button(page, 'Use the model').click();
    await pickPhoto(page, '#10E020', '#8C2F39');
    await page.getByRole('img', { name: /colour/i }).click({ position: { x: 20, y: 40 } });
    await button(page, 'Find this shade').click();
    await chosenShade(page, /Mulled Wine/).waitFor();

    await shutter(page).click();
    await button(page, 'Look 01').waitFor();
    await backArrow(page).click();
    await button(page, 'Cancel').click();
    const [download] = await Promise.all([page.waitForEvent('download'), button(page, 'Save').click()]);
    assert.match(download.suggestedFilename(), /\.jpg$/);
    await backArrow(page).click();
    await shade(page, /Cherry/).waitFor();
    await backArrow(page).click();
    await heading(page, 'Colour picker').waitFor();
  },
);

journey('a look is scanned from a photo of the album', { link: 'TINTLY' }, async (page) => {
  await button(page, 'Snap to try').waitFor();
  // The live scan waits for a camera that never opens.
  await giveCamera(page, '#808080');
  await page.evaluate('navigator.mediaDevices.getUserMedia = () => new Promise(() => {}); undefined');
  await button(page, 'Snap to try').click();
  await page.waitForFunction(`Object.keys(localStorage).some((key) => key.includes('SNAP_FIRST_LAUNCH'))`);
  await pickPhoto(page, '#2040C0');
  await button(page, 'Scan again').click();
  await pickPhoto(page, '#D98873');
  await wornProducts(page).filter({ hasText: '04 Peach' }).waitFor();
});

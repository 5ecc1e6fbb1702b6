/*
 * Plays the skin analysis in a browser: selfie or uploaded photo, questions, result, routine and
 * bag, along with refusals, lost requests and ways back. The shared steps come from `run.ts`; the
 * last journey instead follows the web analyser's links. `faults` replace chosen backend answers,
 * and one with `times: 1` strikes once, so that the next attempt shows the recovery. Each step
 * starts on the page where the one before it ended.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { alert, openSignIn } from '../login/sign-in';
import { backArrow, button, heading, reachable, toast } from '../support/find';
import { journey } from '../support/journey';
import { becomes } from '../support/wait';
import { addToBag, agree, answer, choice, runAnalysis, scanPage } from './run';

const link = 'SKIN_ANALYZER';
const resultIsOpen = (page: Page) => page.getByText('Overall', { exact: true }).first().waitFor();

/** Presses the button that opens the gallery, and selects a photo of that size. */
async function pick(page: Page, opener: () => Promise<void>, side: number): Promise<void> {
  // A square cut of the page serves as the photo, so no image file is needed, and its side decides
  // whether the app takes it: 50 is refused, 300 and 320 pass.
  const buffer = await page.screenshot({ clip: { x: 0, y: 0, width: side, height: side } });
  // The wait starts before the press, as a chooser that opened earlier than the wait would be
  // missed.
  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), opener()]);
  await chooser.setFiles({ name: 'me.png', mimeType: 'image/png', buffer });
}

journey(
  'a guest scans, retakes and answers; the analysis is refused once, with its reason, and then opens the result',
  {
    link,
    permissions: ['camera'],
    hasFailures: true,
    faults: [{ match: 'POST */glowscan/analysis', body: { status: { code: 4001, sysMessage: 'No face' } }, times: 1 }],
  },
  async (page, shop) => {
    await page.getByText(/^One selfie and four questions/).waitFor();
    // Not from the start: a web page would replace the analysis.
    await shop.omitOwnNames();
    await agree(page);
    await button(page, 'TAKE SELFIE').click();
    await scanPage(page).getByRole('button', { name: 'Cancel' }).click();
    await button(page, 'TAKE SELFIE').click();
    await scanPage(page).getByRole('button', { name: 'Take the photo' }).click();
    await page.getByText('Ready for analysis').waitFor();
    // `count` does not wait, so it has to follow the text above, which appears once the scan has
    // ended.
    assert.equal(await page.locator('iframe').count(), 0, 'the camera is off');
    await button(page, 'RETAKE SELFIE').click();
    await scanPage(page).getByRole('button', { name: 'Take the photo' }).click();
    await button(page, 'CONTINUE').click();

    // An age of 150 ends up as 99, which the button's label shows further down.
    await answer(page, { age: '150' });
    await toast(page, 'No face').waitFor();
    assert.equal(await alert(page).count(), 0);
    await button(page, 'Your age, 99').waitFor();
    await button(page, 'And we are done…').click();
    await resultIsOpen(page);

    // Going back in the browser does not return to the finished run.
    await page.goBack();
    await choice(page, 'Not sensitive').waitFor();
  },
);

journey(
  'a photo of the gallery is rejected, accepted, replaced and analysed, and its routine bought',
  { link, member: 'arun@example.com' },
  async (page) => {
    const refusal = page.getByText(/^We cannot access the image/);
    // `naturalWidth` is the width of the image file, whatever its size on the screen, so it tells
    // which photo the app holds.
    const width = () =>
      page.getByRole('img', { name: 'Your selfie' }).evaluate((photo: HTMLImageElement) => photo.naturalWidth);
    await agree(page);
    await pick(page, () => button(page, 'UPLOAD SELFIE').click(), 50);
    await refusal.waitFor();
    await button(page, 'OK').click();
    await pick(page, () => button(page, 'UPLOAD SELFIE').click(), 300);
    await becomes(width, 300);

    // A refused replacement must leave the earlier photo in place: the width is still 300 after
    // the attempt with 50.
    await pick(page, () => button(page, 'RETAKE SELFIE').click(), 50);
    await refusal.waitFor();
    await button(page, 'OK').click();
    await becomes(width, 300);
    await pick(page, () => button(page, 'RETAKE SELFIE').click(), 320);
    await becomes(width, 320);

    await button(page, 'CONTINUE').click();
    await answer(page);
    await button(page, 'Download my skin record').click();
    await button(page, 'Recommended Products').click();
    await page.getByTestId('routineProduct').first().click();
    await addToBag(page);
  },
);

journey(
  'without content, camera or questions the shopper can always continue',
  {
    link,
    hasFailures: true,
    faults: [
      { match: 'GET */glowscan/page/*', drop: true },
      { match: 'GET */glowscan/questions*', body: { status: { code: 1000 } }, times: 1 },
    ],
  },
  async (page) => {
    await page.getByText(/^Your skin beauty starts with a selfie/).waitFor();
    await agree(page);
    await button(page, 'TAKE SELFIE').click();
    await page.getByText('Looks like you just denied camera access').waitFor();
    await pick(page, () => reachable(button(page, 'UPLOAD SELFIE')).click(), 300);
    await button(page, 'Try again').click();
    await heading(page, 'What is your gender?').waitFor();

    await backArrow(page).click();
    await heading(page, 'GET STARTED').waitFor();
    // Leaving the guidelines asks for a confirmation, unlike the step back from the questions.
    await backArrow(page).click();
    await button(page, 'Yes').click();
    await heading(page, 'GET STARTED').waitFor({ state: 'detached' });
  },
);

journey('the camera closes with its page, and a late permission opens none', { link }, async (page) => {
  await agree(page);
  // Playwright calls a script's value if it is a function; ending on `undefined` keeps it from
  // calling the new `query`.
  await page.evaluate(`{
    navigator.permissions.query = async () => ({ state: 'granted' });
  }; undefined`);
  // Both ways out must remove the frame and lead back to the guidelines, where the next round
  // presses the button again.
  for (const leave of [() => backArrow(page).click(), () => page.goBack()]) {
    await button(page, 'TAKE SELFIE').click();
    await scanPage(page).getByRole('button', { name: 'Take the photo' }).waitFor();
    await leave();
    await page.locator('iframe').waitFor({ state: 'detached' });
  }

  // The permission now stays pending until the test calls `allow`, which happens after the
  // guidelines are gone.
  await page.evaluate(`{
    navigator.permissions.query = () => new Promise((resolve) => { window.allow = () => resolve({ state: 'granted' }); });
  }; undefined`);
  await button(page, 'TAKE SELFIE').click();
  await backArrow(page).click();
  await button(page, 'Yes').click();
  await heading(page, 'GET STARTED').waitFor({ state: 'detached' });
  await page.evaluate('allow()');
  // Opening the sign-in gives a camera started by the late answer time to appear before the count,
  // which does not wait.
  await openSignIn(page);
  assert.equal(await page.locator('iframe').count(), 0);
});

journey(
  'a result has its texts even if the app started without the catalogue, and a missing routine shows a message',
  {
    link,
    permissions: ['camera'],
    hasFailures: true,
    faults: [
      { match: 'GET */message/list*', body: { status: { code: 1000 } }, times: 1 },
      { match: 'POST */glowscan/routine', body: { status: { code: 1000 } } },
    ],
  },
  async (page) => {
    await runAnalysis(page);
    // Found by its English label, the button also proves that the texts arrived after the failed
    // first request.
    await button(page, 'Discover my routine').click();
    await page.getByText(/^There is no routine for this result/).waitFor();
    await button(page, 'Start Over').click();
    await button(page, 'START SELFIE ANALYSIS').waitFor();
  },
);

journey('the web analyser’s links open the app’s own pages', { link, market: 'ph' }, async (page) => {
  const links = page.frameLocator('iframe').getByRole('link');
  // Until the frame holds a link and has loaded fully, the condition is not met and is polled
  // again; a press before that could be lost.
  await page.waitForFunction(
    `document.querySelector('iframe')?.contentDocument?.querySelector('a') && document.querySelector('iframe').contentDocument.readyState === 'complete'`,
  );
  const name = await links.first().innerText();
  await links.first().click();
  await page.getByText(name).first().waitFor();
  await backArrow(page).click();
  await links.getByText('All skin care').click();
  await heading(page, /^Skin ?care$/i)
    .first()
    .waitFor();
});

import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { signInByPassword } from '../login/sign-in';
import { answer, loseAnswers, paths } from '../support/backend';
import { backArrow, button, heading, toast } from '../support/find';
import { journey } from '../support/journey';
import { until } from '../support/wait';

const link = 'BEAUTY_PROFILE';
const mei = { link, member: 'mei@example.com' };
const section = (page: Page, name: string) => page.getByTestId(`beautyProfile-${name}`);
const option = (page: Page, name: string) => page.getByRole('checkbox', { name, exact: true });
const editConcerns = (page: Page) => section(page, 'myConcerns').getByRole('button', { name: 'Edit' }).click();

journey('a member with every result finds them all, and filters them', mei, async (page) => {
  await button(page, 'Skin type: Combination').waitFor();
  await heading(page, 'BLISSFUL SPRING').waitFor();
  assert.equal(await section(page, 'hueroom').getByRole('img').count(), 3);

  const download = page.waitForEvent('download');
  await button(page, 'Share').click();
  assert.equal((await download).suggestedFilename(), 'beauty-profile.png');

  await button(page, /^Skin score: \d+/).click();
  await page.getByText('Overall').first().waitFor();
  await backArrow(page).click();

  await button(page, 'Skincare routine').click();
  await until(async () => Number((await section(page, 'steps').boundingBox())?.y) < 450);
  await button(page, 'View my routine').waitFor();

  await page.getByRole('radio', { name: 'Make-up' }).click();
  await section(page, 'steps').waitFor({ state: 'detached' });
  await page.goBack();
  await section(page, 'steps').waitFor();
  await page.getByRole('radio', { name: 'Skincare' }).click();
  await section(page, 'hueroom').waitFor({ state: 'detached' });
  await backArrow(page).click();
  await button(page, 'Close').click();
  await page.getByTestId('GlowscanBeautyProfilePage').waitFor({ state: 'detached' });
});

journey('a new member is led to the tests', { link, member: 'dewi@example.com' }, async (page) => {
  await page.getByText('One selfie is all it takes').waitFor();
  await button(page, 'More details').click();
  await page.frameLocator('iframe').getByText('Find your season').waitFor();
  await backArrow(page).click();

  await button(page, 'Skin tone: Find out').click();
  await page.getByTestId('pulsingRing').waitFor();
  await button(page, 'Start, Glowscan skin analysis').click();
  await page.getByTestId('GlowscanBeautyProfilePage').waitFor({ state: 'hidden' });
});

journey('a guest signs in and sees their profile', { link, market: 'sg' }, async (page, shop) => {
  await button(page, 'Sign in now').waitFor();
  const asked = (await paths(shop)).filter((path) => /myConcern|glowscan\/history/.test(path));
  assert.deepEqual(asked, []);
  await button(page, 'Sign in now').click();
  await signInByPassword(page, 'mei@example.com');
  await button(page, 'Skin type: Combination').waitFor();
});

const faults = [{ ...answer('POST */beautyProfile/concerns', {}, 2025), times: 1 }];

journey('concerns are undone, changed, and saved on a retry', { ...mei, faults }, async (page) => {
  await editConcerns(page);
  await option(page, 'Acne').click();
  await button(page, 'Undo').click();
  await option(page, 'Oily').click();
  await button(page, 'Skin type, Oily').click();
  await option(page, 'Oily').waitFor({ state: 'detached' });
  await button(page, 'Save').click();
  await toast(page, 'could not be saved').waitFor();
  await button(page, 'Save').click();
  await section(page, 'myConcerns').getByText('Oily').waitFor();
  assert.doesNotMatch(await section(page, 'myConcerns').innerText(), /Combination|Acne/);
});

journey('concerns whose answers are lost are saved all the same', { ...mei, hasFailures: true }, async (page) => {
  await editConcerns(page);
  await option(page, 'Oily').click();
  await loseAnswers(page, '**/beautyProfile/concerns*', { times: 1 });
  await loseAnswers(page, '**/beautyProfile/page/myConcern*', { times: 1 });
  await button(page, 'Save').click();
  await section(page, 'myConcerns').getByText('Oily').waitFor();
  assert.equal(await toast(page, 'could not be saved').count(), 0);
});

const noConcerns = [
  { ...answer('GET */beautyProfile/page/myConcern', null, 2025), times: 2 },
  { ...answer('GET */beautyProfile/page/myConcernAll', null, 2025), times: 2 },
];

journey('concerns that do not load cannot be overwritten', { ...mei, faults: noConcerns }, async (page) => {
  await editConcerns(page);
  await page.getByTestId('GlowscanBeautyProfilePage').waitFor({ state: 'hidden' });
  await button(page, 'Try again').waitFor();
  assert.equal(await button(page, 'Save').count(), 0);
  // The concerns load, but not yet the available options.
  await button(page, 'Try again').click();
  await button(page, 'Try again').waitFor({ state: 'detached' });
  await button(page, 'Try again').click();
  await option(page, 'Oily').waitFor();
});

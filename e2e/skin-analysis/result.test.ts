import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { answerAlert, registers, signInByPassword } from '../login/sign-in';
import { footer } from '../product-detail/product-page';
import { fill, verify } from '../registration/loyalty-form';
import { NEW_PASSWORD } from '../registration/sign-up';
import { openScreen } from '../support/app-life';
import { backArrow, button, chosenTab, heading, link, tab, tiles, toast } from '../support/find';
import { journey } from '../support/journey';
import type { Shop } from '../support/shop';
import { becomes, until } from '../support/wait';
import { addToBag, agree, answer, choice, runAnalysis, scan } from './run';

const start = { link: 'SKIN_ANALYZER', permissions: ['camera'] };
const member = 'mei@example.com';
const SAVE = 'POST */beautyProfile/userUpdate*';
const shown = (page: Page, testId: string) => page.getByTestId(testId).filter({ visible: true });
const close = (page: Page) => button(page, 'Close').last().click();
const saves = async (shop: Shop) => (await shop.requests()).filter(({ path }) => path.includes('/userUpdate')).length;
const savedNote = (page: Page) => page.getByText('Saved to your beauty profile.', { exact: true });

journey(
  'a result leads through its concerns and the photo to a product in the bag',
  { ...start, member },
  async (page) => {
    await runAnalysis(page);
    await savedNote(page).waitFor();
    await button(page, /^Pores/).click();
    await chosenTab(page, 'Pores').waitFor();
    await button(page, 'See it on my photo').click();
    await link(page, 'Pores').waitFor();
    assert.equal(await link(page, 'Wrinkles').count(), 0);

    await choice(page, 'Acne').click();
    await becomes(() => shown(page, 'acneSpot').count(), 3);
    await choice(page, 'Papules (2)').click();
    await becomes(() => shown(page, 'acneSpot').count(), 2);
    await choice(page, 'Overall').click();
    await link(page, 'Wrinkles').click();
    await chosenTab(page, 'Wrinkles').waitFor();
    // The same concern opens its tab again, after another one.
    await tab(page, 'Pores').click();
    await button(page, 'See it on my photo').click();
    await choice(page, 'Overall').click();
    await link(page, 'Wrinkles').click();
    await chosenTab(page, 'Wrinkles').waitFor();

    // The products are still there after returning from the photo.
    await link(page, /Learn more$/)
      .first()
      .click();
    await addToBag(page);
  },
);

journey(
  'the report is saved, and the routine is sent and bought',
  { ...start, hasFailures: true },
  async (page, shop) => {
    await runAnalysis(page);
    await button(page, 'Download my skin record').click();
    const download = page.waitForEvent('download');
    await button(page, 'Save as picture').click();
    assert.equal((await download).suggestedFilename(), 'glowscan-report.png');

    await button(page, 'Recommended Products').click();
    await link(page, 'Shop serums').click();
    await tiles(page).first().waitFor();
    await backArrow(page).click();
    await tab(page, 'Night').click();
    await chosenTab(page, 'Night').waitFor();
    await button(page, 'Email me my routine').click();
    const address = page.getByRole('textbox', { name: 'Email' });
    await address.fill('me@example');
    await button(page, 'Send').click();
    await answerAlert(page, 'Incorrect email format');
    await address.fill('me@example.com');
    await shop.fail({ match: 'POST */glowscan/email*', status: 400, times: 1 });
    await button(page, 'Send').click();
    await answerAlert(page, 'Email service not available');
    await button(page, 'Email me my routine').click();
    await button(page, 'Send').click();
    await toast(page, 'Your routine is on its way.').waitFor();

    await button(page, 'Shop skin care').click();
    await button(page, 'Shop skin care').waitFor({ state: 'hidden' });
    await backArrow(page).click();
    await shown(page, 'routineProduct').last().click();
    await addToBag(page);
  },
);

/** From a result, through the beauty profile. */
async function openHistory(page: Page) {
  await link(page, /View profile/).click();
  await page.getByText('Check History').click();
}

async function signInFromResult(page: Page) {
  await runAnalysis(page, { age: '58', skinType: 'Dry' });
  const score = await shown(page, 'overallScore').innerText();
  await link(page, /Sign in now/).click();
  await signInByPassword(page, member);
  return score;
}

journey('a guest’s result is kept after signing in', { ...start, market: 'sg' }, async (page, shop) => {
  const score = await signInFromResult(page);
  await savedNote(page).waitFor();
  assert.equal(await shown(page, 'overallScore').innerText(), score);
  await tab(page, 'Pores').click();
  await shown(page, 'careProduct').first().waitFor();
  assert.equal(await saves(shop), 1);

  await openHistory(page);
  await becomes(() => shown(page, 'pastAnalysis').count(), 4);
  assert.equal(Number.parseInt(await shown(page, 'pastAnalysis').first().innerText(), 10), Number.parseInt(score, 10));
});

journey(
  'a guest’s result is kept after signing in on a product’s page',
  { ...start, market: 'sg' },
  async (page, shop) => {
    await runAnalysis(page);
    await tab(page, 'Pores').click();
    await shown(page, 'careProduct').first().click();
    await button(footer(page), 'Add to wish list').click();
    await signInByPassword(page, member);
    await button(footer(page), 'Remove from wish list').waitFor();
    await backArrow(page).click();
    await savedNote(page).waitFor();
    assert.equal(await saves(shop), 1);
  },
);

journey(
  'a result that the backend refuses to save does not show as saved, and stays open',
  { ...start, market: 'sg', hasFailures: true, faults: [{ match: SAVE, status: 400 }] },
  async (page) => {
    await signInFromResult(page);
    await answerAlert(page, 'That did not work', 'OK');
    await chosenTab(page, 'Overall').waitFor();
    assert.equal(await savedNote(page).count(), 0);
  },
);

for (const next of ['Continue shopping', 'Complete your profile']) {
  journey(
    `the result of a guest who becomes a member in Hong Kong is saved, with “${next}” as the next step`,
    start,
    async (page, shop) => {
      await runAnalysis(page);
      await link(page, /Sign in now/).click();
      await registers(page).getByTestId('buttonSignUp').click();
      const form = page.getByTestId('SignUp_HK');
      const email = 'lin@example.com';
      const person = { firstName: 'Lin', lastName: 'Ho', email, password: NEW_PASSWORD, confirmPassword: NEW_PASSWORD };
      await fill(form, { ...person, mobileNumber: '61110000' });
      await form.getByTestId('terms').click();
      await verify(form, shop, '61110000');
      await button(page, 'Next').click();
      await button(page, next).click();
      await (next === 'Continue shopping' ? savedNote(page) : page.getByTestId('MyAccountDetail')).waitFor();
      await becomes(() => saves(shop), 1);
    },
  );
}

journey('a past result and a later run never show data of each other', { ...start, member }, async (page) => {
  await runAnalysis(page, { age: '58', skinType: 'Dry' });
  const score = await shown(page, 'overallScore').innerText();
  await openHistory(page);
  await shown(page, 'pastAnalysis').last().dblclick();
  await chosenTab(page, 'Overall').waitFor();
  assert.notEqual(await shown(page, 'overallScore').innerText(), score);
  const ofTheRun = page.getByRole('img', { name: 'Your selfie' }).or(button(page, /routine|my photo|Recommended/));
  assert.equal(await ofTheRun.count(), 0);
  await button(page, 'Download my skin record').click();
  await heading(page, 'Your Glowscan Report').waitFor();
  assert.equal(await ofTheRun.count(), 0);

  await close(page);
  await backArrow(page).click();
  await button(page, 'Start Over').waitFor();
  await backArrow(page).click();
  await button(page, 'Start Over').waitFor({ state: 'hidden' });
  // The back arrow of the profile leads to the home page.
  await page.goBack();
  await button(page, 'Discover my routine').click();
  await shown(page, 'routineProduct').first().waitFor();
});

journey(
  'a second analysis sends new requests, and its result waits while another page covers the run',
  { ...start, member },
  async (page) => {
    await runAnalysis(page);
    await openHistory(page);
    await button(page, 'Start Over').click();
    await agree(page);
    await scan(page);
    await heading(page, 'What is your gender?').waitFor();
    await answer(page);

    const bar = page.getByRole('progressbar', { name: 'Analysing your skin', includeHidden: true }).last();
    await bar.waitFor();
    await openScreen(page, 'My-account|Setting', undefined, 'push');
    await heading(page, 'Settings').waitFor();
    await becomes(() => bar.locator('div').getAttribute('style'), 'transform: scaleX(1);');
    await page.goBack();
    await chosenTab(page, 'Overall').waitFor();
  },
);

journey(
  'members with the same concern show what they buy',
  { link: 'BEAUTY_PROFILE', member, hasFailures: true },
  async (page, shop) => {
    await shop.fail({ match: 'GET */concerns/*/products*', status: 400, times: 1 });
    await link(page, /people buy/)
      .first()
      .click();
    await button(page, /try again/i).click();
    await heading(page, /^\d+ people buy \w/).waitFor();
    await heading(page, 'Other recommendations').waitFor();
    await until(async () => (await shown(page, 'podiumProduct').count()) === 3);
    await shown(page, 'podiumProduct').first().click();
    await addToBag(page);
  },
);

import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { answer } from '../support/backend';
import { backArrow, button, heading, tab } from '../support/find';
import { journey } from '../support/journey';

const mei = { member: 'mei@example.com' };
const profile = (page: Page) => page.getByTestId('GlowscanBeautyProfilePage');
const steps = (page: Page) => page.getByTestId('GlowscanBeautyProfileGlowscanRoutinePage');

journey('a guest takes the tour once, and reads the basic steps', {}, async (page) => {
  await tab(page, 'Beauty').click();
  await button(page, 'Your Beauty Profile').click();
  await button(page, 'Next').click();
  await button(page, 'How it works').click();
  await page.frameLocator('iframe').getByText('Picks made for you').waitFor();
  await backArrow(page).click();
  await heading(page, 'It starts with a selfie').waitFor();
  await button(page, 'Skip').click();
  await page.getByRole('img', { name: 'Every test is one tap away' }).waitFor();
  for (let slide = 1; slide < 5; slide++) await button(page, 'Next').click();
  await button(page, 'Got it').click();

  await button(page, 'More').click();
  await page.getByText('advice that fits your own skin').waitFor();
  await button(page, 'Close').click();
  await button(page, 'Your Beauty Profile').click();
  await button(page, 'Skincare routine').click();
  await page.getByText('Massage onto damp skin').waitFor();
  await button(page, 'Start Glowscan Lab').click();
  await steps(page).waitFor({ state: 'hidden' });
});

const noSlides = [answer('GET */beautyProfile/tutorialPage', [])];

journey(
  'a member goes from her results to their products, without slides',
  { ...mei, faults: noSlides },
  async (page) => {
    await tab(page, 'Beauty').click();
    await page.getByTestId('beautyResult-seasonal').getByText('Blissful Spring').waitFor();
    for (const service of ['glowscan', 'foundation', 'tintly', 'seasonal']) {
      await page.getByTestId(`beautyResult-${service}`).getByRole('link').first().waitFor();
    }
    await page.getByTestId('BeautyProfileModule').getByRole('button', { name: 'View', exact: true }).click();

    await button(page, 'Skin type: Combination').click();
    await page.getByText('Your forehead and nose shine').waitFor();
    await page.keyboard.press('Escape');
    await page.getByRole('dialog').waitFor({ state: 'detached' });

    const lab = page.getByTestId('beautyProfile-glowscanLab');
    await lab.getByRole('link', { name: /^Pores \d+ people buy Serums/ }).click();
    await profile(page).waitFor({ state: 'hidden' });
    await backArrow(page).click();

    await button(page, 'View my routine').click();
    await steps(page)
      .getByRole('link', { name: /Cleanse/ })
      .waitFor();
    assert.equal(await steps(page).getByRole('link').count(), 3);
    await steps(page).getByRole('button', { name: 'Tone' }).click();
    await button(page, /Add to bag/i)
      .first()
      .waitFor();
  },
);

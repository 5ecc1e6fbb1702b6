import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { answer } from '../support/backend';
import { backArrow, button, chosenTab, heading, link, tab, toast } from '../support/find';
import { journey } from '../support/journey';
import { giveCamera, shutter } from '../try-on/steps';

const mei = { member: 'mei@example.com' };
const profile = (page: Page) => page.getByTestId('GlowscanBeautyProfilePage');
const card = (page: Page) => page.getByTestId('BeautyProfileModule');
const lab = (page: Page) => page.getByTestId('beautyProfile-glowscanLab');
const steps = (page: Page) => page.getByTestId('GlowscanBeautyProfileGlowscanRoutinePage');

const noSlides = [answer('GET */beautyProfile/tutorialPage', [])];

journey(
  'a member opens the products of their results, without the introduction',
  { ...mei, faults: noSlides },
  async (page) => {
    await tab(page, 'Beauty').click();
    await page.getByTestId('beautyResult-seasonal').getByText('Blissful Spring').waitFor();
    for (const service of ['glowscan', 'foundation', 'tintly', 'seasonal']) {
      await page.getByTestId(`beautyResult-${service}`).getByRole('link').first().waitFor();
    }
    await button(card(page), 'View').click();

    await button(page, 'Skin tone: Medium').click();
    await page.getByRole('dialog').getByText('Medium').waitFor();
    await page.keyboard.press('Escape');
    await page.getByRole('dialog').waitFor({ state: 'detached' });

    await button(page, 'Skin type: Combination').click();
    await page.getByText('Your forehead and nose shine').waitFor();
    await page.keyboard.press('Escape');
    await page.getByRole('dialog').waitFor({ state: 'detached' });

    await button(lab(page), /^Pores\s*\d/).click();
    await page.getByTestId('careProduct').first().waitFor();
    // The strip has scrolled to the tab, which starts off screen.
    const tabPlace = await chosenTab(page, 'Pores').boundingBox();
    assert.ok(tabPlace && tabPlace.x + tabPlace.width <= 375);
    await backArrow(page).click();

    await lab(page)
      .getByRole('link', { name: /^Pores \d+ people buy serums/ })
      .click();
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

  await link(page, 'More').click();
  await page.getByText('advice that fits your own skin').waitFor();
  await button(page, 'Close').click();
  await button(page, 'Your Beauty Profile').click();
  await button(page, 'Skincare routine').click();
  await page.getByText('Massage onto damp skin').waitFor();
  await button(page, 'Start Glowscan Lab').click();
  await steps(page).waitFor({ state: 'hidden' });
});

journey('each banner of the card opens its service', {}, async (page) => {
  await tab(page, 'Beauty').click();
  await button(card(page), 'Find your season').click();
  await page.frameLocator('iframe').getByText('Find your season').waitFor();
  await backArrow(page).click();

  await button(card(page), 'Analyse your skin').click();
  await heading(page, 'GLOWSCAN LAB').waitFor();
  await button(page, 'Close').click();

  await button(card(page), 'Find your shade').click();
  await card(page).waitFor({ state: 'hidden' });
  await backArrow(page).click();

  await button(card(page), 'Try on a colour').click();
  await button(page, 'Use the model').click();
  await button(page, 'Make-up try-on').waitFor();
});

journey(
  'a try-on whose code does not load shows an error, and opens at the next press',
  { hasFailures: true },
  async (page) => {
    await tab(page, 'Beauty').click();
    await button(card(page), 'Try on a colour').waitFor();
    // Wait until the scripts of the home page have loaded.
    await page.waitForLoadState('networkidle');
    await page.route('**/*.js', (route) => route.abort());
    await button(card(page), 'Try on a colour').click();
    await toast(page, 'check your connection').waitFor();
    await page.unroute('**/*.js');
    await button(card(page), 'Try on a colour').click();
    await button(page, 'Use the model').click();
    await button(page, 'Make-up try-on').waitFor();
  },
);

const oneResult = answer('GET */beautyProfile/page/homepage', {
  foundation: { lastUpdated: '12/01/2026' },
  glowscan: {},
  tintly: {},
});

journey(
  'a member with one result is invited to the other services',
  { member: 'dewi@example.com', faults: [oneResult, ...noSlides] },
  async (page) => {
    await tab(page, 'Beauty').click();
    await page.getByTestId('beautyResult-foundation').getByText('- -').waitFor();
    await giveCamera(page, '#DFB38E');
    await button(card(page), 'Start, Try on a colour').click();
    await shutter(page).waitFor();
    await backArrow(page).click();

    await button(card(page), 'View').click();
    // The tooltip disappears after some seconds, which a busy machine might need for one press.
    await page.evaluate(`{
      const wait = setTimeout;
      window.setTimeout = (work, time, ...values) => wait(work, time >= 5000 ? time * 30 : time, ...values);
    }; undefined`);
    await button(page, 'About your profile').click();
    await button(page, 'See how it works').click();
    await page.frameLocator('iframe').getByText('Picks made for you').waitFor();
    await backArrow(page).click();
    await profile(page).click({ position: { x: 20, y: 400 } });
    await button(page, 'See how it works').waitFor({ state: 'detached' });

    await button(lab(page), 'Analyse my skin').click();
    await heading(page, 'GLOWSCAN LAB').waitFor();
  },
);

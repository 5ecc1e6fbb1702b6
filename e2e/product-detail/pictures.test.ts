import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { button, heading, link } from '../support/find';
import { journey } from '../support/journey';
import { becomes, until } from '../support/wait';
import { productLink, productPage } from './product-page';

const withVideo = { link: productLink('400440'), market: 'sg' } as const;

const turnTo = (page: Page, picture: number) =>
  page
    .getByTestId('viewPageIndicator')
    .filter({ visible: true })
    .first()
    .getByRole('button')
    .nth(picture - 1)
    .click();
const tutorial = (page: Page) => page.getByTestId('viewTutorialEnlarge');
const zoomed = (page: Page, picture: number) => page.getByTestId('zoomed').nth(picture - 1);
const isEnlarged = async (page: Page, picture: number) =>
  ((await zoomed(page, picture).boundingBox())?.width ?? 0) > 500;

journey('the viewer opens at the pressed picture, zooms, and explains that once', withVideo, async (page) => {
  await turnTo(page, 2);
  await productPage(page).getByTestId('viewPageIndicator').first().locator('[aria-current]:nth-child(2)').waitFor();
  await button(page, 'Enlarge the picture').click();
  await heading(page, '2 / 4').waitFor();
  await tutorial(page).click();
  await becomes(async () => (await zoomed(page, 2).boundingBox())?.x, 0);

  await page.mouse.dblclick(187, 400);
  await until(() => isEnlarged(page, 2));
  await turnTo(page, 3);
  await heading(page, '3 / 4').waitFor();
  await becomes(() => isEnlarged(page, 2), false);

  await button(page, 'Close').click();
  await button(page, 'Enlarge the picture').click();
  await zoomed(page, 2).waitFor();
  assert.equal(await tutorial(page).count(), 0);
});

journey('two fingers enlarge a picture', { ...withVideo, hasTouch: true }, async (page) => {
  await button(page, 'Enlarge the picture').click();
  await tutorial(page).click();
  const device = await page.context().newCDPSession(page);
  const fingers = (apart: number) => [-1, 1].map((side, id) => ({ id, x: 187 + side * apart, y: 400 }));
  await device.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: fingers(20) });
  for (const apart of [40, 60, 80, 100, 120, 140, 160]) {
    await device.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints: fingers(apart) });
  }
  await device.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  await until(() => isEnlarged(page, 1));
  await heading(page, '1 / 4').waitFor();
});

journey('a video plays only while it is on screen', withVideo, async (page) => {
  const video = page.getByTestId('video');
  const state = () =>
    video.evaluate(({ paused, currentTime }: HTMLVideoElement) => ({ paused, hasRun: currentTime > 0 }));
  await turnTo(page, 4);
  await button(page, 'Play the video').click();
  await tutorial(page).click();
  await until(async () => (await state()).hasRun);
  // The video is short: it must not stop merely because it has ended.
  await video.evaluate((element: HTMLVideoElement) => {
    element.loop = true;
    return element.play();
  });
  await turnTo(page, 3);
  await becomes(async () => (await state()).paused, true);
});

journey(
  'the live stream that sells the product opens from its picture',
  { link: productLink('400020'), member: 'mei@example.com' },
  async (page) => {
    await link(page, /^LIVE/).click();
    await page.getByTestId('Live').waitFor();
  },
);

import type { Page } from 'playwright-core';
import { button } from '../support/find';

export const shutter = (page: Page) => button(page, 'Take a photo');
export const shade = (page: Page, name: RegExp) => page.getByRole('radio', { name }).first();
export const chosenShade = (page: Page, name: RegExp) => page.getByRole('radio', { name, checked: true });
export const wornProducts = (page: Page) => page.getByTestId('worn-products').getByRole('link');

/** Gives the browser a camera that sees one colour, and counts the streams that are still running. */
export async function giveCamera(page: Page, colour: string): Promise<void> {
  await page.evaluate(`{
    window.colourInView = '${colour}';
    window.streams = [];
    navigator.permissions.query = async () => ({ state: 'granted' });
    navigator.mediaDevices.getUserMedia = async () => {
      const canvas = Object.assign(document.createElement('canvas'), { width: 120, height: 160 });
      const pen = canvas.getContext('2d');
      setInterval(() => {
        pen.fillStyle = colourInView;
        pen.fillRect(0, 0, 120, 160);
      }, 100);
      streams.push(canvas.captureStream());
      return streams.at(-1);
    };
  }; undefined`);
}

export const camerasOn = (page: Page, count: number) =>
  page.waitForFunction(`streams.filter((stream) => stream.active).length === ${count}`);

/** Waits until the red, green and blue values at a position of the engine's picture meet a condition. */
export const pictureAt = (page: Page, x: number, y: number, condition: string) =>
  page.waitForFunction(`{
    const view = document.querySelector('[data-testid=try-on-view]');
    const [r, g, b, a] = view?.getContext('2d').getImageData(${2 * x}, ${2 * y}, 1, 1).data ?? [];
    a > 0 && ${condition};
  }`);

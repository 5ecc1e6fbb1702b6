import type { Page } from 'playwright-core';
import type { Letter } from '../../backend/accounts/outbox';
import type { Shop } from '../support/shop';

/** From now on, whoever asks for a file gets a photo. */
export async function offerPhoto(page: Page): Promise<void> {
  const buffer = await page.screenshot({ clip: { x: 0, y: 0, width: 300, height: 300 } });
  page.on('filechooser', (chooser) => chooser.setFiles({ name: 'photo.png', mimeType: 'image/png', buffer }));
}

export async function lettersOf(shop: Shop): Promise<string[]> {
  const letters = (await (await fetch(`${shop.url}/__control/outbox`)).json()) as Letter[];
  return letters.map(({ to, text }) => `${to}: ${text}`);
}

export const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });

/** From now on, addresses that the app would open in the browser are recorded instead. */
export async function watchOpened(page: Page): Promise<() => Promise<string[]>> {
  await page.evaluate('window.opened = []; window.open = (address) => void opened.push(address); undefined');
  return () => page.evaluate('opened');
}

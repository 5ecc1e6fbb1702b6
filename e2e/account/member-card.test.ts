import assert from 'node:assert/strict';
import { readFileSync } from 'node:fs';
import type { Page } from 'playwright-core';
import { prepareZXingModule, readBarcodes } from 'zxing-wasm/reader';
import { accountTab } from '../login/sign-in';
import { button } from '../support/find';
import { beforeTheApp, journey } from '../support/journey';
import { becomes } from '../support/wait';

const engine = readFileSync('node_modules/zxing-wasm/dist/reader/zxing_reader.wasm');
prepareZXingModule({ overrides: { wasmBinary: new Uint8Array(engine).buffer } });

/** The code that a scanner in front of the screen reads. */
async function scan(page: Page): Promise<string[]> {
  const codes = await readBarcodes(await page.screenshot());
  return codes.map(({ format, text }) => `${format} ${text}`).sort();
}

async function showCard(page: Page, number: string): Promise<void> {
  await page.getByTestId('myAccountBtnShowCard').click();
  await becomes(() => scan(page), [`Code128 ${number}`, `QRCode ${number}`]);
}

journey(
  'a scanner reads both codes on a small screen, with the prefix of Taiwan',
  { market: 'tw', member: 'mei@example.com', viewport: { width: 320, height: 640 }, deviceScaleFactor: 2 },
  async (page) => {
    await accountTab(page).click();
    await showCard(page, '993993200001001');
  },
);

journey(
  'who opens the card while the app starts sees the one that has replaced theirs',
  { market: 'sg', member: 'mei@example.com', path: beforeTheApp },
  async (page, shop) => {
    await page.route('**/users/current?*', async (route) => {
      const response = await route.fetch();
      const { loyaltyInformation, ...profile } = await response.json();
      const replaced = { ...loyaltyInformation, cardNumber: '993300000009' };
      await route.fulfill({ response, json: { ...profile, loyaltyInformation: replaced } });
    });
    await shop.fail({ match: '*/appConfig/*', delayMs: 3000 });
    await page.goto(shop.url);
    await button(page, /^Show\s+member card/).click();
    await page.getByText('993300000009', { exact: true }).waitFor();
  },
);

journey(
  'a senior citizen in the Philippines sees her status and the partner’s card',
  { market: 'ph', member: 'senior@example.com' },
  async (page) => {
    await accountTab(page).click();
    const tab = page.getByTestId('Account');
    await tab.getByText(/\bSC\b/).waitFor();
    assert.equal(await tab.getByText(/SMAC/).count(), 1);
  },
);

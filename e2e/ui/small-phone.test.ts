import assert from 'node:assert/strict';
import type { Locator } from 'playwright-core';
import { goods, mei, openBag } from '../bag/bag';
import { beforeTheApp, journey } from '../support/journey';

const smallPhone = { member: mei, viewport: { width: 320, height: 640 } };

/** The words that continue on another line because they are wider than their place, or that an ellipsis cuts. */
const brokenWords = (place: Locator): Promise<string[]> =>
  place.evaluate((element) => {
    const found: string[] = [];
    const texts = document.createTreeWalker(element, NodeFilter.SHOW_TEXT);
    while (texts.nextNode()) {
      const text = texts.currentNode as Text;
      for (const { 0: word, index } of text.data.matchAll(/\p{L}+/gu)) {
        const range = document.createRange();
        range.setStart(text, index);
        range.setEnd(text, index + word.length);
        const lines = new Set([...range.getClientRects()].map(({ top }) => Math.round(top)));
        if (lines.size > 1) found.push(word);
      }
    }
    return found;
  });

journey(
  "the account's menu breaks no word on a small phone",
  { ...smallPhone, market: 'id', language: 'id-ID', link: 'ACCOUNT' },
  async (page) => {
    await page.getByRole('button', { name: 'Ketentuan Penggunaan' }).waitFor();
    assert.deepEqual(await brokenWords(page.getByTestId('Account')), []);
  },
);

journey(
  'the delivery options of the bag show their whole names on a small phone',
  { ...smallPhone, path: beforeTheApp },
  async (page, shop) => {
    await openBag(page, shop, { lines: [[goods.plain[0], 1]] });
    const options = page.getByRole('radiogroup', { name: 'Delivery method' });
    await options.getByRole('radio', { name: 'Cross-border delivery' }).waitFor();
    assert.deepEqual(await brokenWords(options), []);
  },
);

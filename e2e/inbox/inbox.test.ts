import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { mei } from '../bag/bag';
import { backArrow, button, heading } from '../support/find';
import { journey } from '../support/journey';
import { becomes } from '../support/wait';

const list = (page: Page) => page.getByTestId('inboxViewMessage');
const unread = (page: Page) => list(page).getByRole('button', { name: /^Unread/ });
const row = (page: Page, title: string) => list(page).getByRole('button', { name: title });
const counter = (page: Page) => page.getByTestId('myAccountViewInbox');

journey(
  'messages are loaded page by page, an invitation opens the review, and the count is updated',
  { member: mei, link: 'ACCOUNT', hasFailures: true },
  async (page, shop) => {
    await counter(page).getByText('4', { exact: true }).waitFor();
    await shop.fail({ match: 'POST */inbox/list*', status: 400, times: 1 });
    await counter(page).click();
    await button(page, /try again/i).click();
    await becomes(() => unread(page).count(), 4);

    await row(page, 'Glow week is here').click();
    // The app takes presses once the message is marked. Those inside a frame don't wait for that.
    await heading(page, 'Glow week is here').click({ trial: true });
    await page.getByTestId('inboxTextBody').contentFrame().getByText('Find out more').click();
    await heading(page, 'Glow week').first().waitFor();
    await backArrow(page).click();
    await backArrow(page).click();
    await becomes(() => unread(page).count(), 3);

    await row(page, 'How did you like it?').click();
    await heading(page, /review/i).waitFor();
    await backArrow(page).click();
    await becomes(() => unread(page).count(), 2);

    await row(page, 'Baby week').scrollIntoViewIfNeeded();
    await row(page, 'Welcome to the club').waitFor();
    assert.equal(await list(page).getByRole('button').count(), 12);
    await backArrow(page).click();
    await counter(page).getByText('2', { exact: true }).waitFor();
  },
);

journey(
  'a gift message opens the card, and the card is added to the wallet',
  { member: mei, market: 'tw', link: 'INBOX' },
  async (page) => {
    await list(page).getByRole('button').first().click();
    await button(page, '立即領取').click();
    await page.getByText('6280000000000003').waitFor();
    await button(page, '加入我的錢包').click();
    await button(page, '同意條款').click();
    await page.getByTestId('wallet-card-6280000000000003').waitFor();
  },
);

const newsletter = `<style>.page { min-height: calc(100vh - 20px) } .page p { font-size: 4vh }</style>
<table class="page" width="100%"><tr><td><table width="600"><tr><td width="600"><p>Summer is here</p></td></tr>
<tr><td align="right">SUN-2026</td></tr></table></td></tr></table>`;
const cells = (text: string) => Array.from({ length: 9 }, (_, at) => `<td>${text}&nbsp;${at + 1}</td>`).join('');
const letter = (id: number, title: string, content: string) => ({ id, title, content, status: 'read' });
const letters = [
  letter(1, 'Newsletter', newsletter),
  letter(2, 'Sizes', `<table><tr>${cells('Measure')}</tr></table>`),
];

journey(
  'a newsletter is narrowed to the screen, and a wide table can be swiped',
  {
    member: mei,
    link: 'INBOX',
    faults: [{ match: 'POST */inbox/list*', status: 200, body: { status: { code: 1000 }, data: letters }, times: 1 }],
  },
  async (page) => {
    const frame = page.getByTestId('inboxTextBody');
    const body = frame.contentFrame().locator('body');
    const endOf = async (text: string) => {
      const box = await frame.contentFrame().getByText(text).boundingBox();
      return (box?.x ?? Number.NaN) + (box?.width ?? 0);
    };
    await row(page, 'Newsletter').click();
    await becomes(async () => (await endOf('SUN-2026')) <= 375, true);
    // The frame is as high as its content, and stays so.
    const height = await body.evaluate((element) => element.clientHeight);
    assert.ok(height < 250, `${height} pixels`);
    await backArrow(page).click();

    await row(page, 'Sizes').click();
    await becomes(async () => (await endOf('Measure 9')) > 375, true);
    await body.hover();
    await page.mouse.wheel(900, 0);
    await becomes(async () => (await endOf('Measure 9')) <= 375, true);
  },
);

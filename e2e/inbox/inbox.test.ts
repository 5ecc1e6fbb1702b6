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

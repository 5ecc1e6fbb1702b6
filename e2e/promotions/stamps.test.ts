import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { mei } from '../bag/bag';
import { accountTab, signInByPassword } from '../login/sign-in';
import { backArrow, button, heading, link, tab, tiles } from '../support/find';
import { journey } from '../support/journey';
import { becomes } from '../support/wait';

const campaigns = (page: Page) => page.getByTestId('stamp-campaigns');
const history = (page: Page) => page.getByTestId('stamp-history');
const movements = (page: Page) => history(page).getByTestId('stamp-movement');

journey(
  'a member looks at the campaigns, a stamp card and the history',
  { member: mei, hasFailures: true },
  async (page, shop) => {
    await accountTab(page).click();
    await button(page, /^E-stamps/).click();
    await heading(campaigns(page), 'All campaigns (4)').waitFor();
    assert.ok(await link(campaigns(page), /Redeeming has ended/).isDisabled());
    await link(campaigns(page), /Travel bag stamps, stamps collected: 7$/)
      .first()
      .click();
    await becomes(() => page.getByTestId('stamp-grid').textContent(), '89101112');
    await button(page, 'About this campaign').click();
    await button(page.getByTestId('stamp-detail'), 'See products').waitFor();
    await backArrow(page).click();
    await button(page.getByTestId('stamp-card'), 'Back').click();

    const answer = page.waitForResponse((one) => one.url().includes('filter=in'));
    await button(campaigns(page), 'History').click();
    const [newest] = (await (await answer).json()).results;
    const inHongKong = { timeZone: 'Asia/Hong_Kong', hour: '2-digit', minute: '2-digit' } as const;
    const time = new Date(newest.transactionDate).toLocaleTimeString('en-GB', inHongKong);
    await movements(page).first().getByText(time).waitFor();
    await becomes(() => movements(page).count(), 2);
    await tab(history(page), 'Redeemed').click();
    await history(page).getByText('Nothing to show for this campaign yet.').waitFor();
    await button(history(page), /Travel bag/).click();
    await page
      .getByRole('dialog')
      .getByText(/Mug set/)
      .click();
    await history(page).getByText('20 stamps', { exact: true }).waitFor();
    await tab(history(page), 'Earned').click();
    await becomes(() => movements(page).count(), 10);
    await shop.fail({ match: 'GET */estamp*', status: 400, times: 1 });
    await movements(page).last().scrollIntoViewIfNeeded();
    await page.mouse.move(180, 500);
    await page.mouse.wheel(0, 2000);
    await button(history(page), 'Try again').click();
    await becomes(() => movements(page).count(), 14);
  },
);

journey('a stamp card of the account opens its campaign at once, and only once', { member: mei }, async (page) => {
  await accountTab(page).click();
  await button(page, /towel/i).click();
  const detail = page.getByTestId('stamp-detail');
  await detail.getByText('Collecting has ended').waitFor();
  await button(detail, 'See products').click();
  await becomes(() => tiles(page).count(), 1);
  await backArrow(page).click();
  await button(detail, 'Back').click();
  await heading(campaigns(page), 'Your stamps').waitFor();
});

journey(
  'a guest who signs in from the campaigns sees the stamps',
  { market: 'sg', link: 'DEBUGVIEW/EStampMainPage' },
  async (page) => {
    await button(campaigns(page), 'Sign in').click();
    await signInByPassword(page, mei);
    await link(campaigns(page), /Travel bag stamps, stamps collected: 7$/)
      .first()
      .waitFor();
    assert.equal(await button(campaigns(page), 'Sign in').count(), 0);
  },
);

journey(
  'the history offers a guest the sign-in, and loads the campaigns itself',
  { market: 'sg', link: 'DEBUGVIEW/EStampHistoryPage', hasFailures: true },
  async (page, shop) => {
    await history(page).getByText('Sign in to see your stamps.').waitFor();
    await shop.fail({ match: 'GET */estampCampaigns*', status: 400, times: 1 });
    await button(history(page), 'Sign in').click();
    await signInByPassword(page, mei);
    await button(history(page), 'Try again').click();
    await becomes(() => movements(page).count(), 2);
  },
);

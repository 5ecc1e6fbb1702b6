import type { Page } from 'playwright-core';
import { accountTab } from '../login/sign-in';
import { button, heading } from '../support/find';
import { journey } from '../support/journey';

/** Presses each entry, waits for the title of its page, and returns by the browser's back button. */
async function visit(page: Page, entries: [name: string | RegExp, title: string][]): Promise<void> {
  await accountTab(page).click();
  for (const [name, title] of entries) {
    await button(page.getByTestId('Account'), name).click();
    await heading(page, title).first().waitFor();
    await page.goBack();
    await accountTab(page).waitFor();
  }
}

journey('the entries of a card member lead to their pages', { market: 'my', member: 'mei@example.com' }, (page) =>
  visit(page, [
    [/^Coupons, /, 'Coupons and vouchers'],
    [/^Wish list, /, 'Wish list'],
    [/Points, worth/, 'Points and history'],
    ['Order history', 'My orders'],
    ['Order again', 'Order again'],
    [/^Reviews/, 'Reviews'],
    [/^Redemption centre/, 'Redemption centre'],
    [/^E-stamps/, 'E-stamps'],
    ['Offers', 'Offers'],
    ['Store locator', 'Store locator'],
    ['Store services', 'Store services'],
    ['Blog', 'Blog'],
    ['Latest catalogue', 'Latest catalogue'],
    ['Invite friends', 'Invite friends'],
    ['FAQ', 'FAQ'],
    ['About Tolvary', 'About Tolvary'],
    ['Terms of use', 'Terms of use'],
    ['Privacy policy', 'Privacy policy'],
  ]),
);

journey('Taiwan adds its wallet, receipts and favourite stores', { market: 'tw', member: 'mei@example.com' }, (page) =>
  visit(page, [
    ['電子錢包', '電子錢包'],
    ['Tolvary Pay', 'Tolvary Pay'],
    ['儲值卡與禮物卡', '儲值卡與禮物卡'],
    ['常用門市', '門市查詢'],
    ['電子收據', '電子收據'],
  ]),
);

import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { bagLines, bagTab, mei } from '../bag/bag';
import { checkoutTotal, goToCheckout } from '../checkout/checkout';
import {
  accountTab,
  answerAlert,
  greeting,
  openSettings,
  openSignIn,
  signInByPassword,
  signOut,
  traces,
} from '../login/sign-in';
import { orderLines } from '../orders/orders';
import { thankYou } from '../payment/gateway';
import { setClock } from '../support/backend';
import { button, link, tiles, toast } from '../support/find';
import { journey } from '../support/journey';
import { codeSentTo } from '../support/outbox';
import type { Shop } from '../support/shop';
import { becomes } from '../support/wait';
import { openOrder, review, sendBack } from './after-the-order';
import {
  addToBag,
  beginShopping,
  findProduct,
  giveFirstAddress,
  orderByCard,
  realBackend,
  register,
  useCoupon,
} from './steps';

// Lin's first month as a member, in Taiwan: the market where all of it exists.

const [serum, oatSerum] = ['玻尿酸亮白精華液', '燕麥舒緩精華液'];
const account = (page: Page) => page.getByTestId('Account');
const back = (page: Page) => button(page, '返回').last().click();

/** From the checkout to the home. Returns the order's number and the points that it was said to earn. */
async function order(page: Page) {
  await orderByCard(page);
  const number = await page.getByTestId('order-number').innerText();
  const [, points] = /獲得點數\s+(\d+)/.exec(await thankYou(page).innerText()) ?? [];
  await button(page, '回到首頁').click();
  return { number, points: Number(points) };
}

async function holdsPoints(page: Page, points: number): Promise<void> {
  await accountTab(page).click();
  await button(account(page), new RegExp(`^${points}\\s`)).waitFor();
}

async function collectCoupon(page: Page): Promise<void> {
  await page.getByTestId('viewMainTabHomeBtn').click();
  await link(page, '優惠券').click();
  await button(page, '領取, 發薪日優惠').click();
  await toast(page, '已加入我的優惠券').waitFor();
  await back(page);
}

async function buyAgain(page: Page, product: string): Promise<void> {
  await accountTab(page).click();
  await button(account(page), /^再次購買/).click();
  await page.getByRole('checkbox', { name: product }).click();
  await button(page, /^加入購物袋/).click();
  await bagLines(page).getByText(product).waitFor();
}

/** Four days pass, and the parcel arrives. */
async function deliver(shop: Shop, code: string): Promise<void> {
  await setClock(shop, Date.now() + 4 * 86_400_000);
  await fetch(`${shop.url}/__control/orders`, { method: 'POST', body: JSON.stringify({ code, isToEnd: true }) });
}

async function changeMobile(page: Page, shop: Shop, number: string): Promise<void> {
  await openSettings(page);
  await page.getByTestId('setting-ChangeMobile').click();
  await page.getByTestId('ChangeMobile').getByRole('textbox').fill(number);
  await button(page, '更新手機號碼').click();
  const profile = page.getByTestId('MyAccountDetail');
  // The profile's own fields show until the code has been sent.
  await profile.getByRole('heading', { name: '輸入驗證碼' }).waitFor();
  await profile.locator('input').fill(await codeSentTo(shop, number));
  await answerAlert(page, '您的資料已儲存', '確定');
  await back(page);
}

/** Neither the page nor what the phone has stored tells who used it before. */
async function findsNobody(page: Page): Promise<void> {
  const all = (await page.locator('body').innerText()) + (await traces(page));
  assert.deepEqual(all.match(/Lin Ho|Ho Lin|lin@|Orchid|912345678|987654321/g) ?? [], []);
}

async function looksAroundAsGuest(page: Page): Promise<void> {
  await page.getByTestId('buttonSearch').first().click();
  await page.getByText('十大熱門搜尋').waitFor();
  await findsNobody(page);
  assert.equal(await page.getByText('最近搜尋').count(), 0);
  await back(page);
  await bagTab(page).click();
  await button(page, '登入或註冊').waitFor();
  await findsNobody(page);
}

async function looksAroundAsMember(page: Page): Promise<void> {
  for (const [name, content] of [
    [/^訊息/, '您的包裹已寄出'],
    [/^優惠券/, '免運費'],
    [/^訂單紀錄/, /^訂單 TW/],
  ] as const) {
    await button(account(page), name).click();
    await page.getByText(content).filter({ visible: true }).first().waitFor();
    await findsNobody(page);
    await back(page);
  }
  await openSettings(page);
  await button(page, '地址簿').click();
  await page.getByText('Lam Mei').waitFor();
  await findsNobody(page);
  await back(page);
  await back(page);
  await bagTab(page).click();
  await page.getByText('您的購物袋是空的。').waitFor();
}

// The backend responds with 404 for a member without a transaction password.
const start = { isFirstLaunch: true, market: 'tw', ...realBackend, hasFailures: true } as const;

journey("a member's first month, and then somebody else uses the phone", start, async (page, shop) => {
  await beginShopping(page, 'tw');
  await page.getByTestId('yellowBarLoginBtn').click();
  await register(page, shop, 'tw', '912345678');

  await findProduct(page, '精華', serum);
  await back(page);
  await tiles(page).filter({ hasText: oatSerum }).first().getByRole('button').last().click();
  await tiles(page).filter({ hasText: serum }).first().click();
  await addToBag(page, 2);
  await giveFirstAddress(page, 'tw', '912345678');
  const first = await order(page);
  await holdsPoints(page, first.points);

  await collectCoupon(page);
  await buyAgain(page, serum);
  await goToCheckout(page);
  await checkoutTotal(page).getByText('$869').waitFor();
  await useCoupon(page, /發薪日優惠/);
  await becomes(() => checkoutTotal(page).textContent(), '$749');
  const second = await order(page);
  await holdsPoints(page, first.points + second.points);

  await deliver(shop, first.number);
  await openOrder(page, first.number);
  await sendBack(page, first.number, serum);
  await review(page, '質地清爽，每天都想用。');
  await button(orderLines(page).filter({ hasText: serum }), /^查看退貨/).waitFor();
  await back(page);
  await back(page);

  await changeMobile(page, shop, '0987654321');
  await buyAgain(page, oatSerum);
  await signOut(page);

  await page.reload();
  await looksAroundAsGuest(page);
  await openSignIn(page);
  await signInByPassword(page, mei);
  await greeting(page, 'Mei Lam').waitFor();
  await looksAroundAsMember(page);
});

import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { type Bags, backendCart, goods, mei } from '../bag/bag';
import { choose, picker } from '../forms/widgets';
import { beforeTheApp, journey } from '../support/journey';
import { checkoutRow, openCheckout } from './checkout';

const bags: Bags = { market: 'tw', lines: [[goods.plain[0], 2]] };
const start = { path: beforeTheApp, member: mei, market: 'tw', language: 'zh_TW-TW', provokes: /400/ } as const;

const invoice = (page: Page) => page.getByTestId('invoice');
const input = (page: Page, id: string) => page.getByTestId(`invoice-${id}`);
const confirm = (page: Page) => invoice(page).getByRole('button', { name: '確認' }).click();

async function open(page: Page, carrier: number): Promise<void> {
  await checkoutRow(page, 'receipt').getByRole('button').click();
  await invoice(page).getByRole('radio').nth(carrier).click();
}

async function save(page: Page): Promise<void> {
  await confirm(page);
  await invoice(page).waitFor({ state: 'detached' });
}

journey('the invoice is sent as the shopper chooses, once the entries are valid', start, async (page, shop) => {
  const stored = async () => (await backendCart(shop, bags)).invoiceOption;
  await openCheckout(page, shop, bags);
  await checkoutRow(page, 'receipt').getByText('會員').waitFor();

  await open(page, 2);
  await input(page, 'phoneCode').fill('/0000000');
  await confirm(page);
  await invoice(page).getByText('兩次輸入不一致。').waitFor();
  await input(page, 'confirmPhoneCode').fill('/0000000');
  await confirm(page);
  await page.getByText('無法以這些資料開立發票').waitFor();
  await page.getByRole('alertdialog').getByRole('button').click();
  assert.deepEqual(await stored(), { carrierType: 'MEMBER' });
  await input(page, 'phoneCode').fill('/ab12+.-');
  await input(page, 'confirmPhoneCode').fill('/AB12+.-');
  await save(page);
  await checkoutRow(page, 'receipt').getByText('手機條碼').waitFor();
  assert.equal((await stored())?.phoneBarCode, '/AB12+.-');

  await open(page, 4);
  await invoice(page).getByRole('checkbox', { name: '同收件地址' }).click();
  assert.ok(await picker(page, '縣市').isDisabled());
  await save(page);
  const { displayAddress1, displayAddress2 } = (await backendCart(shop, bags)).deliveryAddress ?? {};
  const paper = { carrierType: 'PAPER', address: '花園路12號', businessNumber: '' };
  assert.deepEqual(await stored(), { ...paper, region: displayAddress1, district: displayAddress2 });

  // Another city has its own districts, which the backend validates.
  await checkoutRow(page, 'receipt').getByText('紙本').click();
  await choose(page, '縣市', 1);
  await page.getByRole('button', { name: /^鄉鎮市區, / }).waitFor();
  await save(page);
  assert.notEqual((await stored())?.district, displayAddress2);

  await open(page, 1);
  await save(page);
  assert.deepEqual(await stored(), { carrierType: 'CHARITY', charityCode: '885521' });
});

import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { goods, mei } from '../bag/bag';
import { openCheckout, pressOrder } from '../checkout/checkout';
import { answerAlert } from '../login/sign-in';
import { payByCard, thankYou } from '../payment/gateway';
import { button } from '../support/find';
import { beforeTheApp, journey } from '../support/journey';
import type { Shop } from '../support/shop';
import { becomes, longWait } from '../support/wait';
import { backendOrders, findOrder, nora, openOrders, orderDetails, orderLines, orderRow, orderRows } from './orders';

const photo = {
  name: 'dot.png',
  mimeType: 'image/png',
  buffer: Buffer.from(
    'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mP8z8BQDwAEhQGAhKmMIQAAAABJRU5ErkJggg==',
    'base64',
  ),
};

const enquiryPage = (page: Page) => page.getByTestId('order-enquiry');
const returnPage = (page: Page) => page.getByTestId('order-return');

async function enquiries(shop: Shop, market: 'hk' | 'sg') {
  const orders = (await backendOrders(shop, { market })) as { enquiries?: Record<string, unknown>[] }[];
  return orders.flatMap((order) => order.enquiries ?? []).map(({ code: _, creationTime: _at, ...sent }) => sent);
}

journey(
  'an enquiry about a new order is sent once, with the selected product and the photo',
  { member: mei, path: beforeTheApp, hasFailures: true },
  async (page, shop) => {
    const [kept, other] = [goods.plain[0], goods.ofSupplier('S01')];
    await openCheckout(page, shop, {
      lines: [
        [kept, 2],
        [other, 1],
      ],
    });
    await pressOrder(page);
    await payByCard(page);
    await thankYou(page).waitFor();
    const number = await page.getByTestId('order-number').innerText();
    await button(page, 'My orders').click();
    await orderRow(page, number).getByTestId('buttonEnquiry').click();

    const send = button(page, 'Send enquiry');
    await enquiryPage(page).getByRole('checkbox').filter({ hasText: other }).click();
    await send.click();
    await answerAlert(page, 'Please choose a subject.');
    await enquiryPage(page).getByLabel('Subject').click();
    await page.getByRole('option', { name: 'Delivery' }).click();
    page.on('filechooser', (chooser) => chooser.setFiles(photo));
    await button(page, 'Add a photo').click();
    await button(page, 'Remove photo 1').waitFor();
    await send.click();
    await answerAlert(page, 'Please write us a message.');

    await enquiryPage(page).getByRole('textbox').fill('When does it come?');
    await shop.fail({ match: 'POST *nquiry*', delayMs: 500 });
    await send.dblclick();
    await answerAlert(page, 'We have your enquiry');
    await orderRow(page, number).waitFor();
    assert.deepEqual(await enquiries(shop, 'hk'), [
      { subject: 'Delivery', message: 'When does it come?', productCodes: [kept], photos: 1 },
    ]);
  },
);

journey('Singapore uses a prefilled form', { member: mei, market: 'sg' }, async (page, shop) => {
  const [newest] = await backendOrders(shop, { market: 'sg' });
  await openOrders(page);
  await orderRows(page).first().getByTestId('buttonEnquiry').click();
  await becomes(() => enquiryPage(page).getByRole('textbox', { name: 'Email' }).inputValue(), mei);
  await button(page, 'Send enquiry').click();
  await enquiryPage(page).getByRole('button', { name: 'What is it about?' }).click();
  await page.getByRole('option', { name: 'Payment' }).click();
  await enquiryPage(page).getByRole('textbox', { name: 'Your message' }).fill('Where do I pay?');
  await button(page, 'Send enquiry').dblclick();
  await page.getByRole('alertdialog').filter({ hasText: 'We have your enquiry' }).waitFor();
  // The page stays below the alert, and closes with it.
  await enquiryPage(page).waitFor();
  await page.keyboard.press('Escape');
  await enquiryPage(page).waitFor({ state: 'detached' });
  await orderRows(page).first().waitFor();
  const productCodes = newest?.entries?.map(({ product }) => product?.code);
  assert.deepEqual(await enquiries(shop, 'sg'), [
    { subject: 'PAYMENT', message: 'Where do I pay?', productCodes, photos: 0 },
  ]);
});

journey(
  'in Taiwan a new order is delivered and returned unit by unit, with a retry and a refusal; a draft is confirmed',
  { member: nora, market: 'tw', language: 'zh_TW-TW', path: beforeTheApp, hasFailures: true },
  async (page, shop) => {
    const who = { market: 'tw', member: nora } as const;
    const orders = () => backendOrders(shop, who);
    const returns = orderDetails(page).getByTestId('order-line-return');
    const submit = () => returnPage(page).getByTestId('viewBottomBtn').click();
    const confirm = () => page.getByRole('alertdialog').getByRole('button').last().click();
    async function sendReturn() {
      await submit();
      await page.getByText('確定申請退回已勾選的商品？').waitFor();
      await confirm();
    }
    /** A return that was sent closes its page, the order and the list of orders. */
    async function closeAndReopen() {
      await confirm();
      await orderDetails(page).waitFor({ state: 'detached' });
      await openOrders(page);
      await openOrder();
    }

    await openCheckout(page, shop, { ...who, lines: goods.plain.slice(0, 2).map((code, at) => [code, 2 - at]) });
    await pressOrder(page);
    await payByCard(page);
    await thankYou(page).waitFor();
    const [order, ...earlier] = await orders();
    const draft = earlier.find(({ returnRequests }) => returnRequests?.[0]?.status === 'DRAFT');
    await button(page, '我的訂單').click();
    const openOrder = () => orderRow(page, order?.displayCode).getByRole('link').click();
    await openOrder();
    await becomes(() => orderLines(page).count(), 2);
    assert.equal(await returns.count(), 0);
    await button(page, '返回').last().click();

    const warehouse = await page.context().newPage();
    await warehouse.goto(`${shop.url}/warehouse`);
    await button(warehouse, 'All the way').click();
    await warehouse.getByText('The order is now DELIVERED.').waitFor();
    await warehouse.close();

    await openOrder();
    await returns.first().waitFor();
    await button(page, '返回').last().click();
    await orderRow(page, order?.displayCode).getByText('已送達').click();
    await returns.first().click();
    await page.getByRole('radio', { name: '商品損毀' }).click();
    await shop.fail({ match: 'POST *RefundForm/submit*', status: 400, times: 1 });
    const refused = page.waitForResponse(/RefundForm\/submit/);
    await sendReturn();
    await refused;
    await page.getByText('確定申請退回已勾選的商品？').waitFor({ state: 'hidden' });
    await confirm();
    // The answer is lost, and the member changes the reason: that must not return the second unit.
    await shop.fail({ match: 'POST *RefundForm/submit*', lose: 'closed' }, { match: 'GET */orders/*', drop: true });
    await sendReturn();
    await page.getByText('連線中斷了').waitFor(longWait);
    await confirm();
    await shop.fail();
    await page.getByRole('radio', { name: '改變主意' }).click();
    await submit();
    await page.getByText('我們已收到您第一次送出的退貨申請').waitFor();
    await closeAndReopen();
    // The first line: to view, and for its second unit. The other line: to return.
    await becomes(() => returns.count(), 3);
    const requests = async () => (await orders()).find(({ code }) => code === order?.code)?.returnRequests;
    assert.deepEqual((await requests())?.[0]?.returnEntries, [{ orderEntry: { entryNumber: 0 } }]);

    await returns.nth(1).click();
    await page.getByRole('radio', { name: '改變主意' }).click();
    const body = { errors: [{ msgCode: 'E141003' }] };
    await shop.fail({ match: 'POST *RefundForm/steps/*', status: 400, times: 1, body });
    await submit();
    await page.getByText('此訂單不能退貨，或已申請退貨。').waitFor();
    await page.getByText('如要退回其餘商品').waitFor();
    await page.getByRole('alertdialog').getByRole('button').first().click();
    await sendReturn();
    await page.getByText('我們已收到您的退貨申請。').waitFor();
    await closeAndReopen();
    await becomes(() => returns.count(), 2);
    assert.equal((await requests())?.length, 2);

    await returns.first().click();
    await returnPage(page).getByText('退貨及退款').waitFor();
    await returnPage(page).getByText('退貨中').waitFor();
    await returnPage(page).getByText('改變主意').waitFor();
    assert.equal(await orderLines(page, returnPage(page)).count(), 1);
    await button(page, '返回').last().click();
    await button(page, '返回').last().click();

    await findOrder(page, draft?.displayCode);
    await returns.click();
    await page.getByRole('radio', { name: '改變主意' }).click();
    assert.equal(await orderLines(page, returnPage(page)).count(), 1);
    await sendReturn();
    await page.getByText('我們已收到您的退貨申請。').waitFor();
    const confirmed = (await orders()).find(({ code }) => code === draft?.code);
    assert.equal(confirmed?.returnRequests?.[0]?.status, 'APPROVAL_PENDING');
  },
);

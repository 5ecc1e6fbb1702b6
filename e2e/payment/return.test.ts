import assert from 'node:assert/strict';
import { describe } from 'node:test';
import { everydayCard } from '../../backend/shop/cards';
import { mei } from '../bag/bag';
import { pressOrder } from '../checkout/checkout';
import { leaveAndReturn } from '../support/app-life';
import { chosenTab, heading } from '../support/find';
import { journey } from '../support/journey';
import { openWaitingRoom, waitingRoomVisits } from '../support/waiting-room';
import { moveGateway, payByCard, thankYou } from './gateway';
import { agreeAtBank, paying, readyToPay } from './ready-to-pay';

// The browser has left the shop for a payment, and starts it anew, or never left it.
describe('coming back from a payment elsewhere', { concurrency: 2 }, () => {
  const card = paying('sg', 'creditcard', { member: 'dewi@example.com', hasFailures: true });
  journey(
    'the shopper keeps their market and their place, and the shop waits for the bank',
    card,
    async (page, shop) => {
      await openWaitingRoom(page);
      await moveGateway(page, shop);
      await readyToPay(page, shop, card);
      await pressOrder(page);
      await page.waitForURL('http://localhost:*/gateway/**');
      // From here on the build's own market is Hong Kong again.
      await page.addInitScript('delete window.chosenMarket');
      await shop.fail(
        { match: 'GET */paid', body: { success: false }, times: 3 },
        // The waiting room's settings among others.
        { match: 'GET */appConfig/list_v2', drop: true },
      );
      const firstAnswer = page.waitForResponse('**/orders/*/paid*');
      await payByCard(page, everydayCard, page);
      await firstAnswer;
      // Not the home, whose bag still has the products.
      assert.equal(await page.title(), 'Your order – Tolvary');
      await thankYou(page).waitFor();
      assert.equal(await waitingRoomVisits(page), 0);
      const question = (await shop.requests()).findLast(({ path }) => path.endsWith('/paid'));
      assert.ok(question?.headers.queueittoken);
    },
  );

  const wallet = paying('hk', 'PayMe', { leavesShop: true });
  journey('an address that opens a wallet’s app leaves the shop open', wallet, async (page, shop) => {
    await moveGateway(page, shop);
    await readyToPay(page, shop, wallet);
    await page.route('http://localhost:*/gateway/**', (route) => route.fulfill({ status: 204 }));
    const opened = page.waitForRequest('http://localhost:*/gateway/**');
    await pressOrder(page);
    await opened;
    await leaveAndReturn(page);
    await heading(page, 'Waiting for your payment').waitFor();
    await agreeAtBank(shop, wallet);
    await thankYou(page).waitFor();
  });

  for (const link of ['PAYMENTRETURN/PayMe?payId=P7', 'checkout/orderConfirmation/7']) {
    const start = { member: mei, path: `/${link}` };
    journey(`the orders open in a browser that has placed none: ${link}`, start, async (page) => {
      await heading(page, 'My orders').waitFor();
      await page.reload();
      await chosenTab(page, 'Home').waitFor();
    });
  }
});

import assert from 'node:assert/strict';
import { setTimeout } from 'node:timers/promises';
import { signInByPassword } from '../login/sign-in';
import { holdBeforeCamera } from '../search/steps';
import { loseAnswers } from '../support/backend';
import { backArrow, button, tab } from '../support/find';
import { beforeTheApp, journey } from '../support/journey';
import { longWait } from '../support/wait';
import {
  add,
  agree,
  answerAlert,
  basketHolds,
  buyByWallet,
  cleanser,
  fillCard,
  gateway,
  holdStorePoster,
  openSheet,
  otherProduct,
  shopPage,
  slide,
  thanked,
  type,
} from './steps';

const member = 'mei@example.com';

journey(
  'a member selects a store, fills the basket, is rejected once, pays and gets the receipt',
  { member },
  async (page) => {
    await button(page, 'Scan and pay in store').click();
    await page.getByText('Welcome, Mei').waitFor();
    await type(page, 'Store number', '9999');
    await answerAlert(page, 'could not find a store');
    await type(page, 'Store number', '1001');
    await add(page, cleanser);
    await basketHolds(page, 1);
    await add(page, '1234567890128');
    await answerAlert(page, 'do not know this barcode');
    await add(page, otherProduct);
    await basketHolds(page, 2);

    await button(page, 'Basket, items: 2').click();
    await shopPage(page).getByRole('heading', { name: 'Your basket' }).waitFor();
    await shopPage(page)
      .getByRole('button', { name: /^One more/ })
      .last()
      .click();
    await shopPage(page).getByText('−2+').waitFor();
    await shopPage(page).getByRole('button', { name: 'Back to the scanner' }).click();
    await basketHolds(page, 3);

    await openSheet(page);
    await slide(page);
    await answerAlert(page, 'agree to the payment terms');
    await agree(page);
    await page.getByRole('radio', { name: /0002$/ }).click();
    await slide(page);
    await gateway(page).getByRole('button', { name: /^Pay / }).click();
    await answerAlert(page, 'payment was declined');
    await shopPage(page).getByText('Nothing was charged').waitFor();

    await openSheet(page);
    await page.getByRole('button', { name: /^Delete .*0002$/ }).press('Enter');
    await page.getByRole('radio', { name: 'Use a new card', checked: true }).waitFor();
    await agree(page);
    await slide(page);
    await fillCard(page, '4242424242424242');
    await thanked(page);
    await shopPage(page).getByText(/^2 × /).waitFor();
    const purchases = await page.evaluate(
      `vendorRecord.of().filter(({ values }) => values[0] === 'SNG_purchase').map(({ values }) => values[1].eventLabel)`,
    );
    assert.deepEqual(purchases, ['SG700001']);

    await shopPage(page).getByRole('button', { name: 'Back to the scanner' }).click();
    await basketHolds(page, 0);
    await button(page, 'Receipts (1)').click();
    await shopPage(page).getByText('Order SG700001').waitFor();
    await page.goBack();
    await basketHolds(page, 0);
    await page.goBack();
    await button(page, 'Scan and pay in store').click({ trial: true });
  },
);

journey(
  "a guest follows a poster's link in Singapore, leaves the card page, and pays by wallet",
  { market: 'sg', link: 'appShare?type=scanstore&rid=3001' },
  async (page) => {
    await answerAlert(page, 'Shop in the store of this link?', 'Start shopping');
    await add(page, cleanser);
    await basketHolds(page, 1);
    await openSheet(page);
    await agree(page);
    await page.getByRole('button', { name: /^Slide to pay/ }).press('Enter');
    await gateway(page).getByLabel('Card number').waitFor();
    await button(page, 'Close').last().click();

    await page.evaluate(`window.paymentDoubles = { wallet: 'declined' }`);
    for (const isRefused of [true, false]) {
      await buyByWallet(page);
      if (!isRefused) break;
      await answerAlert(page, 'payment was declined');
      await shopPage(page).getByText('Nothing was charged').waitFor();
      await page.evaluate('window.paymentDoubles = {}');
    }
    await thanked(page);
  },
);

journey(
  'the browser’s Back returns to the scanner, and a card pays after a declined wallet',
  { link: 'SCANSTORE' },
  async (page) => {
    await button(page, 'How it works').click();
    await shopPage(page).getByRole('heading', { name: 'How Scan & Go works' }).waitFor();
    await page.goBack();
    await type(page, 'Store number', '1001');
    await add(page, cleanser);
    await button(page, 'Basket, items: 1').click();
    await shopPage(page).getByRole('heading', { name: 'Your basket' }).waitFor();
    await page.goBack();
    await basketHolds(page, 1);

    await page.evaluate(`window.paymentDoubles = { wallet: 'declined' }`);
    await openSheet(page);
    await page.getByText('payment terms').last().click();
    await page.getByRole('heading', { name: 'Payment terms' }).waitFor();
    await backArrow(page).click();
    await page.getByRole('radio', { name: 'Google Pay' }).click();
    await agree(page);
    await button(page, 'Buy with Google Pay').click();
    const refusal = page.getByRole('alertdialog', { name: 'payment was declined' });
    await refusal.waitFor();
    const reason = shopPage(page).getByText('Nothing was charged');
    await reason.waitFor();
    await page.goBack();
    await refusal.waitFor({ state: 'detached' });
    await reason.waitFor();

    await openSheet(page);
    await page.getByRole('radio', { name: 'Visa' }).click();
    await agree(page);
    await slide(page);
    await fillCard(page, '4242424242424242');
    await thanked(page);
  },
);

journey(
  'a scan without an answer counts once, also when the product is scanned again',
  { link: 'SCANSTORE/1001', hasFailures: true },
  async (page) => {
    await answerAlert(page, 'Shop in the store of this link?', 'Start shopping');
    await loseAnswers(page, '**/Basket/AddItem*', { times: 1 });
    await add(page, cleanser);
    await basketHolds(page, 1);
    await loseAnswers(page, '**/Basket/AddItem*', { times: 4 });
    await add(page, cleanser);
    await answerAlert(page, 'we don’t know yet whether this product was counted');
    await add(page, cleanser);
    await shopPage(page).getByText('−2+').waitFor();
    await basketHolds(page, 2);
  },
);

journey('a scan and a payment wait for pages that load slowly', { link: 'SCANSTORE/1001' }, async (page) => {
  await page.route('**/*.html?*', (route) => setTimeout(3000).then(() => route.continue()));
  await answerAlert(page, 'Shop in the store of this link?', 'Start shopping');
  await add(page, cleanser);
  await basketHolds(page, 1);
  await buyByWallet(page);
  await thanked(page);
});

/** Test builds offer their links (`features/debug/feature.ts`). */
declare const appLinks: { receive(link: string): void };

journey(
  'a link to the same store starts the visit anew, and opens no second one',
  { link: 'SCANSTORE/1001' },
  async (page) => {
    await answerAlert(page, 'Shop in the store of this link?', 'Start shopping');
    await add(page, cleanser);
    await basketHolds(page, 1);
    await page.evaluate(() => appLinks.receive('tolvary://tvyhk/SCANSTORE/1001'));
    await answerAlert(page, 'This link closes the pages', 'Open');
    await answerAlert(page, 'Shop in the store of this link?', 'Start shopping');
    await basketHolds(page, 1);
    await button(page, 'Back').last().click();
    await tab(page, 'Home').waitFor();
  },
);

for (const connection of ['closes', 'stays open'] as const) {
  journey(
    `a payment ends with its receipt when its answer is lost and the connection ${connection}`,
    { link: 'SCANSTORE/1001', hasFailures: true },
    async (page) => {
      await answerAlert(page, 'Shop in the store of this link?', 'Start shopping');
      await add(page, cleanser);
      await loseAnswers(page, '**/Payment/Result*', { times: 2, isHeld: connection === 'stays open' });
      await buyByWallet(page);
      await shopPage(page).getByText('Thank you!').waitFor(longWait);
      await shopPage(page).getByRole('button', { name: 'Back to the scanner' }).click();
      await basketHolds(page, 0);
    },
  );
}

journey(
  'without a connection the receipt stays in sight, and the scanner works once there is one',
  { link: 'SCANSTORE/1001', hasFailures: true },
  async (page) => {
    await answerAlert(page, 'Shop in the store of this link?', 'Start shopping');
    await add(page, cleanser);
    await buyByWallet(page);

    const back = shopPage(page).getByRole('button', { name: 'Back to the scanner' });
    const receipt = shopPage(page).getByText('Order SG700001');
    for (const [at, leave] of [() => back.click(), () => page.goBack()].entries()) {
      await receipt.waitFor();
      await page.context().setOffline(true);
      // Longer than the loss must last before the app says so.
      await setTimeout(3000);
      // Fails if something covers it.
      await receipt.hover();
      await leave();
      await answerAlert(page, 'Check your connection');
      await receipt.hover();
      await page.context().setOffline(false);
      await leave();
      await add(page, cleanser);
      await basketHolds(page, at + 1);
      await button(page, 'Receipts (1)').click();
    }
  },
);

journey(
  'after an outage the camera reads a product, and Alipay pays',
  { path: beforeTheApp, permissions: ['camera'], hasFailures: true },
  async (page, shop) => {
    await page.route('**/User/CreateToken*', (route) => route.abort(), { times: 1 });
    // The app asks for its camera as it starts, before the journey can hand it one.
    await page.addInitScript(
      `navigator.mediaDevices.getUserMedia = (...all) => new Promise((resolve) => { window.giveCamera = () => resolve(navigator.mediaDevices.getUserMedia(...all)); })`,
    );
    await page.goto(`${shop.url}/tvyhk/SCANSTORE/1002`);
    await page.waitForFunction('window.giveCamera');
    await holdBeforeCamera(page, cleanser);
    await page.evaluate('giveCamera()');
    await answerAlert(page, 'cannot be reached', 'Try again');
    await answerAlert(page, 'Shop in the store of this link?', 'Start shopping');
    await shopPage(page).getByRole('button', { name: /^Pay / }).waitFor();
    await page.evaluate('barsInView = []');
    await openSheet(page);
    await page.getByRole('radio', { name: 'Alipay' }).click();
    await agree(page);
    await slide(page);
    await thanked(page);
  },
);

journey(
  "a guest signs in from the bar, scans the store's QR code and a product, and saves a card",
  { market: 'sg', permissions: ['camera'] },
  async (page) => {
    await tab(page, 'Home').waitFor();
    await holdBeforeCamera(page, cleanser);
    await page.evaluate('barsInView = []');
    await button(page, 'Scan and pay in store').click();
    await button(page, 'Sign in').last().click();
    await signInByPassword(page, member);
    await page.getByText('Welcome, Mei').waitFor();

    await holdStorePoster(page);
    await shopPage(page).getByRole('main').waitFor();
    await page.evaluate('dotsInView = []');
    await holdBeforeCamera(page, cleanser);
    await shopPage(page).getByRole('button', { name: /^Pay / }).waitFor();
    await page.evaluate('barsInView = []');

    await openSheet(page);
    await agree(page);
    await page.getByRole('checkbox', { name: /^Save/ }).click();
    await slide(page);
    await fillCard(page, '4000056655665556');
    await thanked(page);

    await shopPage(page).getByRole('button', { name: 'Back to the scanner' }).click();
    await basketHolds(page, 0);
    await holdBeforeCamera(page, otherProduct);
    await openSheet(page);
    await page.getByRole('radio', { name: /5556$/ }).waitFor();
  },
);

journey(
  'an external page behind a scanned code can run no command and gets no member data',
  { member, link: 'SCANSTORE' },
  async (page, shop) => {
    // On the app's own origin, where a browser would let commands and scripts through.
    await page.route('**/mshare/sticker', (route) =>
      route.fulfill({
        contentType: 'text/html',
        body: `<script>
        top.stolen = [];
        for (const name of ['updateMemberNumber', 'getPaymentConfig', 'addItem']) window[name] = (...all) => top.stolen.push(all);
        const go = (href) => document.body.appendChild(Object.assign(document.createElement('a'), { href })).click();
        onload = () => setTimeout(() => {
          for (const command of ['payment?amount=1', 'error?message=Gotcha', 'updateOrderQty?9']) go('sag://' + command);
          parent.postMessage(btoa('{"responseCode":"05","message":"Gotcha"}'), '*');
          setTimeout(() => go('tolvary://tvyhk/SCANSTORE/1003'), 300);
        }, 100);
      </script>`,
      }),
    );
    await page.getByText('Welcome, Mei').waitFor();
    await type(page, 'Store number', `${shop.url}/faq`);
    await answerAlert(page, 'could not find a store');
    await type(page, 'Store number', `${shop.url}/mshare/sticker`);

    // Its link to a store counts, like any other.
    await button(page, 'Change store: Tolvary Mong Kok').waitFor();
    await add(page, cleanser);
    await basketHolds(page, 1);
    assert.deepEqual(await page.evaluate('stolen'), []);
    assert.equal(await page.getByText(/Gotcha|Payment method/).count(), 0);
  },
);

journey('a page that stays blank can be closed to return to the scanner', { link: 'SCANSTORE' }, async (page) => {
  await page.route('**/index.html?storeid=*', (route) => route.fulfill({ contentType: 'text/html', body: '' }), {
    times: 1,
  });
  const isAskedFor = page.waitForResponse('**/index.html?storeid=*');
  await button(page, 'How it works').click();
  await isAskedFor;
  await page.getByRole('textbox', { name: 'Store number' }).waitFor({ state: 'detached' });
  await button(page, 'Back').last().click();
  await type(page, 'Store number', '1001');
  await add(page, cleanser);
  await basketHolds(page, 1);
});

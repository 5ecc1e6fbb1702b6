import type { Page } from 'playwright-core';
import { accountTab, greeting, openSignIn, signInByPassword, signOut } from '../login/sign-in';
import { addButton, bagHolds, kinds, price, productLink } from '../product-detail/product-page';
import { storedState } from '../support/app-life';
import { button, chosenTab, tab } from '../support/find';
import { beforeTheApp, journey } from '../support/journey';
import { longWait, until } from '../support/wait';

const calledSafari = `Object.defineProperty(navigator, 'vendor', { value: 'Apple Computer, Inc.' });`;
const holdNextWrite = `{
  const { put } = IDBObjectStore.prototype;
  IDBObjectStore.prototype.put = function (...values) {
    IDBObjectStore.prototype.put = put;
    // A transaction stays open for as long as something is asked of it.
    const ask = () => (this.count().onsuccess = ask);
    ask();
    window.isStoring = true;
    return put.apply(this, values);
  };
}`;
const event = (name: string) => `dispatchEvent(new PageTransitionEvent('${name}', { persisted: true }))`;

journey(
  'a page that Safari keeps while it stores the bag blocks no other page, and stores it on the way back',
  { path: beforeTheApp },
  async (page, shop) => {
    await page.addInitScript(calledSafari);
    await page.goto(`${shop.url}/tvyhk/${productLink(kinds.plain)}`);
    await price(page).waitFor();
    await page.evaluate(holdNextWrite);
    await addButton(page).click();
    await page.waitForFunction('window.isStoring');
    await page.evaluate(event('pagehide'));

    const other = await page.context().newPage();
    await other.goto(shop.url);
    await tab(other, 'Category').click();
    await other.close();

    await page.evaluate(event('pageshow'));
    await until(async () => /"guid"/.test(await storedState(page)));
    await page.reload();
    await bagHolds(page, 1);
  },
);

journey(
  'storage that does not answer at the start ends in a notice, and the next try finds everything',
  { path: beforeTheApp, language: 'zh_HK-HK' },
  async (page, shop) => {
    await page.addInitScript(`if (location.pathname === '/' && !sessionStorage.isSecond) {
      sessionStorage.isSecond = true;
      IDBFactory.prototype.open = () => new EventTarget();
    }`);
    await page.goto(shop.url);
    await button(page, 'Try again').click({ timeout: longWait.timeout });
    await chosenTab(page, '主頁').waitFor();
  },
);

/** While `localStorage.isFull` is set, the database refuses what is written, as Chromium's does on a full phone. */
const canBeFull = `{
  const { put } = IDBObjectStore.prototype;
  IDBObjectStore.prototype.put = function (...values) {
    const request = put.apply(this, values);
    if (localStorage.isFull) request.onsuccess = () => this.transaction.abort();
    return request;
  };
}`;

journey(
  'a sign-out and a sign-in hold on a phone without room, in both tabs, and also once there is room again',
  { path: beforeTheApp, market: 'sg', member: 'mei@example.com' },
  async (page, shop) => {
    await page.context().addInitScript(canBeFull);
    await page.goto(shop.url);
    await accountTab(page).click();
    await greeting(page, 'Mei Lam').waitFor();
    const other = await page.context().newPage();
    await other.goto(shop.url);
    await chosenTab(other, 'Home').waitFor();
    const guestsHome = (tab: Page) => tab.getByTestId('yellowBarLoginBtn').filter({ visible: true }).waitFor();

    await page.evaluate("localStorage.isFull = 'yes'");
    await signOut(page);
    await guestsHome(other);
    await page.goto(shop.url);
    await guestsHome(page);

    await openSignIn(page);
    await signInByPassword(page, 'mei@example.com');
    await greeting(page, 'Mei Lam').waitFor();
    await page.goto(shop.url);
    await accountTab(page).click();
    await greeting(page, 'Mei Lam').waitFor();

    await page.evaluate('delete localStorage.isFull');
    await signOut(page);
    await until(async () => (await page.evaluate('localStorage.FILE_root')) === undefined);
    await page.goto(shop.url);
    await guestsHome(page);
    await guestsHome(other);
  },
);

import assert from 'node:assert/strict';
import { describe } from 'node:test';
import type { Locator, Page } from 'playwright-core';
import type { OrderRecord } from '@/records/order';
import { backendCart, bagTotal, fillBags, goods, mei, memberApi } from '../bag/bag';
import { gateway, payByCard, thankYou } from '../payment/gateway';
import { confirmPayment, openPaymentSheet, paymentRow, paymentSheet } from '../payment/sheet';
import { answer } from '../support/backend';
import { beforeTheApp, journey } from '../support/journey';
import { languageIn, marketCodes } from '../support/markets';
import { longWait, until } from '../support/wait';
import {
  backendOrder,
  checkoutIsIdle,
  checkoutRow,
  checkoutTotal,
  goToCheckout,
  pressOrder,
  shownLines,
} from './checkout';

/** What the pages have offered, and whether it was ordered with. */
class Offered {
  private readonly isDone = new Map<string, boolean>();

  /** Takes note of these, and answers with the first that is still to do, else with the first. */
  choose(names: string[]): string {
    for (const name of names) if (!this.isDone.has(name)) this.isDone.set(name, false);
    return names.find((name) => !this.isDone.get(name)) ?? names[0] ?? '';
  }
  finish(name: string): void {
    this.isDone.set(name, true);
  }
  get left(): string[] {
    return [...this.isDone].flatMap(([name, isDone]) => (isDone ? [] : name));
  }
}

/** Presses what is there. It may be gone in the next moment, when the page goes on by itself. */
async function pressIfShown(target: Locator): Promise<boolean> {
  if (!(await target.isVisible())) return false;
  await target.click({ timeout: 1000 }).catch(() => undefined);
  return true;
}

const firstLine = (text: string) => text.split('\n').find((line) => line.trim()) ?? '';
const inOneLine = (text: string) => text.replace(/\s+/g, ' ').trim();

const pages = ['bag', 'checkout', 'delivery-choice', 'address-form', 'store-filter', 'store-locator'] as const;

/** Which of these pages is in front. None while another covers it, or an overlay says that the app is busy. */
const pageInFront = (page: Page) =>
  page.evaluate((ids) => {
    const hit = document.elementFromPoint(innerWidth / 2, innerHeight / 2);
    return ids.find((id) => hit?.closest(`[data-testid=${id}]`));
  }, pages);

/** Chooses the first store, locker or chain that is offered. False if an address has to be entered. */
async function takeFirst(page: Page): Promise<boolean> {
  let front: Awaited<ReturnType<typeof pageInFront>>;
  const chains = page.getByRole('dialog').filter({ has: page.getByRole('radio') });
  const map = page.locator('iframe').last();
  await until(async () => {
    const isSheet = await chains.isVisible();
    front = isSheet ? undefined : await pageInFront(page);
    if (front === 'bag' || front === 'checkout' || front === 'address-form') return true;
    if (await map.isVisible()) await pressIfShown(map.contentFrame().getByRole('link').first());
    else if (isSheet || front) {
      const step = isSheet ? chains : page.getByTestId(front ?? '');
      const isList = isSheet || front === 'store-locator';
      const isChosen = !isList || (await step.getByRole('radio', { checked: true }).count()) > 0;
      await pressIfShown(isChosen ? step.getByTestId('viewBottomBtn') : step.getByRole('radio').first());
    }
    return false;
  }, longWait);
  return front !== 'address-form';
}

/** From the list of deliveries back to the bag, always by the first store, locker or chain that is offered. */
async function choosePlace(page: Page, places: Offered): Promise<string> {
  await until(async () => (await pageInFront(page)) === 'delivery-choice');
  // The rows are named by their text, the page's other controls by a label.
  const choice = page.getByTestId('delivery-choice');
  const rows = choice.locator('[role=radio], button:not([aria-label])');
  await rows.first().waitFor();
  await choice.getByRole('progressbar').first().waitFor({ state: 'detached' });
  const names = (await rows.allInnerTexts()).map(firstLine);
  const name = places.choose(names);
  await rows.nth(names.indexOf(name)).click();
  if (await takeFirst(page)) return name;
  // A new address is delivered to like those that are listed.
  places.finish(name);
  await page.goBack();
  return choosePlace(page, places);
}

const optionRows = (page: Page) => checkoutRow(page, 'deliveryOptions').getByRole('radio');

/** Standard or express, where there is a choice. Each counts once for each place. */
async function chooseOption(page: Page, options: Offered, place: string): Promise<string> {
  const rows = optionRows(page).and(page.locator(':not([aria-disabled=true])'));
  const names = (await rows.allInnerTexts()).map(firstLine);
  const name = options.choose(names.map((one) => place + one)).slice(place.length);
  if (name) await rows.nth(names.indexOf(name)).click();
  await checkoutIsIdle(page);
  return name;
}

/** The ways to pay in the open sheet. Saved cards of one kind count as one way. */
const waysToPay = (page: Page) =>
  paymentSheet(page)
    .locator('[role=radio], [aria-expanded]')
    .evaluateAll((rows) => {
      let group = '';
      return rows.map((row) => {
        const isCard = row.textContent?.includes('**');
        const name = row.ariaLabel ?? '';
        if (!isCard) group = name;
        const isOffered = row.role === 'radio' && row.ariaDisabled !== 'true';
        return isOffered ? (isCard ? `${group} ****`.trim() : name) : '';
      });
    });

async function choosePayment(page: Page, payments: Offered): Promise<string> {
  await openPaymentSheet(page);
  const sheet = paymentSheet(page);
  while (await pressIfShown(sheet.locator('[aria-expanded=false]').first()));
  const names = await waysToPay(page);
  const name = payments.choose(names.filter(Boolean));
  const row = sheet.locator('[role=radio], [aria-expanded]').nth(names.indexOf(name));
  // A second press on a saved card would ask for a new one.
  if ((await row.getAttribute('aria-checked')) !== 'true') await row.click();
  const number = sheet.getByRole('textbox');
  await until(async () => (await row.getAttribute('aria-checked')) === 'true' || number.isVisible());
  if (await number.isVisible()) {
    await number.fill('081234567890');
    await number.locator('xpath=following::*[@role="button"][1]').click();
    await sheet.waitFor({ state: 'detached' });
    await checkoutIsIdle(page);
  } else await confirmPayment(page);
  return name;
}

/** For customs, who tax what goes over the border. */
async function enterTaxPayer(page: Page): Promise<void> {
  const fields = checkoutRow(page, 'taxPayerInfo').getByRole('textbox');
  if ((await fields.count()) === 0) return;
  for (const [at, text] of ['Arun Chai', '110101199005170013', '13800138000'].entries())
    await fields.nth(at).fill(text);
}

/** Goes through whatever the payment asks for, up to the page that confirms the order. It may be several pages. */
async function pay(page: Page): Promise<void> {
  const password = page.getByRole('dialog').locator('input');
  const card = gateway(page).locator('[name=card]');
  // Nobody pays twice. The frame may close together with its page.
  const leaves = (control: Locator) => control.waitFor({ state: 'hidden', timeout: 5000 }).catch(() => undefined);
  const refusal = page.getByRole('alertdialog');
  await until(async () => {
    if (await thankYou(page).isVisible()) return true;
    if (await refusal.isVisible()) assert.fail(`The page says: ${await refusal.innerText()}`);
    if (await card.isVisible()) {
      await payByCard(page);
      await leaves(card);
    } else if ((await password.isVisible()) && !(await password.inputValue())) await password.fill('135790');
    else {
      const agree = gateway(page).locator('button[value=paid]');
      if (await agree.isVisible()) {
        await agree.click();
        await leaves(agree);
      } else if (!(await pressIfShown(gateway(page).getByRole('link')))) {
        await pressIfShown(page.getByTestId('card-kit').getByRole('button').last());
      }
    }
    return false;
  }, longWait);
}

/** What the checkout says, by which the order is judged. */
async function readCheckout(page: Page) {
  const delivery = await page.getByTestId('checkout-delivery-method').innerText();
  const [, ...payment] = (await paymentRow(page).innerText()).split('\n').filter(Boolean);
  return {
    products: await shownLines(page),
    total: await checkoutTotal(page).innerText(),
    /** "Click & collect", "Express pickup". */
    method: firstLine(delivery),
    destination: inOneLine(delivery),
    payment: inOneLine(payment.join(' ')),
  };
}

type Shown = Awaited<ReturnType<typeof readCheckout>>;

/** Compares an order of the backend with the checkout that it was placed on. */
function isAsShown(order: OrderRecord, { products, total, destination, payment }: Shown): void {
  assert.deepEqual(
    order.entries?.map(({ product, quantity }) => `${product?.name} x ${quantity}`),
    products,
  );
  assert.equal(order.amountToPay?.formattedValue, total);
  const { pickupStore, deliveryAddress, paymentMode, maskedCreditCardNumber = '' } = order;
  const isHome = kindOf(order).startsWith('HOME');
  const place = isHome ? deliveryAddress?.displayAddress1 : pickupStore?.displayName;
  assert.ok(place && destination.includes(place), `${place} stands in "${destination}"`);
  const card = payment.includes('••••') ? maskedCreditCardNumber.slice(-4) : '';
  for (const part of [paymentMode?.description ?? 'the payment', card]) {
    assert.ok(payment.includes(part), `${part} stands in "${payment}"`);
  }
}

/** "HOME hk". A locker has the mode of home delivery in a zone of its own. */
const kindOf = ({ deliveryMode, deliveryZone: { code } = {} }: OrderRecord) =>
  `${code === 'sf' ? 'LOCKER' : deliveryMode?.type} ${code}`;

/** From the thank-you page back to the bag. That has a button of its own while something is saved for later. */
async function returnToBag(page: Page): Promise<void> {
  await thankYou(page).getByTestId('viewBottomBtn').locator('xpath=preceding-sibling::button').click();
  await bagTotal(page).waitFor();
}

describe('every way to buy', { concurrency: 3 }, () => {
  for (const market of marketCodes) {
    const language = languageIn(market).file;
    // Arun also has an address in Macau, and so sees every delivery of Hong Kong.
    const member = market === 'hk' ? 'arun@example.com' : mei;
    const start = {
      path: beforeTheApp,
      market,
      language,
      member,
      minutes: 5,
      // Recommendations would take a good part of the time.
      faults: ['advertisement/list', 'recommendation'].map((path) => answer(`GET /${path}*`, [])),
      // The check for express delivery refuses what cannot be sent by it.
      provokes: /status of 400/,
    };
    journey(`in ${market} every delivery and payment leads to the order that was shown`, start, async (page, shop) => {
      const [places, options, payments] = [new Offered(), new Offered(), new Offered()];
      const bags = { market, member };
      const api = await memberApi(shop, bags);
      const placed: (Shown & { kind: string })[] = [];

      async function fillBag(): Promise<void> {
        // After an order the app opens a new bag.
        if (placed.length > 0) await until(async () => Boolean(await backendCart(shop, bags)));
        const { code } = await backendCart(shop, bags);
        await api('POST', `/${code}/entries?code=${goods.plain[placed.length % 3]}&qty=${1 + (placed.length % 2)}`);
      }

      /** From the bag to the checkout with the next delivery. The last orders are about payments only. */
      async function chooseDelivery(): Promise<void> {
        const isNext = placed.length === 0 || places.left.length > 0;
        if (isNext) await page.getByTestId('myBagDeliveryMethod').click();
        const place = isNext ? await choosePlace(page, places) : '';
        await goToCheckout(page);
        const store = page.getByTestId('delivery-store');
        if ((await store.isVisible()) && !(await backendCart(shop, bags)).pickupStore) {
          await store.click();
          await page.getByTestId('store-locator').waitFor();
          await takeFirst(page);
          await checkoutIsIdle(page);
        }
        const option = await chooseOption(page, options, place);
        options.finish(place + option);
        if (options.left.length === 0) places.finish(place);
      }

      await fillBags(shop, { ...bags, saved: [[goods.plain[3] ?? '', 1]] });
      await fillBag();
      await page.goto(`${shop.url}/tvy${market}/CART`);
      await bagTotal(page).waitFor();
      for (;;) {
        await chooseDelivery();
        payments.finish(await choosePayment(page, payments));
        await enterTaxPayer(page);
        const shown = await readCheckout(page);
        await pressOrder(page);
        await pay(page);
        const code = /\d+/.exec(await page.getByTestId('order-number').innerText())?.[0] ?? '';
        const order = await backendOrder(shop, bags, code, language.split('-')[0]);
        isAsShown(order, shown);
        placed.push({ ...shown, kind: kindOf(order) });

        const left = [...places.left, ...payments.left];
        if (left.length === 0) break;
        assert.ok(placed.length < 20, `offered, but cannot be ordered with: ${left}`);
        await fillBag();
        await returnToBag(page);
      }
      // Each name of a delivery stands for one kind of it, and for no other.
      const different = (of: (one: (typeof placed)[number]) => string) => new Set(placed.map(of)).size;
      const pairs = different(({ method, kind }) => `${method} ${kind}`);
      assert.deepEqual([different(({ method }) => method), different(({ kind }) => kind)], [pairs, pairs]);
      console.log(
        placed.map(({ method, payment, total }) => `| ${market} | ${method} | ${payment} | ${total} |`).join('\n'),
      );
    });
  }
});

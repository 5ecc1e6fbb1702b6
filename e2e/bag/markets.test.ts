import assert from 'node:assert/strict';
import { readFileSync } from 'node:fs';
import type { Locator, Page } from 'playwright-core';
import { defaultLanguage } from '@/config/language/languages';
import type { MarketCode } from '@/config/markets';
import type { CartWsDTO } from '@/records/cart';
import { checkout, checkoutIsIdle, checkoutTotal, goToCheckout } from '../checkout/checkout';
import { button } from '../support/find';
import { beforeTheApp, journey } from '../support/journey';
import { marketCodes } from '../support/markets';
import type { Shop } from '../support/shop';
import { becomes } from '../support/wait';
import { agreesWithBackend, backendCart, bagLines, goods, mei, openBag } from './bag';
import { quantityField } from './lines';

const [own, plain, salts, device] = [goods.twoSave20, goods.plain[0], goods.ofSupplier('S01'), goods.ofSupplier('S02')];
const [gift, sample] = ['910001', '900001'];

/** Drives the bag of one market, with that market's texts. */
function shopperIn(page: Page, shop: Shop, market: MarketCode, language: string) {
  const texts: Record<string, string> = JSON.parse(readFileSync(`src/translations/${language}.json`, 'utf8'));
  const text = (key: string) => texts[key] ?? assert.fail(`No text ${key}`);
  /** The control whose name contains a text, whatever replaces its placeholder. */
  const control = (within: Page | Locator, key: string) =>
    within.getByRole('button', { name: new RegExp(text(key).replace('{name}', '.+')) });
  const quantities = ({ entries = [] }: CartWsDTO) =>
    Object.fromEntries(entries.map(({ product, quantity }) => [product?.code, quantity]));
  function lineOf({ entries }: CartWsDTO, code?: string): Locator {
    const name = entries?.find(({ product }) => product?.code === code)?.product?.name ?? '';
    return bagLines(page).filter({ has: page.getByText(name, { exact: true }) });
  }

  /** Waits until the backend has these quantities, and checks that lines, summary and badge show its figures. */
  async function holds(expected: Record<string, number>): Promise<CartWsDTO> {
    await becomes(async () => quantities(await backendCart(shop, { market })), expected);
    const cart = await agreesWithBackend(page, shop, { market });
    for (const { product, quantity, totalPrice } of cart.entries ?? []) {
      const line = lineOf(cart, product?.code);
      const total = totalPrice?.value ? totalPrice.formattedValue : text('mybag_label_free');
      await becomes(() => line.getByTestId('bag-line-total').textContent(), total);
      if (totalPrice?.value) await becomes(() => quantityField(line).inputValue(), String(quantity));
    }
    return cart;
  }

  async function choose(line: Locator, action: string): Promise<void> {
    await control(line, 'mybag_line_button_more').click();
    await line.getByRole('button', { name: `${text(action)}, ` }).press('Enter');
  }

  /** Codes are entered in the checkout's promotion sheet. Ends in the bag again. */
  async function inPromotionSheet(act: (sheet: Locator) => Promise<void>): Promise<void> {
    await goToCheckout(page);
    await control(checkout(page), 'checkout_footer_button_promotions').click();
    const sheet = page.getByRole('dialog');
    await act(sheet);
    await button(sheet, text('mybag_promotioncentre_button_confirm')).click();
    await sheet.waitFor({ state: 'detached' });
    await checkoutIsIdle(page);
    const { amountToPay } = await backendCart(shop, { market });
    await becomes(() => checkoutTotal(page).textContent(), amountToPay?.formattedValue);
    await button(page, text('ui_button_back')).last().click();
    await checkout(page).waitFor({ state: 'detached' });
  }

  return { text, control, lineOf, holds, choose, inPromotionSheet };
}

for (const market of marketCodes) {
  // The backend answers in it where a request names none.
  const language = defaultLanguage(market).file;
  // The checkout asks whether the bag can be delivered by express, which is rejected for a supplier's line.
  const start = { market, language, member: mei, path: beforeTheApp, provokes: /status of 400/ };
  journey(`${market}: the bag agrees with the backend after every step`, start, async (page, shop) => {
    const { text, control, lineOf, holds, choose, inPromotionSheet } = shopperIn(page, shop, market, language);
    const bag = page.getByTestId('bag');
    const summary = bag.getByTestId('bag-summary');
    const shows = (amount?: string) => summary.getByText(`-${amount}`, { exact: true }).first().waitFor();

    await openBag(page, shop, { market, lines: [own, plain, salts, device].map((code) => [code, 1]) });
    let cart = await holds({ [own]: 1, [plain]: 1, [salts]: 1, [device]: 1 });
    const suppliers = cart.consignmentDeliveries?.flatMap(({ supplier }) => supplier?.name ?? []) ?? [];
    assert.equal(suppliers.length, 2);
    for (const name of suppliers) await summary.getByText(name).waitFor();

    // Change the quantity: by the stepper, which earns an offer, and by typing, which earns a gift.
    await control(lineOf(cart, own), 'controls_quantity_button_more').click();
    cart = await holds({ [own]: 2, [plain]: 1, [salts]: 1, [device]: 1 });
    await shows(cart.productDiscounts?.formattedValue);
    await quantityField(lineOf(cart, plain)).fill('15');
    await quantityField(lineOf(cart, plain)).press('Enter');
    const kept = { [own]: 2, [plain]: 15 };
    await holds({ ...kept, [salts]: 1, [device]: 1 });

    // Delete, save for later and move back.
    await choose(lineOf(cart, salts), 'mybag_swipe_button_delete');
    await holds({ ...kept, [device]: 1 });
    await choose(lineOf(cart, device), 'mybag_swipe_button_save_for_later');
    await holds(kept);
    await button(bag, text('mybag_label_saveForLate')).click();
    await bag.waitFor({ state: 'hidden' });
    await choose(page.getByTestId('bag-line').filter({ visible: true }), 'mybag_swipe_button_add_to_bag');
    await bag.waitFor();
    await holds({ ...kept, [device]: 1 });

    // A gift and a sample.
    await control(bag, 'mybag_label_1FreeSample').click();
    await page
      .getByRole('radiogroup', { name: text('mybag_free_sample_title') })
      .getByRole('radio')
      .first()
      .click();
    await button(page, text('mybag_free_sample_label_confirm')).click();
    await bag.waitFor();
    await holds({ ...kept, [device]: 1, [sample]: 1 });
    await bag.getByTestId('bag-gifts').getByRole('checkbox').first().click();
    const all = { ...kept, [device]: 1, [sample]: 1, [gift]: 1 };
    const withoutCode = await holds(all);

    // Apply a code and remove it.
    const applied = (sheet: Locator) => control(sheet, 'mybag_promotioncentre_button_remove').first();
    await inPromotionSheet(async (sheet) => {
      await sheet.getByRole('textbox').first().fill('WELCOME10');
      await sheet.getByRole('textbox').first().press('Enter');
      await applied(sheet).waitFor();
    });
    cart = await holds(all);
    assert.ok(Number(cart.amountToPay?.value) < Number(withoutCode.amountToPay?.value));
    await shows(cart.ovraCouponAmount?.formattedValue);
    await inPromotionSheet(async (sheet) => {
      await applied(sheet).click();
      await applied(sheet).waitFor({ state: 'detached' });
    });
    assert.deepEqual((await holds(all)).amountToPay, withoutCode.amountToPay);
  });
}

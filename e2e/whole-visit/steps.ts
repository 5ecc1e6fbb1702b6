import type { Page } from 'playwright-core';
import type { MarketCode } from '@/config/markets';
import { checkout, checkoutIsIdle, goToCheckout, pressOrder } from '../checkout/checkout';
import { registers } from '../login/sign-in';
import { payByCard } from '../payment/gateway';
import { confirmPayment, openPaymentSheet, paymentSheet } from '../payment/sheet';
import { addButton, price, productPage, sheet } from '../product-detail/product-page';
import { fill, verify } from '../registration/loyalty-form';
import { codeBoxes, fillDetails, input, NEW_PASSWORD, pressMain, verifyMobile } from '../registration/sign-up';
import { field } from '../search/steps';
import { addressField, fillAddressForm, saveAddress, shownStreet } from '../support/address-form';
import { button, tiles } from '../support/find';
import { codeSentTo } from '../support/outbox';
import type { Shop } from '../support/shop';
import { becomes } from '../support/wait';

// What shoppers press on the way to an order. Unless a comment says so, it works in every language.

/** For the start of a journey: answers take half a second, and lack the names that only this stand-in sends. */
export const realBackend = { withoutOwnNames: true, faults: [{ match: '*', delayMs: 500 }], minutes: 5 };

/** Counts the shopper's presses from now on. Those on a payment provider's page are not the app's. */
export const countPresses = (page: Page): Promise<unknown> =>
  page.evaluate(`window.presses = 0; addEventListener('pointerdown', () => (presses += 1), true);`);

/** From the choice of market through the welcome pages to the home page. */
export async function beginShopping(page: Page, market: MarketCode): Promise<void> {
  await page.getByRole('button').last().click();
  const next = page.getByTestId('buttonNext');
  await next.click();
  await page.getByTestId('viewPageIndicator').getByRole('button').nth(1).and(page.locator('[aria-current]')).waitFor();
  await next.click();
  await page.getByTestId('buttonNotNow').click();
  // The first guest there is offered a coupon.
  if (market === 'ph') await page.getByTestId('closeAdsBtn').click();
}

/** From the home to the page of a product. */
export async function findProduct(page: Page, words: string, product: string): Promise<void> {
  await page.getByTestId('buttonSearch').first().click();
  await field(page).fill(words);
  await field(page).press('Enter');
  await tiles(page).filter({ hasText: product }).first().click();
  await price(page).waitFor();
}

async function openBagOf(page: Page, units: number): Promise<void> {
  const bag = productPage(page).getByTestId('buttonMyBag');
  await bag.getByText(String(units), { exact: true }).waitFor();
  await sheet(page).waitFor({ state: 'detached' });
  await bag.click();
}

/** Adds the product to the bag, which then holds that many, confirms its size, and opens the bag. */
export async function addToBag(page: Page, units = 1): Promise<void> {
  await addButton(page).click();
  await sheet(page).getByTestId('viewBottomBtn').click();
  await openBagOf(page, units);
}

/** The same with the largest size. */
export async function addLargest(page: Page): Promise<void> {
  await addButton(page).click();
  const sizes = (checked?: boolean) => sheet(page).getByRole('radio', { name: /^\d+ ?ml$/, checked });
  const size = await sizes().last().innerText();
  await sizes().last().click();
  await sizes(true).getByText(size).waitFor();
  await sheet(page).getByTestId('viewBottomBtn').click();
  await openBagOf(page, 1);
}

async function signUpInHongKong(page: Page, shop: Shop, mobileNumber: string): Promise<void> {
  const form = page.getByTestId('SignUp_HK');
  const person = { firstName: 'Lin', lastName: 'Ho', email: 'lin@example.com', mobileNumber };
  await fill(form, { ...person, password: NEW_PASSWORD, confirmPassword: NEW_PASSWORD });
  await verify(form, shop, mobileNumber);
  await form.getByTestId('terms').click();
  await form.getByTestId('viewBottomBtn').click();
}

async function signUp(page: Page, shop: Shop, market: MarketCode, mobile: string): Promise<void> {
  if (market === 'tw' || market === 'ph') await page.getByTestId('joinnow_no_text').click();
  if (market === 'sg') {
    await page.getByText('I am new here').click();
    await input(page, 'SignUpMobile_SG', 'mobileNumber').fill(mobile);
    await pressMain(page, 'SignUpMobile_SG');
    await codeBoxes(page).fill(await codeSentTo(shop, mobile));
  } else await verifyMobile(page, shop, mobile);
  await fillDetails(page);
  await pressMain(page, 'SignUp');
}

/** From the page that offers to sign in and up to the one that was open before. */
export async function register(page: Page, shop: Shop, market: MarketCode, mobile: string): Promise<void> {
  await registers(page).getByTestId('buttonSignUp').click();
  await (market === 'hk' ? signUpInHongKong(page, shop, mobile) : signUp(page, shop, market, mobile));
  // Thailand asks whether to keep the bag.
  if (market === 'th') await page.getByRole('alertdialog').getByRole('button').last().click();
  await pressMain(page, 'ThankYou');
}

/** From a guest's bag to the same bag as a member. */
export async function join(page: Page, shop: Shop, market: MarketCode, mobile: string): Promise<void> {
  await page.getByTestId('bag').getByRole('button').last().click();
  await register(page, shop, market, mobile);
}

/** From the bag to a checkout with a delivery address. Returns the street. */
export async function giveFirstAddress(page: Page, market: MarketCode, mobile: string): Promise<string> {
  // These two ask for the address at the checkout, the others in the bag.
  const isAskedLater = market === 'ph' || market === 'vn';
  if (isAskedLater) {
    await goToCheckout(page);
    await pressOrder(page);
  } else {
    await page.getByTestId('bag').getByTestId('myBagDeliveryMethod').click();
    await page.getByTestId('delivery-choice').getByRole('button').nth(1).click();
  }
  const recipient = ['firstName', 'lastName', 'mobileNumber'].map((name) => addressField(page, name));
  await becomes(() => Promise.all(recipient.map((field) => field.inputValue())), ['Lin', 'Ho', mobile]);
  const street = shownStreet((await fillAddressForm(page, market)).typed.addressLine1);
  await saveAddress(page);
  if (!isAskedLater) {
    await page.getByTestId('myBagDeliveryMethod').getByText(street).waitFor();
    await goToCheckout(page);
  }
  await page.getByTestId('delivery-address').getByText(street).waitFor();
  await checkoutIsIdle(page);
  return street;
}

/** Orders, and pays with a card that the shop has not seen before. */
export async function orderByCard(page: Page): Promise<void> {
  await openPaymentSheet(page);
  await paymentSheet(page).getByRole('radio').first().click();
  await paymentSheet(page).getByRole('radio', { checked: true }).waitFor();
  await confirmPayment(page);
  await pressOrder(page);
  await payByCard(page);
}

/** Applies a coupon at the checkout, in English or Taiwan's Chinese. */
export async function useCoupon(page: Page, name = /./): Promise<void> {
  await button(checkout(page), /^(Codes, coupons and bank offers|優惠碼、優惠券及銀行優惠)/).click();
  await page.getByTestId('viewCoupon').click();
  const coupons = page.getByTestId('checkout-choice');
  await coupons.getByRole('checkbox', { name }).first().click();
  await coupons.getByTestId('viewBottomBtn').click();
  await coupons.waitFor({ state: 'detached' });
}

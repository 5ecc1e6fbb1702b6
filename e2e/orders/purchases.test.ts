import assert from 'node:assert/strict';
import { backendCart, bagLines, mei } from '../bag/bag';
import { accountTab, answerAlert } from '../login/sign-in';
import { openScreen } from '../support/app-life';
import { backArrow, button, heading, tab } from '../support/find';
import { journey } from '../support/journey';
import { becomes, scrollUntil } from '../support/wait';
import { backendOrders, nora, openOrders } from './orders';

journey('products bought in a store are reordered', { member: mei, hasFailures: true }, async (page, shop) => {
  const purchases = page.getByTestId('store-purchase');
  const products = page.getByTestId('sold-product');
  await openOrders(page);
  await shop.fail({ match: 'GET */storeOrders', status: 400, times: 1 });
  await tab(page, 'In store').click();
  await button(page, /try again/i).click();
  await button(page, /^Month/).click();
  await page.getByRole('option').nth(1).click();
  await becomes(() => purchases.count(), 2);
  await purchases.first().getByRole('button').click();
  await products.first().waitFor();
  await purchases.last().getByRole('button').click();
  await page.getByText('Only sold in stores').waitFor();
  assert.equal(await products.count(), 2);

  await products.first().getByRole('button').last().click();
  await becomes(async () => (await backendCart(shop))?.entries?.map(({ quantity }) => quantity), [1]);
  await button(page, 'Reviews').first().click();
  await page.getByRole('textbox').last().waitFor();
});

journey('the account tab leads to receipts, subscriptions and reordering', { member: nora }, async (page, shop) => {
  await accountTab(page).click();
  await button(page, /^Digital receipt/i).click();
  await button(page, 'Turn on digital receipts').click();
  await answerAlert(page, 'Go paperless?', 'Confirm');
  await heading(page, 'Digital receipts are on').waitFor();
  await scrollUntil(page, async () => (await page.getByTestId('receipt').count()) > 10);
  await page.getByTestId('receipt').first().getByRole('button').click();
  await page.frameLocator('iframe').last().getByRole('heading').first().waitFor();
  await backArrow(page).click();
  await backArrow(page).click();

  await button(page, /subscription/i).click();
  await button(page, 'Show details').click();
  await becomes(() => page.getByTestId('subscription-delivery').count(), 3);
  await button(page, 'Track').click();
  await page.getByTestId('order-track').getByTestId('order-line').waitFor();
  await backArrow(page).click();
  await backArrow(page).click();

  await button(page, /again|re-?order/i).click();
  const boxes = page.getByTestId('buy-again').getByRole('checkbox').filter({ hasNotText: 'Out of stock' });
  await boxes.nth(1).click();
  await boxes.nth(2).click();
  await button(page, 'Add to bag (2)').dblclick();
  await bagLines(page).first().waitFor();
  const { entries } = await backendCart(shop, { member: nora });
  assert.deepEqual(
    entries?.map(({ quantity }) => quantity),
    [1, 1],
  );
  const [latest] = await backendOrders(shop, { member: nora });
  assert.equal(entries?.[0]?.product?.code, latest?.entries?.[0]?.product?.code);

  // No screen links to Hong Kong's own list.
  await openScreen(page, 'SubscriptionHistoryList');
  await button(page, '3 monthly orders').click();
  await becomes(() => page.getByTestId('planned-order').count(), 3);
});

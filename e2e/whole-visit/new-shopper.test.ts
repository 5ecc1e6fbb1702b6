import assert from 'node:assert/strict';
import { describe } from 'node:test';
import { bagLines, bagTotal } from '../bag/bag';
import { checkoutTotal, goToCheckout } from '../checkout/checkout';
import { orderDetails, orderLines, orderRow } from '../orders/orders';
import { thankYou } from '../payment/gateway';
import { addButton, productPage } from '../product-detail/product-page';
import { journey } from '../support/journey';
import {
  addLargest,
  beginShopping,
  countPresses,
  findProduct,
  giveFirstAddress,
  join,
  orderByCard,
  realBackend,
} from './steps';

// Each market opens in its own language: the search text, and the name of the product. The last column is how many
// presses the order takes at most.
const markets = [
  ['hk', 'serum', 'Oat Soothing Serum', '91234567', 29],
  ['tw', '精華', '玻尿酸亮白精華液', '912345678', 30],
  ['sg', 'serum', 'Oat Soothing Serum', '81234567', 26],
  ['my', 'shampoo', 'Yuzu Smooth Shampoo', '123456789', 27],
  ['th', 'เซรั่ม', 'เซรั่ม ข้าวโอ๊ต ปลอบประโลมผิว', '812345678', 28],
  ['ph', 'serum', 'Oat Soothing Serum', '8951230001', 28],
  ['id', 'serum', 'Serum Oat Menenangkan', '895338300001', 28],
  ['vn', 'dầu gội', 'Dầu gội quýt yuzu suôn mượt', '912345678', 31],
] as const;

// All at once: they mostly wait for answers.
const together = { concurrency: markets.length };

describe('from the first launch to the order in the history, by pressing only', together, () => {
  for (const [market, words, product, mobile, most] of markets) {
    // Taiwan's backend responds with 404 for a member without a transaction password.
    const start = { isFirstLaunch: true, market, ...realBackend, hasFailures: market === 'tw' };
    journey(`in ${market}`, start, async (page, shop) => {
      await countPresses(page);
      await beginShopping(page, market);
      await findProduct(page, words, product);
      await addLargest(page);
      await join(page, shop, market, mobile);
      await bagLines(page).getByText(product).waitFor();
      await bagTotal(page).waitFor();

      const street = await giveFirstAddress(page, market, mobile);
      const total = (await checkoutTotal(page).textContent()) ?? '';
      await orderByCard(page);
      await thankYou(page).getByText(street).waitFor();
      const presses = await page.evaluate<number>('presses');
      assert.ok(presses <= most, `${presses} presses`);
      assert.equal(await page.getByTestId('order-total').textContent(), total);
      const number = await page.getByTestId('order-number').innerText();

      await thankYou(page).getByRole('button').nth(-2).click();
      await orderRow(page, number).getByText(total, { exact: true }).waitFor();
      await orderRow(page, number).getByRole('link').click();
      await orderLines(page).getByText(product).waitFor();
      await orderDetails(page).getByText(total, { exact: true }).first().waitFor();
    });
  }
});

const voucher = { link: 'PDP/BP_920001', ...realBackend };

journey('a voucher is sent by email, so its order needs no address', voucher, async (page, shop) => {
  await addButton(page).click();
  const bag = productPage(page).getByTestId('buttonMyBag');
  await bag.getByText('1', { exact: true }).waitFor();
  await bag.click();
  await join(page, shop, 'hk', '91234567');
  await goToCheckout(page);
  await orderByCard(page);
  await thankYou(page).getByText('Sent by email').waitFor();
});

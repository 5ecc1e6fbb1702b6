import { goods, mei, openBag, setStock } from '../bag/bag';
import { checkoutIsIdle, goToCheckout, pressOrder } from '../checkout/checkout';
import { orderDetails, orderRow } from '../orders/orders';
import { payByCard, thankYou } from '../payment/gateway';
import { returnAfter } from '../support/app-life';
import { backArrow, button } from '../support/find';
import { beforeTheApp, journey } from '../support/journey';
import { realBackend } from './steps';

const [kept, soldOut] = goods.plain;

journey(
  'an app that is left open until the next day goes on from the bag, the checkout and an order',
  { member: mei, path: beforeTheApp, ...realBackend, hasFailures: true },
  async (page, shop) => {
    await openBag(page, shop, {
      lines: [
        [kept, 1],
        [soldOut, 1],
      ],
    });
    await setStock(shop, soldOut, 0);
    await returnAfter(page, shop, 24);
    await button(page.getByTestId('bag-error-section'), 'Delete').click();
    await page.getByTestId('bag-error-section').waitFor({ state: 'detached' });

    await goToCheckout(page);
    const slot = page.getByTestId('time-slot');
    await slot.click();
    await page.getByTestId('time-slots').getByRole('radio').nth(2).click();
    await button(page, 'Confirm').click();
    await slot.getByText('18:00').waitFor();
    await checkoutIsIdle(page);
    await returnAfter(page, shop, 24);
    await slot.getByText('Choose a day and time').waitFor();

    await pressOrder(page);
    await payByCard(page);
    await thankYou(page).waitFor();
    const code = await page.getByTestId('order-number').innerText();
    await button(page, 'My orders').click();
    await orderRow(page, code).getByRole('link').click();
    await button(page, 'Cancel order').waitFor();
    await fetch(`${shop.url}/__control/orders`, { method: 'POST', body: JSON.stringify({ isToEnd: true }) });
    await returnAfter(page, shop, 24);
    await orderDetails(page).getByText('Delivered').first().waitFor();
    await button(page, 'Cancel order').waitFor({ state: 'detached' });
    await backArrow(page).click();
    await orderRow(page, code).getByText('Delivered').waitFor();
  },
);

import type { Page } from 'playwright-core';
import { accountTab } from '../login/sign-in';
import { orderDetails, orderLines, orderRow } from '../orders/orders';
import { button } from '../support/find';

// What a member presses once an order is placed, in English and in Taiwan's Chinese.

export async function openOrder(page: Page, number: string): Promise<void> {
  await accountTab(page).click();
  await button(page.getByTestId('Account'), /^(Order history|訂單紀錄)/).click();
  await orderRow(page, number).getByRole('link').click();
}

/** From the order's page and back to it. */
export async function review(page: Page, comment: string): Promise<void> {
  await button(orderDetails(page), /^(Review|撰寫評價)$/).click();
  await page.getByRole('textbox').fill(comment);
  await button(page, /^(Submit|送出)$/).click();
  const seeReviews = button(page, /^(See my reviews|查看我的評價)$/);
  await seeReviews.click();
  await page.getByRole('article').filter({ hasText: comment }).waitFor();
  const back = button(page, /^(Back|返回)$/).last();
  await back.click();
  await seeReviews.waitFor();
  await back.click();
}

/** From the order's page, and back to it. Only Taiwan offers returns in the app. */
export async function sendBack(page: Page, number: string, product = ''): Promise<void> {
  await orderLines(page).filter({ hasText: product }).getByTestId('order-line-return').first().click();
  const request = page.getByTestId('order-return');
  await request.getByRole('radio').first().click();
  await request.getByTestId('viewBottomBtn').click();
  const alert = page.getByRole('alertdialog');
  await button(alert.filter({ hasText: '確定申請退回' }), '確定').click();
  await alert.filter({ hasText: '我們已收到您的退貨申請' }).getByRole('button').click();
  await openOrder(page, number);
  await orderDetails(page).getByText('退貨中').first().waitFor();
}

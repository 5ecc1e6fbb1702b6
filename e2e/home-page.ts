import assert from 'node:assert/strict';
import type { Locator, Page } from 'playwright-core';
import type { MarketCode } from '@/config/builds';

/** What the journeys through the home have in common. */

export const link = (page: Page, name: string | RegExp) => page.getByRole('link', { name, exact: true });

/** The flash sale's products are there: their names end in a price. */
export const flashProducts = (page: Page) =>
  page.locator('[role=presentation]', { has: page.getByRole('timer') }).getByRole('link', { name: /, .*\d/ });

/** Scrolls as a finger does, a part of a screen at a time: the page draws what comes near. */
export async function scrollTo(page: Page, wanted: Locator): Promise<void> {
  const isInSight = async () => {
    const box = (await wanted.count()) > 0 && (await wanted.first().boundingBox());
    return Boolean(box && box.y < 560);
  };
  await page.mouse.move(8, 400);
  for (let turn = 0; turn < 150 && !(await isInSight()); turn += 1) {
    await page.mouse.wheel(0, 300);
    await page.evaluate(() => new Promise((drawn) => requestAnimationFrame(() => requestAnimationFrame(drawn))));
  }
  assert.ok(await isInSight(), `Never came into sight: ${wanted}`);
}

/** What the choice of a shop for express orders leaves in the stored state. */
export function choseShop(market: MarketCode, isMember: boolean): object {
  const [name, displayName] = ['shop-1', 'Central Plaza'];
  if (!isMember) {
    const method = 'PickupExpressDelivery';
    return {
      cart: { homeDeliveryExpress: displayName, homeDeliveryExpressName: name, homeDeliveryExpressMethod: method },
    };
  }
  const deliveryMode = { code: 'PickupExpressDelivery', type: 'PICKUP_EXPRESS' };
  const express = { cartUsage: 'EXPRESS', deliveryMode, pickupStore: { name, displayName } };
  return { cart: { cart: { [`tvy${market}`]: { express } } } };
}

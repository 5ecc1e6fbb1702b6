import type { Page } from 'playwright-core';
import type { MarketCode } from '@/config/markets';
import type { RouteName } from '@/navigation/routes';
import { setClock } from './backend';
import type { Shop } from './shop';
import { until } from './wait';

// Leaving the app, restarting it, and what it remembers.

async function show(page: Page, state: 'hidden' | 'visible'): Promise<void> {
  await page.evaluate(`Object.defineProperty(document, 'visibilityState', { value: '${state}', configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));`);
  // The app has reacted once it has rendered again.
  await page.evaluate('new Promise(requestAnimationFrame)');
}

/** The shopper switches to another app and comes back. */
export async function leaveAndReturn(page: Page): Promise<void> {
  await show(page, 'hidden');
  await show(page, 'visible');
}

/** The shopper leaves the app open and comes back after some hours. Both clocks go on, but no timer runs meanwhile. */
export async function returnAfter(page: Page, shop: Shop, hours: number): Promise<void> {
  const absence = hours * 3_600_000;
  await page.clock.install({ time: await page.evaluate<number>('Date.now()') });
  await show(page, 'hidden');
  await setClock(shop, (await page.evaluate<number>('Date.now()')) + absence);
  await page.clock.fastForward(absence);
  await show(page, 'visible');
}

/** Once the code of a screen has arrived, that of no other does. Returns the function that ends this. */
export async function loseScriptsAfter(page: Page, screen: RouteName): Promise<() => Promise<void>> {
  const arrived = `performance.getEntriesByType('resource').some(({ name }) => name.includes('/${screen}-'))`;
  await until(() => page.evaluate<boolean>(arrived));
  const scripts = '**/*.js';
  await page.route(scripts, (route) => route.abort());
  return () => page.unroute(scripts);
}

/** The app's persisted state, as text. */
export const storedState = (page: Page): Promise<string> =>
  page.evaluate(`new Promise((resolve) => {
    indexedDB.open('keyval-store').onsuccess = ({ target }) => {
      const read = target.result.transaction('keyval').objectStore('keyval').get('root');
      read.onsuccess = () => resolve(read.result ?? '{}');
    };
  })`);

/**
 * Ends the app as a phone does, after it has gone to the background, and starts it again once `isStored` holds: a
 * condition on the persisted state, which is available as `state`.
 */
export async function restart(page: Page, isStored: string): Promise<void> {
  await show(page, 'hidden');
  await until(async () => page.evaluate(`((state) => Boolean(${isStored}))(${await storedState(page)})`));
  await page.goto(new URL(page.url()).origin);
}

/** What an earlier visit's choice of a shop for express orders left in the stored state. `pickUpAt` makes the choice. */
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

/** Opens a screen that nothing in the running app leads to, through the navigator of the screen in front. */
export const openScreen = (
  page: Page,
  route: string,
  params?: object,
  how: 'navigate' | 'push' = 'navigate',
): Promise<void> =>
  page
    .getByRole('button')
    .first()
    .evaluate(
      (element, target) => {
        let part = Object.entries(element).find(([key]) => key.startsWith('__reactFiber'))?.[1];
        while (!part.memoizedProps?.navigation) part = part.return;
        part.memoizedProps.navigation[target.how](target.route, target.params);
      },
      { route, params, how },
    );

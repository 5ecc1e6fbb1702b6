import type { Page } from 'playwright-core';

/** The middleware says from now on that there is a waiting room. */
export const openWaitingRoom = (page: Page): Promise<unknown> =>
  page.route('**/*QUEUE_IT_ENABLED', (route) =>
    route.fulfill({ json: { status: { code: 1000 }, data: [{ key: 'QUEUE_IT_ENABLED', value: 'true' }] } }),
  );

/** How often this start of the app has sent the shopper there. */
export const waitingRoomVisits = (page: Page) =>
  page.evaluate<number>(`vendorRecord.of('waitingRoom').filter(({ operation }) => operation === 'open').length`);

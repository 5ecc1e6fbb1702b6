import { Hono } from 'hono';
import { answerCall } from './answer';
import { allCalls } from './calls';
import { collectRoutes } from './routes';
import { Shop } from './state/shop';

test('every endpoint record has a route', () => {
  const unanswered = collectRoutes(allCalls).filter(({ answer }) => !answer);
  expect(unanswered.flatMap(({ names }) => names)).toEqual([]);
});

test('a call without a route returns an error with the name of the call', async () => {
  const app = new Hono();
  const shop = new Shop(() => new Date());
  for (const route of collectRoutes({})) app.on(route.method, route.path, (c) => answerCall(c, route, shop, {}));
  const response = await app.request('/api/v2/products/400020/crossselling');
  expect([response.status, (await response.json()).errors[0].message]).toEqual([501, 'getProductCrosssellingApi']);
});

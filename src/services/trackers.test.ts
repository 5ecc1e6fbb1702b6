import { testShop } from '@test/shop';
import { Dialogs } from '@/alerts/dialogs';
import { InsiderTracker } from '@/analytics/insider-tracker';
import { O2aiTracker } from '@/analytics/o2ai-tracker';
import { DefaultLogger } from '@/analytics/tintly-logger';
import { NavigationService } from '@/navigation/navigation-service';
import { RNInsider } from '@/platform/insider';
import { connectTrackers, sendColourEvents } from './trackers';

let stop: () => void;
beforeAll(async () => {
  stop = await testShop.start();
});
afterAll(() => stop());
afterEach(() => jest.useRealTimers());

const source = { _id: 'r1_x' };
const product = (code: string) => ({ code, name: code });

interface Sent {
  event: string;
  clickAction?: { product: { id: string } };
  productImpression?: { impressions: { id: string; positionIndex: number }[] };
}
const batches = async (): Promise<Sent[][]> =>
  (await testShop.seen('/tracking/events')).map(({ body }) => (body as { records: Sent[] }).records);
const ids = (records: Sent[]) =>
  records.map((record) => record.clickAction?.product?.id ?? record.productImpression?.impressions.map(({ id }) => id));

/** Only the timers of batches are frozen; requests continue. */
const freeze = () => jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask', 'Date'] });

test('each record is sent once, also while a request is running or has failed', async () => {
  const { settled } = await testShop.enter();
  const alert = jest.spyOn(Dialogs, 'showApiError');
  const failPage = jest.spyOn(NavigationService, 'replace');
  await testShop.failing({ match: '*/tracking/events', status: 503, delayMs: 50, times: 1 });
  freeze();
  O2aiTracker.postO2aiProductClick(product('A'), source);
  O2aiTracker.postO2aiProductClick(product('B'), source);
  jest.advanceTimersByTime(10_000);
  O2aiTracker.postO2aiAddToBasket(product('C'), source);
  jest.useRealTimers();
  await settled();
  const outcome = await new Promise((resolve) => {
    const detail = { categoryCode: 'face' };
    O2aiTracker.postO2aiCategoryClick(
      null,
      source,
      detail,
      () => resolve('ok'),
      () => resolve('failed'),
    );
  });
  expect(outcome).toBe('ok');
  const sent = await batches();
  expect(sent.map(ids)).toEqual([
    ['A', 'B'],
    ['C', undefined],
  ]);
  expect(alert).not.toHaveBeenCalled();
  expect(failPage).not.toHaveBeenCalled();
});

test('each caller is notified of the end of a request, also if a later one replaces it or there is nothing to send', async () => {
  await testShop.enter();
  await testShop.failing({ match: '*/tracking/events', status: 503, delayMs: 100, times: 1 });
  const choose = (from: { _id: string }) =>
    new Promise((resolve) => {
      const [done, failed] = [() => resolve('ok'), () => resolve('failed')];
      O2aiTracker.postO2aiCategoryClick(null, from, {}, done, failed);
    });
  expect(await Promise.all([choose(source), choose(source), choose({ _id: '' })])).toEqual(['failed', 'ok', 'failed']);
  expect((await batches()).map((records) => records.length)).toEqual([1, 1]);
});

test('impressions of one recommendation are sent as one record; one without an id is not sent', async () => {
  const { settled } = await testShop.enter();
  freeze();
  O2aiTracker.postO2aiProductImpression([product('A')], source);
  O2aiTracker.postO2aiProductImpression([product('B')], { _id: 'r1_y' });
  O2aiTracker.postO2aiProductImpression([product('C')], { _id: 'r2' });
  O2aiTracker.postO2aiProductImpression([product('D')], { _id: 7 });
  jest.advanceTimersByTime(10_000);
  jest.advanceTimersByTime(10_000);
  jest.useRealTimers();
  await settled();
  expect((await batches()).flatMap(ids)).toEqual([['A', 'B'], ['C']]);
});

test('colours are reported in full batches and on leaving, and never twice', () => {
  jest.useFakeTimers();
  const send = jest.fn();
  const logger = new DefaultLogger(send);
  const event = (name: string) => ({ event: name, param: {} });
  const sizes = () => send.mock.calls.map(([events]) => events.length);
  logger.log(event('too early'));
  logger.initialize({ bufferCapacity: 2, bufferFlushInterval: 1000 });
  logger.activate();
  logger.activate();
  for (const name of ['a', 'b', 'c']) logger.log(event(name));
  expect(sizes()).toEqual([2]);
  jest.advanceTimersByTime(1000);
  logger.flush();
  expect(sizes()).toEqual([2, 1]);
  logger.log(event('dropped'));
  logger.deactivate();
  logger.activate();
  logger.flush();
  jest.advanceTimersByTime(5000);
  expect(sizes()).toEqual([2, 1]);
  logger.deactivate();
});

test('colour events are encrypted and contain the member; a guest’s are dropped, and failures are silent', async () => {
  const events = [{ event: 'AR_pdp', param: { productCode: '1' } }];
  await testShop.enter();
  await sendColourEvents(events);
  expect(await testShop.seen('/tintly')).toEqual([]);

  await testShop.enter({ member: true });
  await sendColourEvents(events);
  const [request] = await testShop.seen('/tintly');
  // The shop could decrypt it: both sides have the key.
  expect(request?.body).toEqual({ events });
  expect(request?.headers['x-content-iv']).toBeTruthy();
  expect(request?.headers['x-session-identical']).toMatch(/^\d+mei@example\.com$/);

  const alert = jest.spyOn(Dialogs, 'showApiError');
  await testShop.failing({ match: '*/tintly/*', body: { status: { code: 4711, sysMessage: 'No' } } });
  await sendColourEvents(events);
  expect(alert).not.toHaveBeenCalled();
});

test('the CRM service clears a member and recommends products', async () => {
  const { settled } = await testShop.enter();
  connectTrackers();
  InsiderTracker.cleanUserInsiderData('77');
  const answer = await new Promise<{ data: { item_id: string }[] }>((resolve) => {
    RNInsider.getSmartRecommendation('top', 'en_HK', 'HKD', resolve);
  });
  expect(answer.data.length).toBeGreaterThan(0);
  await settled();
  const paths = ['/identity', '/delete', '/attribute/delete'];
  const seen = (await testShop.seen('')).filter(({ path }) => paths.includes(path));
  expect(seen.map(({ path }) => path).sort()).toEqual([...paths].sort());
  expect(seen.every(({ body }) => (body as { identifiers: { uuid: string } }).identifiers.uuid === '77')).toBe(true);
});

import { lists, member } from '@test/requests/member';
import type { Sample } from '@test/requests/sample';
import { testShop } from '@test/shop';
import { buildSettings } from '@/config/build/build-settings';
import { httpClients } from '@/network/http-clients';
import type { Fault } from '../../backend/bench';
import { services } from './root-saga';

jest.mock('@/basics/retry-delays', () => ({ retryDelays: [0, 1, 1, 1] }));
jest.setTimeout(120_000);

let stop: () => void;
beforeAll(async () => {
  stop = await testShop.start();
  // Not every backend knows the keys of requests: the app has to find out by itself.
  buildSettings.omitsIdempotencyKey = true;
});
afterAll(() => stop());

const calls = services.flatMap((service) => Object.entries(service));
const changes = new Set(calls.flatMap(([, { type, isRead }]) => (isRead ? [] : [type])));
const methods = ['POST', 'PUT', 'PATCH', 'DELETE'];

test('every call that changes something says what happens when its answer is lost', () => {
  expect(calls.filter(([, { isRead, afterLoss }]) => !isRead && !afterLoss).map(([name]) => name)).toEqual([]);
});

type Ask = Awaited<ReturnType<typeof member>>;

/** What each change of the list leaves in a shop, and what its page is told. */
async function results(samples: Sample[], press: (ask: Ask, sample: Sample) => ReturnType<Ask>) {
  const ask = await member();
  const left = [];
  for (const sample of samples) {
    const { type, heard, wantsToHear } = await press(ask, sample);
    if (!changes.has(type)) continue;
    left.push({
      type,
      heard,
      isTold: heard.length > 0 || wantsToHear.done.length === 0,
      state: await testShop.state(),
    });
  }
  return left;
}

/**
 * How the answer to a request is lost: mostly the connection closes. For every fifth request it stays open without a
 * word, until the HTTP client gives up, which takes its time here too.
 */
const wayToLose = (index: number): Fault['lose'] => (index % 5 === 2 ? 'held' : 'closed');

function limitAnswers(timeout: number): void {
  for (const { defaults } of Object.values(httpClients)) defaults.timeout = timeout;
}

/**
 * The backend acts, and its answer is lost with the connection for some seconds. Who is told that it failed presses
 * again. Then the shop must hold the same as one whose answers arrived.
 */
test.each(lists)('changes of %s are made once when their answers are lost', async (_name, samples) => {
  const made = samples.filter((one) => !(Array.isArray(one) && (one[1].onlyFailures || one[1].leavesBehind)));
  const wanted = await results(made, (ask, sample) => ask(sample));
  const found = await results(made, async (ask, sample) => {
    const isChange = changes.has(ask.typeOf(sample));
    const lose = wayToLose(made.indexOf(sample));
    if (isChange) {
      await testShop.failing(...methods.map((method) => ({ match: `${method} *`, lose, times: 1 })), {
        match: 'GET *',
        drop: true,
        times: 1,
      });
    }
    limitAnswers(lose === 'held' ? 500 : 30_000);
    const first = await ask(sample);
    limitAnswers(30_000);
    await testShop.failing();
    return first.heard.includes('failed') ? ask(sample) : first;
  });
  const told = (list: typeof found) => list.map(({ state: _state, ...page }) => page);
  expect(told(found)).toEqual(told(wanted));
  for (const [index, { type, state }] of found.entries()) {
    // Line by line, so that a failure shows what was done twice, and by which request.
    const lines = (text = '') => text.split('\n').map((line) => `${type} ${line}`);
    expect(lines(state)).toEqual(lines(wanted[index]?.state));
  }
});

import { isDeepStrictEqual } from 'node:util';
import { exported, lists, member } from '@test/requests/member';
import type { Given, Sample, WithoutSample } from '@test/requests/sample';
import { testShop } from '@test/shop';
import { type RootState, rootReducer } from '@/store/root-reducer';
import { services } from './root-saga';

jest.mock('@/basics/retry-delays', () => ({ retryDelays: [0, 1, 1, 1, 1] }));

let stop: () => void;
beforeAll(async () => {
  stop = await testShop.start();
});
afterAll(() => stop());
afterEach(() => jest.restoreAllMocks());
jest.setTimeout(60_000);

const excused = exported
  .filter(([name]) => name === 'withoutSample')
  .flatMap(([, reasons]) => Object.keys(reasons as WithoutSample));

/** Some requests raise `loading` in these and never lower it: their screens follow the callbacks instead. */
const neverLowered = [
  'app',
  'appDecorate',
  'bankPromotion',
  'brand',
  'chat',
  'citiPayWithPoint',
  'coupon',
  'orderReview',
  'review',
  'search',
  'wishlist',
];

/** Slices that would show an endless load; `appUi` would block the screen. */
const busySlices = (state: RootState) =>
  Object.entries(state)
    .filter(([name, slice]) => !neverLowered.includes(name) && (slice as { loading?: unknown }).loading === true)
    .map(([name]) => name);

const initialState = rootReducer(undefined, { type: 'START' });

/** Whether the store has a new value at that place. */
function isKept(place: (state: RootState) => unknown, state: RootState): boolean {
  const value = place(state);
  return value !== undefined && value !== null && !isDeepStrictEqual(value, place(initialState));
}

describe.each(lists)('the calls of %s', (_name, samples) => {
  test('are complete, get a response, and call back once', async () => {
    const faults = jest.spyOn(console, 'error');
    const ask = await member();
    let before = (await testShop.seen('')).length;
    for (const sample of samples.filter((one) => !(Array.isArray(one) && one[1].onlyFailures))) {
      const { type, heard, wantsToHear, told, state, kept, isLocal } = await ask(sample);
      const sent = (await testShop.seen('')).slice(before);
      before += sent.length;
      const addresses = sent.map(({ path, query }) => decodeURI(path) + Object.values(query).join());
      expect({
        type,
        heard,
        isSent: sent.length > 0,
        refused: sent.filter(({ status }) => status !== 200).map(({ path, status }) => `${status} ${path}`),
        unfilled: addresses.filter((address) => /[{}]|undefined|\[object/.test(address)),
        failures: told.filter((one) => /_FAILT?URE/.test(one)),
        isKept: !kept || isKept(kept, state),
        busy: busySlices(state),
      }).toEqual({
        type,
        heard: wantsToHear.done,
        isSent: !isLocal,
        refused: [],
        unfilled: [],
        failures: [],
        isKept: true,
        busy: [],
      });
    }
    expect(faults).not.toHaveBeenCalled();
  });

  test.each([
    // A refusal that no handler mistakes for a lost token, a crash or the waiting room.
    ['a refusal', { status: 400, body: { errors: [{ msgCode: 'E1' }] } }],
    ['a lost connection', { drop: true }],
  ])('after %s call back once, store nothing and end the loading state', async (_fault, fault) => {
    const faults = jest.spyOn(console, 'error');
    const ask = await member();
    await testShop.failing({ match: '*', ...fault });
    for (const sample of samples) {
      const { type, heard, wantsToHear, told, state, neverFails, afterFailure } = await ask(sample);
      const hasOwnWay = neverFails || afterFailure;
      expect({
        type,
        heard,
        successes: hasOwnWay ? [] : told.filter((one) => one.includes('_SUCCESS')),
        busy: busySlices(state),
      }).toEqual({
        type,
        heard: afterFailure ?? (neverFails ? wantsToHear.done : wantsToHear.failed),
        successes: [],
        busy: [],
      });
    }
    expect(faults).not.toHaveBeenCalled();

    await testShop.failing();
    const again = await ask(samples[0] as Sample);
    expect(again.heard).toEqual(again.wantsToHear.done);
  });

  test.each([
    ['without a body', ''],
    ['without data', { status: { code: 1000 } }],
  ])('after a response %s end the loading state, and call back once', async (_answer, body) => {
    // Such answers make some steps throw, and the engine reports that.
    jest.spyOn(console, 'error').mockImplementation(() => undefined);
    const ask = await member();
    await testShop.failing({ match: '*', body });
    for (const sample of samples) {
      const { type, heard, wantsToHear, state, afterFailure, mayStaySilent } = await ask(sample);
      const waitsForEither = wantsToHear.done.length > 0 && wantsToHear.failed.length > 0;
      expect({
        type,
        isLeftWaiting: waitsForEither && !mayStaySilent && heard.length === 0,
        isToldTwice: heard.length > (afterFailure?.length || 1),
        busy: busySlices(state),
      }).toEqual({ type, isLeftWaiting: false, isToldTwice: false, busy: [] });
    }
  });
});

test('every call of every service has a sample, or a reason for having none', () => {
  const given = { state: initialState, brand: {} } as Given;
  const nobody = () => undefined;
  const requests = lists.flatMap(([, samples]) => samples.map((one) => (Array.isArray(one) ? one[0] : one)));
  const tried = new Set<string | undefined>(requests.map((request) => request(nobody, nobody, given).type));
  const untried = services
    .flatMap((service) => Object.entries<{ type?: string }>(service))
    .filter(([, { type }]) => !tried.has(type))
    .map(([name]) => name);
  expect({
    'need a sample in test/requests/': untried.filter((name) => !excused.includes(name)),
    'have a sample, but stand under withoutSample too': excused.filter((name) => !untried.includes(name)),
  }).toEqual({ 'need a sample in test/requests/': [], 'have a sample, but stand under withoutSample too': [] });
});

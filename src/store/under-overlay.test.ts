/*
 * Checks that works share one overlay, which stays up while at least one share is held. A share
 * ends with its work, with its page or at the time limit. The tests use the same store, so each
 * must end with no share left.
 */
import { recordingStore } from '@test/recording-store';
import { Completer } from '@/basics/completer';
import { lowerOverlayOfClosedPages, pageInFront, underOverlay } from './under-overlay';

function begin(options?: Parameters<typeof underOverlay>[1]) {
  const isDone = new Completer<boolean>();
  const run = async () => {
    if (!(await isDone.promise)) throw new Error('refused');
  };
  // Without the catch, a refused work would reject the promise that `fail` returns and break the
  // test.
  const work = underOverlay(run, options).catch(() => undefined);
  // The returned function settles the work and hands back its promise, so awaiting it lasts until
  // the overlay share is given up.
  const after = (result: boolean) => () => {
    isDone.resolve(result);
    return work;
  };
  return { end: after(true), fail: after(false) };
}

const { getState } = recordingStore();
const isBlocked = () => getState().appUi.loading;

test('the overlay stays until the last of several works has ended', async () => {
  // The second work skips the waiting, and that counts for the shared overlay although the first
  // did not ask for it.
  const [first, second] = [begin(), begin({ skipWaiting: true })];
  expect(getState().appUi).toMatchObject({ loading: true, skipWaiting: true });
  await first.fail();
  expect(isBlocked()).toBe(true);
  await second.end();
  expect(getState().appUi).toMatchObject({ loading: false, skipWaiting: false });
});

test('a page that closes gives up its own share, once, unless the work concerns more than the page', async () => {
  pageInFront.key = () => 'list';
  const works = [begin(), begin()];
  // The key is read when a work begins: the two before belong to "list", the next one to
  // "product".
  pageInFront.key = () => 'product';
  const other = begin();
  lowerOverlayOfClosedPages(['home', 'product']);
  expect(isBlocked()).toBe(true);
  await other.end();
  expect(isBlocked()).toBe(false);

  const next = begin({ outlivesPage: true });
  // The shares of these works went with their page. Ending them now must not take away the share
  // of `next`.
  await Promise.all(works.map(({ end }) => end()));
  lowerOverlayOfClosedPages(['home']);
  expect(isBlocked()).toBe(true);
  await next.end();
  expect(isBlocked()).toBe(false);
});

test('work that never ends does not block the app for ever', () => {
  // The fake timers must be in place before `begin`, which starts the time limit.
  jest.useFakeTimers();
  begin();
  // 120 of the 180 seconds have passed here; the next 60 reach the limit exactly.
  jest.advanceTimersByTime(120_000);
  expect(isBlocked()).toBe(true);
  jest.advanceTimersByTime(60_000);
  expect(isBlocked()).toBe(false);
  jest.useRealTimers();
});

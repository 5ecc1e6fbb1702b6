const kept = { session: new Map<string, string>(), local: new Map<string, string>() };
const storage = (values: Map<string, string>) => ({
  getItem: (key: string) => values.get(key) ?? null,
  setItem: (key: string, value: string) => void values.set(key, value),
});
const hidden = jest.fn();

beforeAll(() => {
  jest.useFakeTimers();
  Object.assign(globalThis, {
    document: { addEventListener: hidden },
    sessionStorage: storage(kept.session),
    localStorage: storage(kept.local),
  });
});

const mockIsBesideOthers = jest.fn(async () => false);
jest.mock('./other-tabs.web', () => ({ OtherTabs: { wereOpen: () => mockIsBesideOthers() } }));

let session: string;
function startApp(): Promise<number> {
  let began = Promise.resolve(0);
  jest.isolateModules(() => {
    session = require('./session-id.web').sessionId;
    began = require('./visit.web').visitStartTime();
  });
  return began;
}

test('a tab continues its visit after a reload, but not when it is reopened hours later', async () => {
  const began = await startApp();
  const firstSession = session;
  expect(began).toBe(Date.now());
  jest.advanceTimersByTime(5 * 3_600_000);
  hidden.mock.lastCall?.[1]();
  jest.advanceTimersByTime(10_000);
  expect(await startApp()).toBe(began);
  expect(session).toBe(firstSession);

  jest.advanceTimersByTime(5 * 3_600_000);
  expect(await startApp()).toBe(Date.now());
  expect(session).not.toBe(firstSession);
});

test('a new tab continues the visit of those that are open, and begins one when there are none', async () => {
  const began = await startApp();
  jest.advanceTimersByTime(10_000);
  kept.session.clear();
  mockIsBesideOthers.mockResolvedValueOnce(true);
  expect(await startApp()).toBe(began);
  kept.session.clear();
  expect(await startApp()).toBe(Date.now());
});

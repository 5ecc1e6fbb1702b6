const kept = new Map<string, string>();
const hidden = jest.fn();

beforeAll(() => {
  jest.useFakeTimers();
  Object.assign(globalThis, {
    document: { addEventListener: hidden },
    sessionStorage: {
      getItem: (key: string) => kept.get(key) ?? null,
      setItem: (key: string, value: string) => void kept.set(key, value),
    },
  });
});

function startApp(): number {
  let began = 0;
  jest.isolateModules(() => {
    began = require('./visit.web').visitBegan();
  });
  return began;
}

test('a tab continues its visit after a reload, but not when it is reopened hours later', () => {
  const began = startApp();
  expect(began).toBe(Date.now());
  jest.advanceTimersByTime(5 * 3_600_000);
  hidden.mock.lastCall?.[1]();
  jest.advanceTimersByTime(10_000);
  expect(startApp()).toBe(began);

  jest.advanceTimersByTime(5 * 3_600_000);
  expect(startApp()).toBe(Date.now());
});

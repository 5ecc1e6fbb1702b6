import * as Linking from 'expo-linking';
import { firstUrl, onUrl } from './incoming-urls';

jest.mock('expo-linking', () => {
  /** What the phone keeps of the last link. */
  const kept: { url: string | null } = { url: null };
  return {
    kept,
    getLinkingURL: () => kept.url,
    clearInitialURL: () => {
      kept.url = null;
    },
    addEventListener: jest.fn(() => ({ remove: jest.fn() })),
  };
});
const { kept } = Linking as unknown as { kept: { url: string | null } };

test('a link is followed once, however often the screens mount', async () => {
  const heard = jest.fn();
  onUrl(heard);
  kept.url = 'first';
  expect([await firstUrl(), await firstUrl()]).toEqual(['first', null]);
  // The phone may have ended only the window: then the next link opens another one.
  kept.url = 'second';
  expect(await firstUrl()).toBe('second');

  kept.url = 'third';
  jest.mocked(Linking.addEventListener).mock.lastCall?.[1]({ url: 'third' });
  expect(heard.mock.calls).toEqual([['third']]);
  expect(await firstUrl()).toBeNull();
});

import * as Clipboard from 'expo-clipboard';
import { Platform } from 'react-native';
import { copiedText } from './clipboard';

jest.mock('expo-clipboard', () => ({ hasUrlAsync: jest.fn(), getStringAsync: jest.fn(async () => 'copied') }));

test.each([
  ['ios', false, ''],
  ['ios', true, 'copied'],
  ['android', false, 'copied'],
] as const)('on %s, with a link %p, the app reads "%s"', async (os, hasLink, text) => {
  jest.replaceProperty(Platform, 'OS', os);
  jest.mocked(Clipboard.hasUrlAsync).mockResolvedValue(hasLink);
  jest.mocked(Clipboard.getStringAsync).mockClear();
  expect(await copiedText()).toBe(text);
  // Reading makes an iPhone ask its owner.
  expect(Clipboard.getStringAsync).toHaveBeenCalledTimes(text ? 1 : 0);
});

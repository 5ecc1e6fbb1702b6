/*
 * The hook runs against a mocked listener, whose callback the test calls by hand with one message
 * for each code sent.
 */
import { renderHook } from '@testing-library/react-native';
import { awaitTextMessage } from '@/platform/sms-consent';
import { useCodeFromSms } from './use-code-from-sms';

// Every call returns its own stop function, so the stops can be counted per listener.
jest.mock('@/platform/sms-consent', () => ({ awaitTextMessage: jest.fn(() => jest.fn()) }));

test('the first six digits of the message are the code, and each code that was sent is waited for', () => {
  const onCode = jest.fn();
  const { rerender } = renderHook(({ sent }: { sent?: object }) => useCodeFromSms(sent, onCode), { initialProps: {} });
  expect(awaitTextMessage).not.toHaveBeenCalled();
  for (const text of ['Code 123456', 'Reference 12345678', 'Only 12345', '']) {
    rerender({ sent: {} });
    jest.mocked(awaitTextMessage).mock.lastCall?.[0](text);
  }
  expect(onCode.mock.calls).toEqual([['123456'], ['123456']]);
  // Each new `sent` stops the listener before it; the fourth is still listening, hence 0.
  const stops = jest.mocked(awaitTextMessage).mock.results.map(({ value }) => value.mock.calls.length);
  expect(stops).toEqual([1, 1, 1, 0]);
});

import { act, renderHook } from '@testing-library/react-native';
import { useCodeEntry } from './use-code-entry';

jest.useFakeTimers();

test('a code is sent once it is complete, a correction only after a pause, and a refused one is removed', async () => {
  let code = '';
  const sent: string[] = [];
  const verify = async () => {
    sent.push(code);
    return 'refused' as const;
  };
  const form = {
    value: () => code,
    emptyCode() {
      code = '';
    },
  };
  const { result, unmount } = renderHook(() => useCodeEntry(form, verify));
  const type = (text: string) =>
    act(async () => {
      code = text;
      await result.current.send();
    });
  const pause = () => act(() => jest.advanceTimersByTimeAsync(1000));

  for (const text of ['12345', '123456', '123457', '123458']) await type(text);
  expect(sent).toEqual(['123456']);
  await pause();
  await pause();
  expect([sent, result.current.outcome, code]).toEqual([['123456', '123458'], 'refused', '']);

  await type('111111');
  await type('222222');
  unmount();
  await jest.advanceTimersByTimeAsync(1000);
  expect(sent.slice(2)).toEqual(['111111']);
});

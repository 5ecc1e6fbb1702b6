import { act, renderHook } from '@testing-library/react-native';
import { useIsInFront } from '@/ui/layout/use-is-in-front';
import { usePollingLoad } from './use-polling-load';

jest.mock('@/ui/layout/use-is-in-front');
afterEach(() => jest.useRealTimers());

const nextRefresh = () => act(() => jest.runOnlyPendingTimersAsync());

test('the content is refreshed while its screen is in front, and kept after a failure', async () => {
  jest.useFakeTimers();
  jest.mocked(useIsInFront).mockReturnValue(true);
  const request = jest.fn().mockResolvedValue('first');
  const { result, rerender } = await renderHook(() => usePollingLoad(request, 'key'));

  await nextRefresh();
  request.mockRejectedValue(new Error('Offline'));
  await nextRefresh();
  expect(result.current.data).toBe('first');
  request.mockResolvedValue('second');
  await nextRefresh();
  expect(result.current.data).toBe('second');

  jest.mocked(useIsInFront).mockReturnValue(false);
  await rerender({});
  request.mockResolvedValue('third');
  await nextRefresh();
  expect(result.current.data).toBe('second');
});

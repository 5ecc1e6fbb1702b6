import { act, renderHook } from '@testing-library/react-native';
import { LiveStreamBridge } from '@/features/live-stream';
import { ask } from '@/store/ask';
import { useIsInFront } from '@/ui/layout/use-is-in-front';
import { useLiveVideos } from './use-live-videos';

jest.mock('@/store/ask');
jest.mock('@/ui/layout/use-is-in-front');
afterEach(() => jest.useRealTimers());

const nextRefresh = () => act(() => jest.runOnlyPendingTimersAsync());

test('the strip is refreshed while the tab is visible, and keeps its content after a failure', async () => {
  jest.useFakeTimers();
  jest.spyOn(LiveStreamBridge, 'isEnableLiveStreaming').mockReturnValue(true);
  const serve = (vid_id: string) => jest.mocked(ask).mockResolvedValue({ mediaLists: [{ vid_id, vid_status: '2' }] });
  jest.mocked(useIsInFront).mockReturnValue(true);
  serve('first');
  const { result, rerender } = await renderHook(useLiveVideos);
  const shown = () => result.current.videos?.map(({ vid_id }) => vid_id);

  await nextRefresh();
  jest.mocked(ask).mockRejectedValue(new Error('Offline'));
  await nextRefresh();
  expect(shown()).toEqual(['first']);
  serve('second');
  await nextRefresh();
  expect(shown()).toEqual(['second']);

  jest.mocked(useIsInFront).mockReturnValue(false);
  await rerender({});
  serve('third');
  await nextRefresh();
  expect(shown()).toEqual(['second']);
});

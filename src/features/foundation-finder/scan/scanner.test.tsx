import { act, render } from '@testing-library/react-native';
import { Scanner } from './Scanner';

const mockPage = { postMessage: jest.fn(), tell: (_text: string) => {} };
jest.mock('@/ui/media/CameraFrame', () => ({
  CameraFrame: ({ ref, onText }: { ref: { current: unknown }; onText: (text: string) => void }) => {
    ref.current = mockPage;
    mockPage.tell = onText;
    return null;
  },
}));

test('the photo is taken 3 s after a face is detected; only a failed photo restarts the countdown', () => {
  jest.useFakeTimers();
  const tell = (status: string) => act(() => mockPage.tell(JSON.stringify({ status })));
  const capturesAfter = (time: number) => {
    act(() => jest.advanceTimersByTime(time));
    return mockPage.postMessage.mock.calls.length;
  };
  const { unmount } = render(<Scanner onScanned={jest.fn()} />);
  tell('UNLOAD');
  expect(capturesAfter(5000)).toBe(0);
  tell('SCANNING');
  expect(capturesAfter(2999)).toBe(0);
  tell('SCANNING');
  expect(capturesAfter(1)).toBe(1);
  tell('UNLOAD');
  expect(capturesAfter(2999)).toBe(1);
  expect(capturesAfter(1)).toBe(2);
  tell('UNLOAD');
  unmount();
  expect(capturesAfter(5000)).toBe(2);
  jest.useRealTimers();
});

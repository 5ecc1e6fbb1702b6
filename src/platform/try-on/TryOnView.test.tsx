import { act, render } from '@testing-library/react-native';
import { createRef } from 'react';
import { TryOnView } from './TryOnView';
import type { TryOnViewHandle } from './types';

jest.mock('react-native-view-shot', () => ({ captureRef: async () => 'photo.jpg' }));
jest.mock('../still-camera', () => ({
  StillCamera({ ref }: { ref: { current: unknown } }) {
    ref.current = { takePicture: async () => ({ uri: 'still.jpg' }) };
    return null;
  },
}));

test('taking a photo fails when the view is closed', async () => {
  const view = createRef<TryOnViewHandle>();
  const { unmount } = render(<TryOnView ref={view} source="front" look={{}} onReady={jest.fn()} onError={jest.fn()} />);
  let outcome: unknown;
  await act(async () => {
    view.current?.takePhoto().catch((error) => {
      outcome = error;
    });
  });
  expect(outcome).toBeUndefined();
  unmount();
  await act(async () => undefined);
  expect(outcome).toEqual(new Error('The view was closed'));
});

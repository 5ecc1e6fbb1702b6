import { act, render } from '@testing-library/react-native';
import { createRef } from 'react';
import { StillCamera, type StillCameraHandle } from './still-camera';

const mockTakePicture = jest.fn();
jest.mock('expo-camera', () => ({
  CameraView: ({ ref }: { ref: { current: unknown } }) => {
    ref.current = { takePictureAsync: mockTakePicture };
    return null;
  },
}));
jest.mock('expo-image-manipulator', () => ({
  SaveFormat: {},
  ImageManipulator: {
    manipulate: (uri: string) => ({
      renderAsync: async () => ({ saveAsync: async () => ({ uri, base64: 'data:image/jpeg;base64,AAAA' }) }),
    }),
  },
}));

const notReady = Object.assign(new Error('No frame yet'), { code: 'ERR_CAMERA_NOT_READY' });

beforeEach(() => {
  jest.useFakeTimers();
  mockTakePicture.mockReset();
});

async function takePicture() {
  const camera = createRef<StillCameraHandle>();
  render(<StillCamera ref={camera} />);
  const outcome = camera.current?.takePicture().then(
    ({ base64 }) => base64,
    (error) => error,
  );
  await act(() => jest.advanceTimersByTimeAsync(2500));
  return outcome;
}

test('a photo waits for the first frame', async () => {
  mockTakePicture.mockRejectedValueOnce(notReady).mockRejectedValueOnce(notReady).mockResolvedValue({ uri: 'a.png' });
  expect(await takePicture()).toBe('AAAA');
});

test.each([notReady, new Error('In use')])('but not for ever, nor on another failure: %s', async (failure) => {
  mockTakePicture.mockRejectedValue(failure);
  expect(await takePicture()).toBe(failure);
});

import { act, render, screen } from '@testing-library/react-native';
import { createRef, type Ref } from 'react';
import { StillCamera, type StillCameraHandle } from './still-camera';

const mockTakePicture = jest.fn();
let mockStart: () => void;
jest.mock('expo-camera', () => ({
  CameraView({ ref, onCameraReady }: { ref: Ref<object>; onCameraReady(): void }) {
    jest.requireActual('react').useImperativeHandle(ref, () => ({ takePictureAsync: mockTakePicture }));
    mockStart = onCameraReady;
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

function pressShutter() {
  const camera = createRef<StillCameraHandle>();
  render(<StillCamera ref={camera} />);
  return camera.current?.takePicture().then(
    ({ base64 }) => base64,
    (error) => error,
  );
}
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

async function takePicture() {
  const outcome = pressShutter();
  mockStart();
  await wait(5500);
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

test('a phone is asked for a photo only once its camera has started: before that it might never answer', async () => {
  mockTakePicture.mockResolvedValue({ uri: 'a.png' });
  const photo = pressShutter();
  await wait(1000);
  expect(mockTakePicture).not.toHaveBeenCalled();
  mockStart();
  await wait(100);
  expect(await photo).toBe('AAAA');
});

test.each([
  ['does not start', 5500, () => undefined],
  ['is closed', 100, () => screen.unmount()],
])('a camera that %s gives no photo, and says so', async (_, ms, happens) => {
  const photo = pressShutter();
  happens();
  await wait(ms);
  expect(await photo).toBeInstanceOf(Error);
  expect(mockTakePicture).not.toHaveBeenCalled();
});

import { screenProps } from '@test/screen-props';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { Ref } from 'react';
import { Toast } from '@/alerts/toast';
import { NavigationService } from '@/navigation/navigation-service';
import LiveChatCameraPage from '../screens/LiveChatCameraPage';
import { ZendeskChat } from './zendesk-chat';

const mockTakePicture = jest.fn();
jest.mock('@/config/language/i18n', () => ({ I18n: { translate: (key: string) => key } }));
jest.mock('@/flows/CameraPage', () => ({
  CameraPage: ({ children }: { children: (camera: object) => unknown }) => children({ flash: false }),
}));
jest.mock('@/platform/still-camera', () => ({
  StillCamera({ ref }: { ref: Ref<object> }) {
    jest.requireActual('react').useImperativeHandle(ref, () => ({ takePicture: mockTakePicture }));
    return null;
  },
}));

const pressShutter = () => act(async () => fireEvent.press(screen.getByLabelText('search_camera_button_shutter')));
const waitASecond = () => act(() => jest.advanceTimersByTimeAsync(1000));

beforeEach(() => {
  jest.useFakeTimers();
  mockTakePicture.mockResolvedValue({ uri: 'rash.jpg' });
  jest.spyOn(ZendeskChat, 'uploadImageByPath').mockReset().mockResolvedValue('done');
  jest.spyOn(NavigationService, 'goBack').mockReset().mockReturnValue(undefined);
  jest.spyOn(Toast, 'show').mockReset().mockImplementation(jest.fn());
  render(<LiveChatCameraPage {...screenProps('LiveChatCameraPage')} />);
});

test('one photo is sent a second after the press, however often the shutter is pressed, and the page closes', async () => {
  await pressShutter();
  await pressShutter();
  expect(ZendeskChat.uploadImageByPath).not.toHaveBeenCalled();
  await waitASecond();
  expect(jest.mocked(ZendeskChat.uploadImageByPath).mock.calls).toEqual([['rash.jpg']]);
  expect(NavigationService.goBack).toHaveBeenCalledTimes(1);
});

test('going back within that second sends nothing, and does not close the chat room too', async () => {
  await pressShutter();
  screen.unmount();
  await waitASecond();
  expect(ZendeskChat.uploadImageByPath).not.toHaveBeenCalled();
  expect(NavigationService.goBack).not.toHaveBeenCalled();
});

test('when the camera returns no picture the page shows an error and stays', async () => {
  mockTakePicture.mockRejectedValue(new Error('The camera is not ready'));
  await pressShutter();
  await waitASecond();
  expect(Toast.show).toHaveBeenCalledWith('search_camera_label_no_photo', expect.anything());
  expect(NavigationService.goBack).not.toHaveBeenCalled();
});

test('a photo that fails because the shopper goes back is not reported on the next page', async () => {
  let fail = (_: Error) => {};
  mockTakePicture.mockReturnValue(new Promise((_, reject) => (fail = reject)));
  await pressShutter();
  screen.unmount();
  await act(async () => fail(new Error('The camera is not ready')));
  expect(Toast.show).not.toHaveBeenCalled();
});

import { recordingStore } from '@test/recording-store';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { Dialogs } from '@/alerts/dialogs';
import { GalleryHelper } from '@/flows/gallery-helper';
import { Attachments } from './Attachments';

test.each([
  ['a photo that cannot be read', true, 1],
  ['leaving the album without a photo', false, 0],
])('%s shows a message: %p', (_, isPicked, count) => {
  const tell = jest.spyOn(Dialogs, 'showLocal').mockClear();
  jest
    .spyOn(GalleryHelper, 'openGallery')
    .mockImplementation(async (_count, _limit, onPicked, _onResult, onFailure) => {
      if (isPicked) onPicked?.();
      onFailure?.(new Error('failed'));
    });
  render(
    <Provider store={recordingStore()}>
      <Attachments photos={[]} onChange={jest.fn()} />
    </Provider>,
  );
  fireEvent.press(screen.getByRole('button'));
  expect(tell).toHaveBeenCalledTimes(count);
});

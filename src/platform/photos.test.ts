import { ImageManipulator } from 'expo-image-manipulator';
import { launchImageLibraryAsync } from 'expo-image-picker';
import { pickPhoto } from './photos';

jest.mock('expo-image-picker', () => ({
  launchImageLibraryAsync: jest.fn(),
  UIImagePickerPreferredAssetRepresentationMode: {},
}));
jest.mock('expo-image-manipulator', () => ({ SaveFormat: {}, ImageManipulator: { manipulate: jest.fn() } }));

const saveAsync = jest.fn();
const picked = {
  uri: 'file:///a.jpeg',
  fileName: 'A.HEIC',
  fileSize: 9,
  width: 40,
  height: 30,
  mimeType: 'image/heic',
};
const copy = { uri: 'file:///b.jpg', width: 30, height: 40 };

async function pick(photo?: object) {
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({ assets: photo ? [photo] : null } as never);
  jest.mocked(ImageManipulator.manipulate).mockReturnValue({ renderAsync: async () => ({ saveAsync }) } as never);
  const onPicked = jest.fn();
  return { photo: await pickPhoto(onPicked), told: onPicked.mock.calls.length };
}

test('a HEIC photo is converted to JPEG', async () => {
  saveAsync.mockResolvedValue(copy);
  expect(await pick(picked)).toEqual({ photo: { ...copy, mimeType: 'image/jpeg' }, told: 1 });
});

test('a photo that cannot be read was picked all the same, unlike none', async () => {
  jest.mocked(launchImageLibraryAsync).mockRejectedValue(new Error('Only in the cloud'));
  const onPicked = jest.fn();
  await expect(pickPhoto(onPicked)).rejects.toThrow('Only in the cloud');
  expect(onPicked).toHaveBeenCalledTimes(1);
});

test('a photo that the device cannot decode, and any other format, stays unchanged', async () => {
  saveAsync.mockRejectedValue(new Error('No decoder'));
  expect((await pick(picked)).photo).toBe(picked);
  saveAsync.mockResolvedValue(copy);
  const gif = { ...picked, mimeType: 'image/gif' };
  expect((await pick(gif)).photo).toBe(gif);
  expect(await pick()).toEqual({ photo: undefined, told: 0 });
});

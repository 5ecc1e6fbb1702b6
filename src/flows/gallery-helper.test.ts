import { AppEvents } from '@/alerts/app-events';
import { readLocalFile } from '@/platform/local-file';
import { pickPhoto, shrinkPhoto } from '@/platform/photos';
import { GalleryHelper, type ImageRecord } from './gallery-helper';
import { Permissions } from './permissions';

jest.mock('@/platform/photos');
jest.mock('@/platform/local-file');

const photo = { uri: 'file:///a.png', width: 4000, height: 3000, fileSize: 2000, mimeType: 'image/png' };
const limit = 1000;

beforeEach(() => {
  jest.resetAllMocks();
  jest.spyOn(Permissions, 'requestAlbumPermission').mockImplementation(async (onGranted) => onGranted?.());
  jest.mocked(pickPhoto).mockResolvedValue(photo as never);
  jest.mocked(shrinkPhoto).mockResolvedValue('file:///copies/b.jpg');
  jest
    .mocked(readLocalFile)
    .mockImplementation(async (uri) =>
      uri.endsWith('b.jpg') ? { base64: 'small', size: 300 } : { base64: 'large', size: 2000 },
    );
});

async function open(sizeLimit: number, scale?: number, keepOriginal?: boolean) {
  const onFailure = jest.fn();
  let records: ImageRecord[] = [];
  const keep = (picked: ImageRecord[]) => {
    records = picked;
  };
  await GalleryHelper.openGallery(1, sizeLimit, null, keep, onFailure, scale, keepOriginal);
  return { record: records[0], onFailure };
}

test('without a size limit only the metadata of the photo is returned', async () => {
  expect((await open(0, 0.25)).record).toMatchObject({ width: 1000, height: 750, data: '', type: 'image/png' });
  expect(readLocalFile).not.toHaveBeenCalled();
});

test('a photo that comes without its size is measured', async () => {
  jest.mocked(pickPhoto).mockResolvedValue({ ...photo, fileSize: undefined } as never);
  expect((await open(0)).record).toMatchObject({ size: 2000, data: '' });
});

test('a photo above the size limit is scaled down', async () => {
  const { record } = await open(limit, 0.25);
  expect(shrinkPhoto).toHaveBeenCalledWith(photo.uri, 1000, 750);
  expect(record).toEqual({
    path: 'file:///copies/b.jpg',
    sourceURL: 'file:///copies/b.jpg',
    data: 'data:image/jpeg;base64,small',
    size: 300,
    type: 'image/jpeg',
    name: 'b.jpg',
  });
  await open(limit);
  expect(shrinkPhoto).toHaveBeenLastCalledWith(photo.uri, 1600, 1200);
});

test.each([
  ['at the limit', {}, 2000, false],
  ['that moves', { fileName: 'A.GIF' }, limit, false],
  ['to be kept', {}, limit, true],
])('a photo %s keeps its content', async (_, own, sizeLimit, keepOriginal) => {
  jest.mocked(pickPhoto).mockResolvedValue({ ...photo, ...own } as never);
  const { record } = await open(sizeLimit, 1, keepOriginal);
  expect(record?.data).toMatch(/^data:image\/(png|gif);base64,large$/);
});

test('a photo that cannot be scaled down is returned unchanged', async () => {
  jest.mocked(shrinkPhoto).mockRejectedValue(new Error('no memory'));
  expect((await open(limit)).record?.data).toBe('data:image/png;base64,large');
});

test('cancelling is a failure; a refused permission is explained', async () => {
  jest.mocked(pickPhoto).mockResolvedValue(undefined);
  expect((await open(limit)).onFailure).toHaveBeenCalledTimes(1);
  const shown = jest.fn();
  AppEvents.addEventListener('alertPopup', shown);
  jest.mocked(Permissions.requestAlbumPermission).mockImplementation(async (_, onDenied) => onDenied?.());
  expect((await open(limit)).onFailure).not.toHaveBeenCalled();
  expect(shown).toHaveBeenCalledTimes(1);
});

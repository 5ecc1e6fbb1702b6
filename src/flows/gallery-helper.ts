import { readLocalFile } from '@/platform/local-file';
import { type Photo, pickPhoto, shrinkPhoto } from '@/platform/photos';
import { explainRefusal } from './permission-refusal';
import { Permissions } from './permissions';

export interface ImageRecord {
  path: string;
  sourceURL: string;
  /** The content as a data address; empty when the caller set no size limit. */
  data: string;
  /** In bytes. */
  size: number;
  /** Unknown for a shrunk copy. */
  width?: number;
  height?: number;
  type: string;
  /** Only for a shrunk copy. */
  name?: string;
}

/** The longest side of a shrunk copy when the caller asks for no scale. */
const LONGEST = 1600;

const isGif = ({ mimeType, fileName, uri }: Photo) =>
  /gif/i.test(mimeType ?? '') || /\.gif/i.test(fileName ?? uri.slice(0, 1000));

const nameOf = (path: string) => path.slice(path.lastIndexOf('/') + 1);

async function compressImage(path: string, width: number, height: number): Promise<ImageRecord> {
  const copy = await shrinkPhoto(path, width, height);
  const { base64, size } = await readLocalFile(copy);
  const data = `data:image/jpeg;base64,${base64}`;
  return { path: copy, sourceURL: copy, data, size, type: 'image/jpeg', name: nameOf(copy) };
}

function describe(photo: Photo, scale = 1): ImageRecord {
  const hasSize = photo.width > 0 && photo.height > 0;
  return {
    path: photo.uri,
    sourceURL: photo.uri,
    data: '',
    size: photo.fileSize ?? 0,
    width: hasSize ? photo.width * scale : 500,
    height: hasSize ? photo.height * scale : 700,
    type: isGif(photo) ? 'image/gif' : (photo.mimeType ?? 'image/jpeg'),
  };
}

/** Adds the content, and shrinks a photo above the limit. One that cannot be shrunk is returned unchanged. */
async function withContent(photo: Photo, own: ImageRecord, limit: number, scale?: number, keepOriginal = false) {
  const { base64, size } = await readLocalFile(photo.uri);
  const record = { ...own, size, data: `data:${own.type};base64,${base64}` };
  if (keepOriginal || size <= limit || isGif(photo)) return record;
  const { width = 500, height = 700 } = own;
  const fit = scale ? 1 : Math.min(1, LONGEST / Math.max(width, height));
  return compressImage(photo.uri, width * fit, height * fit).catch(() => record);
}

/** One photo of the shopper's library. */
export const GalleryHelper = {
  /**
   * `count` is always one. With a `sizeLimit` in bytes the record holds the photo's content, shrunk when it is larger
   * (not with `keepOriginal`). `onPicked` runs as soon as a photo is chosen, before it is read.
   */
  openGallery(
    _count: number,
    sizeLimit: number,
    onPicked: (() => void) | null | undefined,
    onResult: (records: ImageRecord[]) => void,
    onFailure?: ((error: unknown) => void) | null,
    scale?: number,
    keepOriginal = false,
  ): Promise<void> {
    const pick = async () => {
      let record: ImageRecord;
      try {
        const photo = await pickPhoto(onPicked ?? undefined);
        if (!photo) throw new Error('No photo was chosen');
        record = describe(photo, scale);
        if (sizeLimit > 0) record = await withContent(photo, record, sizeLimit, scale, keepOriginal);
        // A converted photo comes without its size, and callers have limits of their own.
        else if (photo.fileSize === undefined) record.size = (await readLocalFile(photo.uri)).size;
      } catch (error) {
        onFailure?.(error);
        return;
      }
      onResult([record]);
    };
    return Permissions.requestAlbumPermission(pick, () => explainRefusal('album'));
  },

  // No screen uses these yet.
  /** The Base64 content of a file on this device; nothing is called when it cannot be read. */
  async getBase64FromUrl(path: string, callback: (base64: string) => void): Promise<void> {
    const file = await readLocalFile(path).catch(() => undefined);
    if (file) callback(file.base64);
  },
};

import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import {
  type ImagePickerAsset,
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
  UIImagePickerPreferredAssetRepresentationMode,
} from 'expo-image-picker';

export type Photo = ImagePickerAsset;

const firstOf = ({ assets }: ImagePickerResult): Photo | undefined => assets?.[0];

const isHeic = ({ mimeType }: Photo) => /hei[cf]/i.test(mimeType ?? '');

async function asJpeg(photo: Photo): Promise<Photo> {
  const picture = await ImageManipulator.manipulate(photo.uri).renderAsync();
  const { uri, width, height } = await picture.saveAsync({ compress: 0.8, format: SaveFormat.JPEG });
  return { ...photo, uri, width, height, mimeType: 'image/jpeg', fileName: undefined, fileSize: undefined };
}

/** One photo of the shopper's library; undefined when the shopper cancels. `onPicked` runs as soon as it is chosen. */
export async function pickPhoto(onPicked?: () => void): Promise<Photo | undefined> {
  const photo = firstOf(
    await launchImageLibraryAsync({
      mediaTypes: ['images'],
      // Phones store photos as HEIC, which the services cannot read. In this mode an iPhone converts them to JPEG.
      preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
    }),
  );
  if (!photo) return undefined;
  onPicked?.();
  // Android does not convert them. What the device cannot decode stays unchanged.
  return isHeic(photo) ? asJpeg(photo).catch(() => photo) : photo;
}

/** One photo by the phone's own camera app, which needs the permission; undefined when the shopper cancels. */
export const takePhoto = async (): Promise<Photo | undefined> =>
  firstOf(await launchCameraAsync({ mediaTypes: ['images'], quality: 0.5 }));

/** A small JPEG copy. */
export async function shrinkPhoto(uri: string, width: number, height: number): Promise<string> {
  const size = { width: Math.round(width), height: Math.round(height) };
  const picture = await ImageManipulator.manipulate(uri).resize(size).renderAsync();
  return (await picture.saveAsync({ compress: 0.2, format: SaveFormat.JPEG })).uri;
}

import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import {
  type ImagePickerAsset,
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
  UIImagePickerPreferredAssetRepresentationMode,
} from 'expo-image-picker';
import { untilPickerClosed } from './until-picker-closed';

export type Photo = ImagePickerAsset;

const firstOf = async (picked: Promise<ImagePickerResult>): Promise<Photo | undefined> =>
  (await untilPickerClosed(picked)).assets?.[0];

const isHeic = ({ mimeType }: Photo) => /hei[cf]/i.test(mimeType ?? '');

async function asJpeg(photo: Photo): Promise<Photo> {
  const picture = await ImageManipulator.manipulate(photo.uri).renderAsync();
  const { uri, width, height } = await picture.saveAsync({ compress: 0.8, format: SaveFormat.JPEG });
  return { ...photo, uri, width, height, mimeType: 'image/jpeg', fileName: undefined, fileSize: undefined };
}

/**
 * One photo of the shopper's library; undefined when the shopper cancels. `onPicked` runs as soon as it is chosen, also
 * when it cannot be read.
 */
export async function pickPhoto(onPicked?: () => void): Promise<Photo | undefined> {
  const photo = await firstOf(
    launchImageLibraryAsync({
      mediaTypes: ['images'],
      // Phones store photos as HEIC, which the services cannot read. In this mode an iPhone converts them to JPEG.
      preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
    }),
  ).catch((failure) => {
    // Such as a photo that is only in the cloud, while there is no connection.
    onPicked?.();
    throw failure;
  });
  if (!photo) return undefined;
  onPicked?.();
  // Android does not convert them. What the device cannot decode stays unchanged.
  return isHeic(photo) ? asJpeg(photo).catch(() => photo) : photo;
}

/** One photo by the phone's own camera app, which needs the permission; undefined when the shopper cancels. */
export const takePhoto = (): Promise<Photo | undefined> =>
  firstOf(launchCameraAsync({ mediaTypes: ['images'], quality: 0.5 }));

/** A small JPEG copy. */
export async function shrinkPhoto(uri: string, width: number, height: number): Promise<string> {
  const size = { width: Math.round(width), height: Math.round(height) };
  const picture = await ImageManipulator.manipulate(uri).resize(size).renderAsync();
  return (await picture.saveAsync({ compress: 0.2, format: SaveFormat.JPEG })).uri;
}

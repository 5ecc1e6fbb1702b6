import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import {
  type ImagePickerAsset,
  type ImagePickerResult,
  launchImageLibraryAsync,
  UIImagePickerPreferredAssetRepresentationMode,
} from 'expo-image-picker';

export type Photo = ImagePickerAsset;

const firstOf = ({ assets }: ImagePickerResult): Photo | undefined => assets?.[0];

/** One photo of the shopper's library; nothing when the shopper cancels. */
export const pickPhoto = async () =>
  firstOf(
    await launchImageLibraryAsync({
      mediaTypes: ['images'],
      // An iPhone keeps its photos as HEIC, which the services cannot read. This mode hands them over as JPEG.
      preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
    }),
  );

/** A small JPEG copy. */
export async function shrinkPhoto(uri: string, width: number, height: number): Promise<string> {
  const size = { width: Math.round(width), height: Math.round(height) };
  const picture = await ImageManipulator.manipulate(uri).resize(size).renderAsync();
  return (await picture.saveAsync({ compress: 0.2, format: SaveFormat.JPEG })).uri;
}

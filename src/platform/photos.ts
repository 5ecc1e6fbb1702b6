import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { type ImagePickerAsset, type ImagePickerResult, launchImageLibraryAsync } from 'expo-image-picker';

export type Photo = ImagePickerAsset;

const firstOf = ({ assets }: ImagePickerResult): Photo | undefined => assets?.[0];

/** One photo of the shopper's library; nothing when the shopper cancels. */
export const pickPhoto = async () => firstOf(await launchImageLibraryAsync({ mediaTypes: ['images'] }));

/** A small JPEG copy. */
export async function shrinkPhoto(uri: string, width: number, height: number): Promise<string> {
  const size = { width: Math.round(width), height: Math.round(height) };
  const picture = await ImageManipulator.manipulate(uri).resize(size).renderAsync();
  return (await picture.saveAsync({ compress: 0.2, format: SaveFormat.JPEG })).uri;
}

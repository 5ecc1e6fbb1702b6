import { Image } from 'expo-image';
import { ImageManipulator } from 'expo-image-manipulator';
import { wholeOf } from './layers';
import type { Point } from './types';

const BASE_83 = '0123456789ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz#$%*+,-.:;=?@[]^_{|}~';

/** The colour around a point of a photo, or of the part of it that `crop` selects, as "#rrggbb". */
export async function colorAt(photo: string, { x, y }: Point, crop = wholeOf): Promise<string> {
  const frame = crop(await ImageManipulator.manipulate(photo).renderAsync());
  const side = Math.ceil(frame.width / 100);
  const originX = Math.floor(frame.x + x * (frame.width - side));
  const originY = Math.floor(frame.y + y * (frame.height - side));
  const patch = await ImageManipulator.manipulate(photo)
    .crop({ originX, originY, width: side, height: side })
    .renderAsync();
  // Phones give no access to pixels, but the third to sixth character of a blurhash encode the average colour.
  const hash = await Image.generateBlurhashAsync((await patch.saveAsync()).uri, [1, 1]);
  if (!hash) throw new Error('The photo cannot be read');
  const value = [...hash.slice(2, 6)].reduce((sum, letter) => sum * 83 + BASE_83.indexOf(letter), 0);
  return `#${value.toString(16).padStart(6, '0')}`;
}

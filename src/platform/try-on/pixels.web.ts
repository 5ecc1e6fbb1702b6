import { wholeOf } from './layers';
import type { colorAt as onPhones } from './pixels';

export const colorAt: typeof onPhones = async (photo, { x, y }, crop = wholeOf) => {
  const picture = Object.assign(new Image(), { src: photo });
  await picture.decode();
  const frame = crop(picture);
  const side = Math.ceil(frame.width / 100);
  const pen = document.createElement('canvas').getContext('2d');
  if (!pen) throw new Error('The photo cannot be read');
  pen.drawImage(
    picture,
    frame.x + x * (frame.width - side),
    frame.y + y * (frame.height - side),
    side,
    side,
    0,
    0,
    1,
    1,
  );
  const [...channels] = pen.getImageData(0, 0, 1, 1).data.slice(0, 3);
  return `#${channels.map((value) => value.toString(16).padStart(2, '0')).join('')}`;
};

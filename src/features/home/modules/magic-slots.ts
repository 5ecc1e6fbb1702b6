import type { ViewStyle } from 'react-native';

/** The input for an arrangement: layout width, height and the space between pictures. */
interface Box {
  W: number;
  H: number;
  s: number;
}

const topLeft = { top: 0, left: 0 };
const topRight = { top: 0, right: 0 };
const bottomLeft = { bottom: 0, left: 0 };
const bottomRight = { bottom: 0, right: 0 };

/** The positions of each arrangement, in the order of its pictures. */
const layouts: Record<string, (box: Box) => ViewStyle[]> = {
  '1left1right': ({ W, H, s }) => {
    const size = { width: (W - s) / 2, height: H };
    return [
      { ...topLeft, ...size },
      { ...topRight, ...size },
    ];
  },
  // Its heights follow from the width.
  '1left2right': ({ W, s }) => {
    const width = W / 2;
    const small = (width * 95) / 165;
    return [
      { ...topLeft, width, height: (width * 202) / 165 },
      { ...topRight, width, height: small },
      { top: small + s, right: 0, width, height: small },
    ];
  },
  '1up2down': ({ W, H, s }) => {
    const small = { width: (W - s) / 2, height: ((H - s) * 4) / 9 };
    return [
      { ...topLeft, width: W, height: ((H - s) * 5) / 9 },
      { ...bottomLeft, ...small },
      { ...bottomRight, ...small },
    ];
  },
  '1line3': ({ W, H, s }) => {
    const size = { width: (W - 2 * s) / 3, height: H };
    return [
      { ...topLeft, ...size },
      { top: 0, left: size.width + s, ...size },
      { ...topRight, ...size },
    ];
  },
  '2left2right': ({ W, H, s }) => {
    const size = { width: (W - s) / 2, height: (H - s) / 2 };
    return [topLeft, topRight, bottomLeft, bottomRight].map((corner) => ({ ...corner, ...size }));
  },
  '1left3right': ({ W, H, s }) => {
    const half = (W - s) / 2;
    const width = (half - s) / 2;
    const height = (H - s) / 2;
    return [
      { ...topLeft, width: half, height: H },
      { ...topRight, width: half, height },
      { bottom: 0, right: width + s, width, height },
      { ...bottomRight, width, height },
    ];
  },
};

/** The position of a picture. Surplus ones get the last position; an unknown arrangement has four equal ones. */
export function magicSlot(name: string, index: number, box: Box): ViewStyle | undefined {
  const slots = (layouts[name] ?? layouts['2left2right'])?.(box) ?? [];
  return slots[Math.min(index, slots.length - 1)];
}

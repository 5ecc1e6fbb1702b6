import type { FacePart } from '@/records/skin-analysis';

interface Size {
  width: number;
  height: number;
}

/** Where the parts of a face are when it fills the scan page's oval, as shares of width and height. */
const faceParts: Record<FacePart, [x: number, y: number]> = {
  wrinkle: [0.54, 0.34],
  fineLines: [0.33, 0.48],
  pigment: [0.67, 0.51],
  pores: [0.42, 0.54],
  radiance: [0.64, 0.6],
  firmness: [0.38, 0.64],
};

/** There is no face detection. */
export const pointsIn = ({ width, height }: Size) =>
  Object.fromEntries(
    Object.entries(faceParts).map(([part, [x, y]]) => [part, { x: Math.round(x * width), y: Math.round(y * height) }]),
  );

/** Of a PNG or a JPEG; nothing for anything else. */
export function sizeOf(file: Buffer): Size | undefined {
  if (file.length > 24 && file.toString('latin1', 1, 4) === 'PNG') {
    return { width: file.readUInt32BE(16), height: file.readUInt32BE(20) };
  }
  // A JPEG is a chain of segments; those of the kinds C0 to C2 describe the frame.
  for (let at = 2; at + 9 < file.length && file[at] === 0xff; at += 2 + file.readUInt16BE(at + 2)) {
    if ([0xc0, 0xc1, 0xc2].includes(file.readUInt8(at + 1))) {
      return { width: file.readUInt16BE(at + 7), height: file.readUInt16BE(at + 5) };
    }
  }
  return undefined;
}

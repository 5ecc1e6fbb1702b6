/** The coordinate system in which faces are drawn. It covers the view, and photos have its aspect ratio. */
export const FRAME = { width: 360, height: 480 };
export const WATERMARK = 'tolvary #Tintly';

/** One SVG path: filled, or a line when it has a width. */
export interface Layer {
  d: string;
  color: string;
  opacity: number;
  width?: number;
}

export const fill = (d: string, color: string, opacity = 1): Layer => ({ d, color, opacity });
export const stroke = (d: string, color: string, width: number, opacity = 1): Layer => ({ d, color, opacity, width });

/** A path of the left side together with its mirror image. Points are absolute and written "x,y". */
export const both = (d: string): string => d + d.replace(/([\d.]+),/g, (_, x) => `${FRAME.width - Number(x)},`);

export const oval = (x: number, y: number, rx: number, ry = rx): string =>
  `M${x - rx},${y}a${rx} ${ry} 0 1 0 ${2 * rx} 0a${rx} ${ry} 0 1 0 ${-2 * rx} 0Z`;

export const ovals = (x: number, y: number, rx: number, ry = rx): string =>
  oval(x, y, rx, ry) + oval(FRAME.width - x, y, rx, ry);

const RINGS = 14;

/** A soft edge made of faint shapes of growing size, which canvas and SVG render alike on every platform. */
export const soft = (shape: (size: number) => string, color: string, opacity: number): Layer[] =>
  Array.from({ length: RINGS }, (_, ring) => fill(shape((ring + 1) / RINGS), color, opacity / RINGS));

/** The attributes of a layer as an SVG path. */
export const pathOf = ({ d, color, opacity, width }: Layer) => ({
  d,
  opacity,
  ...(width ? { fill: 'none', stroke: color, strokeWidth: width, strokeLinecap: 'round' as const } : { fill: color }),
});

/** A whole image. */
export const wholeOf = ({ width, height }: { width: number; height: number }) => ({ x: 0, y: 0, width, height });

/** The middle of an image, cropped to the frame's aspect ratio. */
export function frameWithin(picture: { width: number; height: number }) {
  const scale = Math.min(picture.width / FRAME.width, picture.height / FRAME.height);
  const [width, height] = [FRAME.width * scale, FRAME.height * scale];
  return { x: (picture.width - width) / 2, y: (picture.height - height) / 2, width, height };
}

import { FRAME, frameWithin } from './layers';
import { colorAt } from './pixels';
import type { Look } from './types';

// There is no face detection: colours are read at the places where the guide puts cheek, lid and lips.

const channels = (color: string) => [1, 3, 5].map((at) => Number.parseInt(color.slice(at, at + 2), 16));

function distance(one: string, other: string): number {
  const second = channels(other);
  return Math.hypot(...channels(one).map((value, at) => value - (second[at] ?? 0)));
}

/** Colours further apart than this, of at most 442, do not match. */
const FURTHEST_MATCH = 80;

/** The products with the most similar colours, the closest first. */
export const matchShade = <Product extends { color?: string }>(color: string, products: Product[]): Product[] =>
  products
    .map((product) => ({ product, away: distance(color, product.color ?? '') }))
    .filter(({ away }) => away <= FURTHEST_MATCH)
    .sort((one, other) => one.away - other.away)
    .map(({ product }) => product);

export function isSkinTone(color: string): boolean {
  const [red = 0, green = 0, blue = 0] = channels(color);
  return red > 50 && red - green > 8 && red - blue > 15 && green > red * 0.4;
}

/** The make-up in a photo; undefined when the middle of the photo has no skin colour. */
export async function scanLook(photo: string): Promise<Look | undefined> {
  const read = (x: number, y: number) => colorAt(photo, { x: x / FRAME.width, y: y / FRAME.height }, frameWithin);
  if (!isSkinTone(await read(196, 250))) return undefined;
  const paint = async (x: number, y: number) => ({ color: await read(x, y), strength: 1 });
  return { blush: await paint(127, 265), eyeshadow: await paint(146, 201), lipstick: await paint(170, 298) };
}

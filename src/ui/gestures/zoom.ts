import { clamp, type Point, type Size } from '@/basics/geometry';

/** The zoom factor of an image, and the offset of its centre from the centre of its frame. */
export interface Zoom extends Point {
  scale: number;
}

export const noZoom: Zoom = { scale: 1, x: 0, y: 0 };
const LARGEST = 4;

/** Moves the image, but keeps its edges outside the frame. */
export function moved({ scale, x, y }: Zoom, by: Point, { width, height }: Size): Zoom {
  const [reachX, reachY] = [(width * (scale - 1)) / 2, (height * (scale - 1)) / 2];
  return { scale, x: clamp(x + by.x, -reachX, reachX), y: clamp(y + by.y, -reachY, reachY) };
}

/** Zooms by a factor, keeping the point at `focus` (from the frame's top left) in place. */
export function zoomed(zoom: Zoom, factor: number, focus: Point, frame: Size): Zoom {
  const scale = clamp(zoom.scale * factor, 1, LARGEST);
  const growth = scale / zoom.scale - 1;
  const by = {
    x: (zoom.x - (focus.x - frame.width / 2)) * growth,
    y: (zoom.y - (focus.y - frame.height / 2)) * growth,
  };
  return moved({ ...zoom, scale }, by, frame);
}

import { clamp, type Point, type Size } from '@/basics/geometry';
import type { Coordinate, Region } from './region';

/**
 * The visible part of the browser's map: a centre in the Mercator square (0 to 1), and that square's side in pixels.
 */
export interface Camera extends Point {
  scale: number;
}

const [MIN_SCALE, MAX_SCALE] = [2 ** 10, 2 ** 29];
const RADIANS = Math.PI / 180;

const project = ({ latitude, longitude }: Coordinate): Point => ({
  x: longitude / 360 + 0.5,
  y: 0.5 - Math.asinh(Math.tan(clamp(latitude, -85, 85) * RADIANS)) / (2 * Math.PI),
});

/** The closest camera that shows the whole region. */
export function cameraOn(region: Region, { width, height }: Size): Camera {
  const byWidth = width / region.longitudeDelta;
  const byHeight = (height * Math.cos(region.latitude * RADIANS)) / region.latitudeDelta;
  return { ...project(region), scale: clamp(360 * Math.min(byWidth, byHeight) || 0, MIN_SCALE, MAX_SCALE) };
}

export function visibleRegion({ x, y, scale }: Camera, { width, height }: Size): Region {
  const latitude = Math.atan(Math.sinh((0.5 - y) * 2 * Math.PI)) / RADIANS;
  return {
    latitude,
    longitude: (x - 0.5) * 360,
    latitudeDelta: (360 * height * Math.cos(latitude * RADIANS)) / scale,
    longitudeDelta: (360 * width) / scale,
  };
}

/** The position of a coordinate, in pixels from the map's middle. */
export function offsetOf(coordinate: Coordinate, camera: Camera): Point {
  const { x, y } = project(coordinate);
  return { x: (x - camera.x) * camera.scale, y: (y - camera.y) * camera.scale };
}

/** The camera after a drag by this many pixels. */
export const panned = ({ x, y, scale }: Camera, by: Point): Camera => ({
  x: clamp(x - by.x / scale, 0, 1),
  y: clamp(y - by.y / scale, 0, 1),
  scale,
});

/** Zooms while the point at `around`, in pixels from the middle, stays in place. */
export function zoomed(camera: Camera, factor: number, around: Point = { x: 0, y: 0 }): Camera {
  const centred = panned(camera, { x: -around.x, y: -around.y });
  return panned({ ...centred, scale: clamp(camera.scale * factor, MIN_SCALE, MAX_SCALE) }, around);
}

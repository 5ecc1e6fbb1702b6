import type { TessapassRegion } from '@/records/store';
import { type Coordinate, isCoordinate } from '@/ui/map/region';

export type Area = TessapassRegion & Coordinate & { radius: number };

export const isArea = (region: TessapassRegion): region is Area =>
  region.id !== undefined && (region.radius ?? 0) > 0 && isCoordinate(region);

const METRES_A_DEGREE = 111_200;

/** Precise enough within a town. */
const metresBetween = (a: Coordinate, b: Coordinate) =>
  METRES_A_DEGREE *
  Math.hypot(a.latitude - b.latitude, (a.longitude - b.longitude) * Math.cos((a.latitude * Math.PI) / 180));

/** Of the areas that hold the position, the one whose centre is nearest. */
export const areaAt = (position: Coordinate, areas: Area[]): Area | undefined =>
  areas
    .filter((area) => metresBetween(area, position) <= area.radius)
    .sort((a, b) => metresBetween(a, position) - metresBetween(b, position))[0];

import type { Point } from '@/basics/geometry';

/** For so long after a press a second one, in the same place, is most likely meant for the same button. */
export const DOUBLE_PRESS_MS = 350;

/** How far apart two quick touches of one button can be. */
const SAME_SPOT = 30;
export const isSameSpot = (one: Point, other: Point) => Math.hypot(one.x - other.x, one.y - other.y) < SAME_SPOT;

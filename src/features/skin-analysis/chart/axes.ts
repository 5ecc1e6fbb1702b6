import type { SkinConcern } from '@/records/skin-analysis';
import { Palette } from '@/ui/tokens/palette';
import { getPolygonCoordinate, type Point, pointOnAxis } from '../helper/scores';

/** The side of the drawing area, in its own units. */
export const AREA = 118;
export const CENTRE: Point = [58.37, 59.19];

/** Clockwise from the top. `label` is the middle of the axis's label, in percent of the chart's width and height. */
export const axes: { word: string; end: Point; label: Point }[] = [
  { word: 'wrinkle', end: [58.37, 5.67], label: [50, 9] },
  { word: 'acne', end: [100.19, 26.21], label: [84, 26] },
  { word: 'pigmentation', end: [110.1, 71.56], label: [89, 61] },
  { word: 'firmness', end: [81.63, 107.22], label: [67, 91] },
  { word: 'pore', end: [35.22, 107.59], label: [33, 91] },
  { word: 'radiance', end: [6.83, 71.56], label: [11, 61] },
  { word: 'fineline', end: [16.75, 26.21], label: [16, 26] },
];

const axisOf = ({ concernCode }: SkinConcern) => axes.find(({ word }) => concernCode?.toLowerCase().includes(word));

/** The concerns with an axis, clockwise. In the service's order the outline would intersect itself. */
export const onAxes = (concerns: SkinConcern[]) =>
  axes.flatMap((axis) => {
    const concern = concerns.find((one) => axisOf(one) === axis);
    return concern ? { ...axis, concern } : [];
  });

/** The SVG path through the scores; empty without any. */
export function outlineOf(concerns: SkinConcern[]): string {
  const placed = onAxes(concerns);
  const path = getPolygonCoordinate(
    CENTRE,
    placed.map(({ end }) => end),
    placed.map(({ concern }) => concern),
  );
  return path === 'M' ? '' : path;
}

/** The corners of the ring for a score. */
export const ringAt = (score: number) => axes.map(({ end }) => pointOnAxis(CENTRE, end, score).join(',')).join(' ');

const rangeColors = Object.entries({
  great: Palette.accent,
  good: Palette.success,
  poor: Palette.price,
  priority: Palette.error,
  normal: Palette.warning,
});

export const rangeColorOf = ({ concernRangeCode }: SkinConcern): string =>
  rangeColors.find(([word]) => concernRangeCode?.toLowerCase().includes(word))?.[1] ?? Palette.textSecondary;

import { clamp } from '@/basics/geometry';
import type { SkinConcern } from '@/records/skin-analysis';
import { Palette } from '@/ui/tokens/palette';

type Score = SkinConcern['percentScore'];
export type Point = readonly [x: number, y: number];

const TOP_SCORE = 10;

const read = (score: Score) => Number.parseFloat(String(score));

/** 0 to 10. NaN when there is none, for which every comparison is false. */
export const scoreOf = (concern: SkinConcern | undefined) => read(concern?.percentScore);

/** A concern without a score counts as normal. */
export function bandOf(concern: SkinConcern | undefined): 'PRIORITY' | 'NORMAL' | 'STRENGTH' {
  const score = scoreOf(concern);
  if (score > 7) return 'STRENGTH';
  return score <= 5 ? 'PRIORITY' : 'NORMAL';
}

const bandColors = { PRIORITY: Palette.error, NORMAL: Palette.warning, STRENGTH: Palette.success };

export const getStrengthTitleLabelColor = (concern: SkinConcern | undefined): string => bandColors[bandOf(concern)];

/** The strengths, best first. */
export const getFindOutStrengthData = (concerns: SkinConcern[] | undefined) =>
  (concerns ?? []).filter((concern) => scoreOf(concern) > 5).sort((a, b) => scoreOf(b) - scoreOf(a));

/** The priorities, most urgent first. */
export const getPrioritiesData = (concerns: SkinConcern[] | undefined) =>
  (concerns ?? []).filter((concern) => scoreOf(concern) <= 5).sort((a, b) => scoreOf(a) - scoreOf(b));

const shareOf = (score: Score, top = TOP_SCORE) => clamp(read(score) / top || 0, 0, 1);

/** The left edge of an element that is centred on the score, kept within the track. */
export function getScoreElementPosition(score: Score, sliderStep: Score, elementWidth: number, trackWidth: number) {
  const centre = shareOf(score, read(sliderStep) || TOP_SCORE) * trackWidth;
  return Math.max(0, Math.min(trackWidth - elementWidth, centre - elementWidth / 2));
}

/** The point at `score` tenths of an axis. */
export const pointOnAxis = ([cx, cy]: Point, [x, y]: Point, score: number): Point => [
  cx + ((x - cx) * score) / TOP_SCORE,
  cy + ((y - cy) * score) / TOP_SCORE,
];

const DROP = 8;

/** The chart's corner for a score. Those of scores up to 7 are a little lower than on their axis. */
export function cornerAt(centre: Point, end: Point, score: number): Point {
  const [x, y] = pointOnAxis(centre, end, score);
  return [x, score > 7 ? y : y + DROP];
}

/** The SVG path of the radar chart. Vertex i has the score of concern i, and is left out without one. */
export function getPolygonCoordinate(centre: Point, vertices: readonly Point[], concerns: SkinConcern[] | undefined) {
  if (!Array.isArray(concerns)) return 'M';
  const points = vertices.flatMap((vertex, at) => {
    const score = scoreOf(concerns[at]);
    return Number.isNaN(score) ? [] : cornerAt(centre, vertex, score).join(' ');
  });
  return `M${[...points, ...points.slice(0, 1)].join(' ')}`;
}

// No screen uses these yet.

/** The filled part of the score bar. */
export const getScoreVolumePosition = (score: Score) => `${Math.round(shareOf(score) * 100)}%` as const;

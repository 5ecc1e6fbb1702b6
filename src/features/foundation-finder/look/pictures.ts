import { disc, dot, line, solid, spark, strokes, twoTone } from '@/ui/pictures/compose';
import type { Drawing, Shape } from '@/ui/pictures/drawing';
import { getters } from '@/ui/pictures/getters';
import * as icons from '@/ui/pictures/page-icons';
import { Palette } from '@/ui/tokens/design-tokens';
import { FinderColors } from './colors';

const tones = ['#F3D9C3', '#EBC7A8', '#DFB38E', '#CF9C74', '#B57F57', '#8E5B3B'] as const;
const white = Palette.surface;

const drawing = (width: number, height: number, ...shapes: Shape[]): Drawing => ({ width, height, shapes });
const fill = (color: string, d: string, opacity?: number): Shape => ['path', { fill: color, d, opacity }];
const stroke = (color: string, strokeWidth: number, d: string, opacity?: number): Shape => [
  'path',
  { stroke: color, strokeWidth, strokeLinecap: 'round', strokeLinejoin: 'round', fill: 'none', d, opacity },
];
const moved = (transform: string, ...shapes: Shape[]): Shape => ['g', { transform }, shapes];
const box = (
  color: string,
  x: number,
  y: number,
  width: number,
  height: number,
  rx: number,
  opacity?: number,
): Shape => ['rect', { fill: color, x, y, width, height, rx, opacity }];

/** A pump bottle, 60 by 150. */
const bottle = (color: string): Shape[] => [
  box(Palette.action, 20, 0, 34, 9, 4),
  box(Palette.action, 20, 4, 18, 24, 3),
  box('#E8C87A', 13, 26, 34, 18, 3),
  box(white, 0, 42, 60, 108, 14, 0.85),
  box(color, 5, 48, 50, 94, 10),
  box(white, 11, 56, 5, 62, 2.5, 0.45),
  box(white, 22, 92, 26, 26, 4, 0.9),
];

const blob = 'M-95-10C-90-60-20-75 30-62S110-20 98 22 30 72-25 64-100 35-95-10z';
const blobs = (x: number, y: number, scale: number, colors: [string, string]): Shape[] => [
  moved(`translate(${x - 14} ${y}) scale(${scale}) rotate(-37)`, fill(colors[0], blob, 0.8)),
  moved(`translate(${x + 18} ${y + 4}) scale(${scale}) rotate(20)`, fill(colors[1], blob, 0.5)),
];

const portrait = drawing(
  400,
  300,
  ...blobs(200, 150, 1.55, ['#F4E2CD', '#FFDBB1']),
  fill('#3A2623', 'M200 48c50 0 74 38 70 92-2 30 6 52 12 72H118c6-20 14-42 12-72-4-54 20-92 70-92z'),
  fill('#E2AB8C', 'M180 190h40v40h-40z'),
  fill(FinderColors.plum, 'M122 262c6-26 28-36 56-40 10 16 34 16 44 0 28 4 50 14 56 40z'),
  fill('#F3C9AE', 'M200 74c34 0 52 26 52 60 0 40-24 72-52 72s-52-32-52-72c0-34 18-60 52-60z'),
  stroke('#3A2623', 3, 'M170 136q8 7 16 0M214 136q8 7 16 0M168 120q9-5 18-1M214 119q9-4 18 1'),
  stroke('#E2AB8C', 3, 'M195 160q5 4 10 0'),
  fill('#C8566B', 'M186 176q14-4 28 0-14 16-28 0z'),
  stroke(
    Palette.price,
    5,
    'M96 66V44q0-14 14-14h22M304 66V44q0-14-14-14h-22M96 234v22q0 14 14 14h22M304 234v22q0 14-14 14h-22',
  ),
);

export const FinderImages = getters({
  /** Strokes of every tone behind three bottles. */
  landing: drawing(
    340,
    260,
    dot(170, 132, 124, '#E6D3C4'),
    ...tones.map((tone, at) => moved(`translate(${52 + at * 46} 176)`, stroke(tone, 36, 'M-14 0C0-36-6-76 18-116'))),
    moved('translate(82 122) scale(.82)', ...bottle(tones[1])),
    moved('translate(210 122) scale(.82)', ...bottle(tones[4])),
    moved('translate(137 82) scale(1.1)', ...bottle(tones[2])),
    spark(34, 46, 13, white),
    spark(312, 206, 10, white),
  ),
  portrait,
  avaterBackground: drawing(300, 180, ...blobs(150, 90, 0.9, [white, FinderColors.wave])),
  wave: drawing(375, 141, fill(FinderColors.wave, 'M0 34C70-10 130 8 196 32s124 22 179-18v127H0z')),
  /** No shade of this kind. */
  foundationNone: drawing(
    200,
    160,
    ...blobs(100, 84, 0.8, [FinderColors.page, FinderColors.wave]),
    moved('translate(74 14) scale(.86)', ...bottle(Palette.fill)),
    dot(136, 112, 20, FinderColors.plum),
    strokes(icons.search, white, 22, 125, 101, 2.2),
  ),
  plasticBagWithExpressionlessFace: drawing(
    300,
    200,
    ...blobs(150, 102, 1.05, [FinderColors.page, FinderColors.wave]),
    stroke(FinderColors.plum, 6, 'M126 70V52a24 24 0 0 1 48 0v18'),
    fill(tones[2], 'M104 62h92l10 104q1 12-12 12h-88q-13 0-12-12z'),
    stroke(Palette.text, 4, 'M122 112h16M162 112h16M134 142h32'),
  ),
  thankYouTickMark: drawing(
    140,
    59,
    dot(70, 29.5, 28, '#FF1481'),
    strokes(icons.check, white, 32, 54, 14, 3),
    spark(14, 16, 7, '#3BA7E0'),
    spark(27, 44, 5, '#5DBB63'),
    spark(114, 13, 5, '#F58A33'),
    spark(126, 40, 8, Palette.highlight),
  ),
  heart: solid(icons.heart),
  thumbDown: solid(icons.thumbsDown),
  tickMark: line(icons.check, white, 3),
  tipDone: disc(icons.check, Palette.success),
  otherBrands: twoTone(icons.grid, '#F6CDB4'),
  mail: line(icons.mail),
});

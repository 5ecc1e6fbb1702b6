import { Colors } from '../tokens/colors';
import type { Drawing, Shape } from './drawing';

/** An icon of the icon package: shapes on a square of 24. */
export type Icon = readonly Shape[];

const { white, deepBlue: ink } = Colors;

/** The icon's lines, as part of a larger drawing: `size` wide, with its upper left corner at x, y. */
export function strokes(icon: Icon, color: string, size = 24, x = 0, y = 0, strokeWidth = 1.75, fill = 'none'): Shape {
  const position = size === 24 && !x && !y ? undefined : `translate(${x} ${y}) scale(${size / 24})`;
  const look = { fill, stroke: color, strokeWidth, strokeLinecap: 'round', strokeLinejoin: 'round' };
  return ['g', { ...look, transform: position }, icon];
}

/** An outlined icon, in the colour that the caller asks for. */
export const line = (icon: Icon, color?: string, strokeWidth?: number): Drawing => ({
  width: 24,
  height: 24,
  color,
  shapes: [strokes(icon, 'currentColor', 24, 0, 0, strokeWidth)],
});

/** The same, filled. */
export const solid = (icon: Icon, color?: string): Drawing => ({
  width: 24,
  height: 24,
  color,
  shapes: [strokes(icon, 'currentColor', 24, 0, 0, 1.75, 'currentColor')],
});

/** An icon on a coloured circle. */
export const disc = (icon: Icon, ground: string, color: string = white): Drawing => ({
  width: 40,
  height: 40,
  shapes: [['circle', { cx: 20, cy: 20, r: 20, fill: ground }], strokes(icon, color, 22, 9, 9, 2)],
});

/** An icon in two colours: lines over a pale, slightly shifted copy. */
export const twoTone = (icon: Icon, pale: string = Colors.aquaBlue, color: string = ink): Drawing => ({
  width: 24,
  height: 24,
  shapes: duotone(icon, 24, 0, 0, pale, color),
});

function duotone(icon: Icon, size: number, x: number, y: number, pale: string, color: string = ink): Shape[] {
  const aside = size / 16;
  return [strokes(icon, pale, size, x + aside, y + aside, 1.5, pale), strokes(icon, color, size, x, y, 1.4)];
}

export const spark = (x: number, y: number, r: number, fill: string): Shape => [
  'path',
  {
    fill,
    d: `M${x} ${y - r}q${r * 0.15} ${r * 0.85} ${r} ${r}q${-r * 0.85} ${r * 0.15} ${-r} ${r}q${-r * 0.15} ${-r * 0.85} ${-r} ${-r}q${r * 0.85} ${-r * 0.15} ${r} ${-r}z`,
  },
];
export const dot = (cx: number, cy: number, r: number, fill: string): Shape => ['circle', { cx, cy, r, fill }];

const hues = {
  aqua: { ground: Colors.aqua, pale: Colors.aquaBlue, accent: Colors.primary },
  pink: { ground: '#FFE6EE', pale: '#FFC2D6', accent: Colors.strongPink },
  sky: { ground: '#E2F3FB', pale: '#BFE8F7', accent: Colors.secondary },
  yellow: { ground: '#FFF3D1', pale: '#FFE08A', accent: Colors.sunflowerYellow },
  grey: { ground: Colors.veryLightGrey, pale: Colors.lineGrey, accent: Colors.coolGrey },
};
export type Hue = keyof typeof hues;

/** An illustration of a page's subject, on a soft background. */
export function scene(icon: Icon, hue: Hue = 'aqua'): Drawing {
  const { ground, pale, accent } = hues[hue];
  return {
    width: 200,
    height: 160,
    shapes: [
      ['ellipse', { cx: 100, cy: 146, rx: 62, ry: 7, fill: Colors.lineGrey }],
      ['path', { fill: ground, d: 'M100 10c42-6 74 24 70 66-3 36-32 62-72 62S28 114 30 74C32 38 62 15 100 10z' }],
      ['rect', { x: 50, y: 28, width: 100, height: 100, rx: 30, fill: white }],
      ...duotone(icon, 64, 68, 46, pale),
      spark(156, 34, 11, Colors.sunflowerYellow),
      spark(38, 108, 8, accent),
      dot(40, 44, 5, Colors.strongPink),
      dot(166, 104, 4, Colors.secondary),
      dot(54, 24, 3, accent),
    ],
  };
}

/** A coloured area with soft circles that are clipped at its edges, as a background for texts. */
export function panel(width: number, height: number, ground: string, rounds: string = white, radius = 0): Drawing {
  const corner = Math.min(width, height) * 0.62;
  const hill = Math.min(width, height) * 0.34;
  const x = width * 0.66;
  return {
    width,
    height,
    shapes: [
      ['rect', { width, height, rx: radius, fill: ground }],
      [
        'path',
        {
          d: `M${width - corner} 0H${width - radius}a${radius} ${radius} 0 0 1 ${radius} ${radius}V${corner}A${corner} ${corner} 0 0 1 ${width - corner} 0z`,
          fill: rounds,
          opacity: 0.18,
        },
      ],
      ['path', { d: `M${x - hill} ${height}a${hill} ${hill} 0 0 1 ${2 * hill} 0z`, fill: rounds, opacity: 0.14 }],
    ],
  };
}

/** A coupon: an area with a notch on either side; `cut` is the position of the perforation as a share of the width. */
export function ticket(width: number, height: number, fill: string, cut = 0.3): Drawing {
  const r = 8;
  const x = width * cut;
  const d =
    `M12 0H${x - r}a${r} ${r} 0 0 0 ${2 * r} 0H${width - 12}a12 12 0 0 1 12 12V${height - 12}a12 12 0 0 1-12 12` +
    `H${x + r}a${r} ${r} 0 0 0 ${-2 * r} 0H12a12 12 0 0 1-12-12V12a12 12 0 0 1 12-12z`;
  return {
    width,
    height,
    shapes: [
      ['path', { d, fill }],
      ['line', { x1: x, x2: x, y1: 14, y2: height - 14, stroke: white, strokeWidth: 1.5, strokeDasharray: '3 5' }],
    ],
  };
}

/** The shop's logo: four petals. */
export const petals = (cx: number, cy: number, r: number, color: string, heart: string): Shape[] => [
  ...[
    [0, -1],
    [1, 0],
    [0, 1],
    [-1, 0],
  ].map(([x = 0, y = 0]) => dot(cx + x * r * 0.52, cy + y * r * 0.52, r * 0.5, color)),
  dot(cx, cy, r * 0.3, heart),
];

/** The shop's logo alone, on its background. */
export const sign: Drawing = {
  width: 40,
  height: 40,
  shapes: [
    ['rect', { width: 40, height: 40, rx: 13, fill: Colors.primary }],
    ...petals(20, 20, 13, white, Colors.strongPink),
  ],
};

/** The shop's name with its logo. A tint colours the name only. */
export const logo: Drawing = {
  width: 112,
  height: 32,
  color: ink,
  shapes: [
    ['rect', { y: 2, width: 28, height: 28, rx: 9, fill: Colors.primary }],
    ...petals(14, 16, 9, white, Colors.strongPink),
    ['text', { x: 34, y: 23, fontSize: 20, fill: 'currentColor', textAnchor: 'start' }, 'tolvary'],
  ],
};

/** The logo of a payment method or partner: its name on a small card. */
export const mark = (name: string, color: string = ink, ground: string = white): Drawing => ({
  width: 60,
  height: 38,
  shapes: [
    [
      'rect',
      {
        x: 0.5,
        y: 0.5,
        width: 59,
        height: 37,
        rx: 7,
        fill: ground,
        stroke: ground === white ? Colors.lineGrey : ground,
      },
    ],
    ['text', { x: 30, y: 23.5, fontSize: Math.min(15, 78 / name.length), fill: color }, name],
  ],
});

/** Two overlapping circles, as on many payment cards. */
export const rounds = (left: string, right: string): Drawing => ({
  width: 60,
  height: 38,
  shapes: [
    ['rect', { x: 0.5, y: 0.5, width: 59, height: 37, rx: 7, fill: white, stroke: Colors.lineGrey }],
    dot(24, 19, 11, left),
    ['circle', { cx: 36, cy: 19, r: 11, fill: right, opacity: 0.85 }],
  ],
});

/** The height from which the words of a label are readable. */
export const LABEL_HEIGHT = 16;

/** Roughly, at the size of a label. The accents of Vietnamese and the signs above and below Thai letters take no room. */
function letterWidth(letter: string): number {
  if (/[\u0300-\u036f\u0e31\u0e34-\u0e3a\u0e47-\u0e4e]/.test(letter)) return 0;
  // Chinese, and signs such as stars.
  if (letter > '\u2600') return 11.5;
  if (/[MWmw]/.test(letter)) return 11;
  return /[\s.,'!Iijlftr]/.test(letter) ? 4 : 6.8;
}

/** A label: a word in a rounded box. */
export const label = (word: string, ground: string, color: string = white): Drawing => {
  const width = Math.max(
    40,
    [...word.normalize('NFD')].reduce((sum, letter) => sum + letterWidth(letter), 12),
  );
  return {
    width,
    height: LABEL_HEIGHT,
    shapes: [
      ['rect', { width, height: LABEL_HEIGHT, rx: LABEL_HEIGHT / 2, fill: ground }],
      ['text', { x: width / 2, y: 12, fontSize: 11.5, fill: color }, word],
    ],
  };
};

/** A member or payment card. */
export const card = (ground: string, color: string = white, name = 'tolvary'): Drawing => ({
  width: 320,
  height: 200,
  shapes: [
    ...panel(320, 200, ground, white, 18).shapes,
    ...petals(38, 38, 16, white, Colors.strongPink),
    ['text', { x: 62, y: 45, fontSize: 20, fill: color, textAnchor: 'start' }, name],
  ],
});

const medals = { gold: '#F4B93A', silver: '#B9BECD', bronze: '#D08B5B' };
type Metal = keyof typeof medals;

/** A crown; optionally with a rank on it. */
export const crown = (metal: Metal): Drawing => ({
  width: 28,
  height: 24,
  shapes: [
    [
      'path',
      { fill: medals[metal], d: 'M3 7l6 5 5-9 5 9 6-5-2.4 13.2a1.6 1.6 0 0 1-1.6 1.3H7a1.6 1.6 0 0 1-1.6-1.3z' },
    ],
    dot(3, 6.5, 2, medals[metal]),
    dot(14, 3, 2, medals[metal]),
    dot(25, 6.5, 2, medals[metal]),
  ],
});

/** The box under a crown that holds a keyword. */
export const crownBox = (metal: Metal): Drawing => ({
  width: 108,
  height: 96,
  shapes: [
    ['rect', { x: 1, y: 1, width: 106, height: 94, rx: 14, fill: white, stroke: medals[metal], strokeWidth: 2 }],
  ],
});

/** The rank in a list of the best: the first three in metal. */
export function rank(position: number): Drawing {
  const fill = [medals.gold, medals.silver, medals.bronze][position - 1] ?? Colors.secondary;
  return {
    width: 28,
    height: 32,
    shapes: [
      ['path', { fill, d: 'M0 5a5 5 0 0 1 5-5h18a5 5 0 0 1 5 5v27l-14-6-14 6z' }],
      ['text', { x: 14, y: 20, fontSize: 18, fill: position > 3 ? white : ink }, String(position)],
    ],
  };
}

/** The same picture under several names. */
export const each = <const Key extends string>(keys: readonly Key[], drawing: Drawing) =>
  Object.fromEntries(keys.map((key) => [key, drawing])) as Record<Key, Drawing>;

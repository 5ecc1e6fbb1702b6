import type { Drawing, Shape } from '@/ui/pictures/drawing';

const skin = '#F3C9AE';
const shadow = '#E2AB8C';
const hair = '#3A2623';

const fill = (color: string, d: string, opacity?: number): Shape => ['path', { fill: color, d, opacity }];
const stroke = (color: string, strokeWidth: number, d: string, opacity?: number): Shape => [
  'path',
  { stroke: color, strokeWidth, strokeLinecap: 'round', strokeLinejoin: 'round', fill: 'none', d, opacity },
];
const oval = (color: string, cx: number, cy: number, rx: number, ry = rx, opacity?: number): Shape => [
  'ellipse',
  { fill: color, cx, cy, rx, ry, opacity },
];
/** The left half, and its mirror image. */
const mirrored = (...half: Shape[]): Shape[] => [...half, ['g', { transform: 'translate(300 0) scale(-1 1)' }, half]];

/** A face as a selfie should show it: from the front, the hair pulled back. */
export const face: Drawing = {
  width: 300,
  height: 400,
  shapes: [
    oval(hair, 150, 62, 36, 32),
    oval(hair, 150, 160, 86, 90),
    fill(skin, 'M122 250h56v46c0 18 20 24 42 30v44H80v-44c22-6 42-12 42-30z'),
    fill(shadow, 'M122 250h56v32c-14 18-42 18-56 0z'),
    fill('#FBF7F2', 'M14 400c2-46 26-64 74-76 14 40 110 40 124 0 48 12 72 30 74 76z'),
    ...mirrored(oval(shadow, 74, 196, 10, 17), oval('#FFFFFF', 73, 214, 4)),
    fill(skin, 'M150 92c48 0 76 34 76 86 0 56-36 102-76 102s-76-46-76-102c0-52 28-86 76-86z'),
    fill(hair, 'M72 184c-8-64 30-100 78-100s86 36 78 100c-8-40-34-58-78-74-44 16-70 34-78 74z'),
    ...mirrored(
      stroke('#5A3D37', 1.5, 'M142 88c-26 6-48 22-60 50'),
      oval('#F0958C', 104, 218, 18, 12, 0.3),
      fill(hair, 'M99 167c10-10 26-10 38-4l-1 4c-12-4-24-5-37 0z'),
      fill('#FFFFFF', 'M104 186c8-10 23-10 31 1-9 6-23 7-31-1z'),
      oval('#54342A', 120, 185, 6.5),
      oval('#1E1412', 120, 185, 3),
      stroke(hair, 2.4, 'M100 183l4 2c8-10 23-9 31 2'),
    ),
    oval('#FFFFFF', 122, 183, 1.4),
    oval('#FFFFFF', 182, 183, 1.4),
    stroke('#CF9273', 2, 'M140 218c3 3 6 2 10 5 4-3 7-2 10-5'),
    stroke(shadow, 2, 'M144 192c0 8-2 14-4 19', 0.7),
    fill('#C9606A', 'M128 242c9-3 14-8 22-4 8-4 13 1 22 4-12 4-32 4-44 0z'),
    fill('#DD7D83', 'M128 242c12 3 32 3 44 0-6 9-13 13-22 13s-16-4-22-13z'),
  ],
};

const knots = [
  [150, 132],
  [112, 144],
  [90, 190],
  [118, 206],
  [102, 236],
  [126, 264],
  [150, 273],
  [150, 172],
  [150, 208],
] as const;

/** The same face with the analysis' marks. */
export const measuredFace: Drawing = {
  ...face,
  shapes: [
    ...face.shapes,
    ...mirrored(
      stroke(
        '#FFFFFF',
        0.8,
        'M150 132L112 144 90 190 102 236 126 264 150 273M112 144L150 172M90 190L118 206 102 236M118 206L150 208M118 206L126 264M150 132V208',
        0.75,
      ),
      ...knots.map(([x, y]) => oval('#FFFFFF', x, y, 2.4)),
    ),
  ],
};

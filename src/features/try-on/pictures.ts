import ban from 'lucide/dist/esm/icons/ban.mjs';
import columns from 'lucide/dist/esm/icons/columns-2.mjs';
import download from 'lucide/dist/esm/icons/download.mjs';
import hand from 'lucide/dist/esm/icons/hand.mjs';
import images from 'lucide/dist/esm/icons/images.mjs';
import pipette from 'lucide/dist/esm/icons/pipette.mjs';
import scanFace from 'lucide/dist/esm/icons/scan-face.mjs';
import video from 'lucide/dist/esm/icons/video.mjs';
import zap from 'lucide/dist/esm/icons/zap.mjs';
import zapOff from 'lucide/dist/esm/icons/zap-off.mjs';
import { modelLayers } from '@/platform/try-on/face';
import { pathOf } from '@/platform/try-on/layers';
import type { Look } from '@/platform/try-on/types';
import { disc, dot, line, spark, strokes, twoTone } from '@/ui/pictures/compose';
import type { Drawing, Shape } from '@/ui/pictures/drawing';
import { getters } from '@/ui/pictures/getters';
import * as icons from '@/ui/pictures/page-icons';
import { Palette } from '@/ui/tokens/design-tokens';

const white = Palette.surface;
const paint = (color: string) => ({ color, strength: 0.9, shine: 0.6 });

/** A look with many colours. */
export const eveningLook: Look = {
  lipstick: paint('#C8324A'),
  eyeshadow: paint('#7B6D8D'),
  blush: paint('#E98BA0'),
  eyeliner: paint('#26201E'),
};

const model = (look: Look, x: number, y: number, scale: number): Shape => [
  'g',
  { transform: `translate(${x} ${y}) scale(${scale})` },
  modelLayers(look).map((layer): Shape => ['path', pathOf(layer)]),
];

const picture = (width: number, height: number, ground: string, ...shapes: Shape[]): Drawing => ({
  width,
  height,
  shapes: [['rect', { width, height, fill: ground }], ...shapes],
});

const halo = (x: number, y: number, r: number): Shape => ['circle', { cx: x, cy: y, r, fill: white, opacity: 0.45 }];
const tile = (ground: string, ...shapes: Shape[]) => picture(168, 120, ground, halo(84, 70, 62), ...shapes);
const drop = (x: number, y: number, r: number, color: string): Shape[] => [
  dot(x, y, r + 2, white),
  dot(x, y, r, color),
];
const column = (x: number, colors: string[]) => colors.flatMap((color, at) => drop(x, 32 + at * 26, 8, color));
const skinTones = ['#F3D9C3', '#EBC7A8', '#DFB38E', '#CF9C74', '#B57F57', '#8E5B3B'];
const lipTones = ['#C8324A', '#E0566B', '#D98873', '#A8614B', '#8C2F39', '#B77C8C', '#7B6D8D'];

const around = (colors: string[], x: number, y: number, radius: number, size: number, from: number, step: number) =>
  colors.flatMap((color, at) => {
    const angle = ((from + at * step) * Math.PI) / 180;
    return drop(x + radius * Math.cos(angle), y + radius * Math.sin(angle), size, color);
  });

export const TryOnImages = getters({
  banner: picture(
    375,
    210,
    '#FFD9E4',
    halo(280, 120, 130),
    halo(280, 120, 96),
    model(eveningLook, 188, -8, 0.5),
    spark(198, 40, 9, white),
    spark(354, 30, 7, Palette.highlight),
    ...lipTones.slice(0, 5).flatMap((color, at) => drop(30 + at * 24, 180, 8, color)),
  ),
  makeUp: tile(
    '#FFE3E0',
    model({ ...eveningLook, eyeshadow: paint('#B98563') }, 14, -12, 0.35),
    ...column(146, lipTones.slice(0, 3)),
  ),
  hair: tile(
    '#FFEFCF',
    model({ hair: paint('#B4532A') }, 14, -12, 0.35),
    ...column(146, ['#B4532A', '#A98A6D', '#2E211C']),
  ),
  snap: tile('#DDF3F1', model({ ...eveningLook, hair: paint('#A98A6D') }, 25, -8, 0.33), [
    'path',
    {
      d: 'M24 34V24q0-8 8-8h10M126 16h10q8 0 8 8v10M144 86v10q0 8-8 8h-10M42 104H32q-8 0-8-8V86M30 76h108',
      fill: 'none',
      stroke: Palette.brand,
      strokeWidth: 3,
      strokeLinecap: 'round',
    },
  ]),
  picker: tile(
    '#ECE4FA',
    ...around(lipTones, 84, 62, 40, 10, -90, 360 / 7),
    strokes(pipette, Palette.text, 32, 68, 46),
  ),
  foundation: {
    width: 320,
    height: 260,
    shapes: [
      halo(160, 150, 110),
      model({ foundation: paint('#DFB38E'), lipstick: paint('#D98873'), blush: paint('#F2A7A0') }, 66, 20, 0.52),
      ...around(skinTones, 160, 150, 132, 13, 195, 30),
    ],
  },
  lips: {
    width: 24,
    height: 24,
    shapes: [
      [
        'path',
        { fill: 'currentColor', d: 'M1 12q5-7 9-6l2 1 2-1q4-1 9 6-6-1-11 0-5-1-11 0m1 1q10 1 20 0-4 6-10 6T2 13' },
      ],
    ],
  },
  compact: line(icons.droplet),
  hand: twoTone(hand, '#F0C9AC'),
  home: line(icons.house),
  hotLooks: line(icons.sparkles),
  camera: line(icons.camera),
  model: line(scanFace),
  video: line(video),
  album: line(images),
  compare: line(columns),
  none: line(ban),
  flashOn: line(zap),
  flashOff: line(zapOff),
  save: line(download),
  share: line(icons.share),
  remove: line(icons.trash),
  pipette: line(pipette, white),
  deleteBadge: disc(icons.x, Palette.action),
});

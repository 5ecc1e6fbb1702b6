import snowflake from 'lucide/dist/esm/icons/snowflake.mjs';
import { dot, strokes } from '@/ui/pictures/compose';
import type { Drawing } from '@/ui/pictures/drawing';
import * as icons from '@/ui/pictures/page-icons';

const seasons = [
  [icons.flower, '#FFDCE4', '#CF4A75', 28, 28],
  [icons.sun, '#FFF1CC', '#C48A0A', 76, 28],
  [icons.leaf, '#FBDDB8', '#B45F18', 28, 76],
  [snowflake, '#DAE3FA', '#4A6FC7', 76, 76],
] as const;

export const fourSeasons: Drawing = {
  width: 104,
  height: 104,
  shapes: seasons.flatMap(([icon, ground, ink, x, y]) => [
    dot(x, y, 27, ground),
    strokes(icon, ink, 28, x - 14, y - 14),
  ]),
};

import { lookup } from '../lookup';
import { picture, shade } from './svg';

const rings = (radius: number, ...centres: [number, number][]) =>
  centres.map(([x, y]) => `<circle cx="${x}" cy="${y}" r="${radius}"/>`).join('');
const path = (d: string) => `<path d="${d}"/>`;

/** Colour and lines, on a grid of 48. */
const icons = lookup<Record<string, [string, string]>>({
  overall: [
    '#00756D',
    path(
      'M13 19v-3a3 3 0 0 1 3-3h3M29 13h3a3 3 0 0 1 3 3v3M35 29v3a3 3 0 0 1-3 3h-3M19 35h-3a3 3 0 0 1-3-3v-3M20 21v1M28 21v1M19.5 27q4.5 4 9 0',
    ),
  ],
  finelines: ['#7A5CC7', path('M14 18q5-3 10 0t10 0M14 24q5-3 10 0t10 0M14 30q5-3 10 0t10 0')],
  wrinkles: [
    '#A8558F',
    path('M12 22q8-8 16 0-8 7-16 0M32 19l4-3M33 23h4M32 27l4 3M15 31q5 3 10 0') + rings(1.5, [20, 22]),
  ],
  firmness: ['#2B7FB8', path('M13 34q11-7 22 0M19 26V14m-3 3l3-3 3 3M29 26V14m-3 3l3-3 3 3')],
  pores: ['#1E8C82', rings(2, [24, 24], [24, 15], [24, 33], [16, 19.5], [32, 19.5], [16, 28.5], [32, 28.5])],
  pigmentation: ['#A8672F', rings(5, [20, 21]) + rings(3, [30, 29]) + rings(1, [31, 17], [19, 32])],
  radiance: ['#C48A0A', path('M22 14q1 10 10 11-9 1-10 11-1-10-10-11 9-1 10-11M33 13v6M30 16h6')],
  acne: ['#CF4A5E', path('M12 30h5c2-11 12-11 14 0h5M24 13v3M16 16l2 2M32 16l-2 2M15 35h18')],
  comedone: ['#5A4636', rings(11, [24, 24]) + rings(2, [24, 24]) + rings(0.6, [24, 24])],
  papule: ['#CF4A5E', rings(11, [24, 24]) + path('M19 24a5 5 0 0 1 5-5')],
  pustule: ['#C46A0A', rings(11, [24, 24]) + rings(5, [24, 24])],
  gender: ['#00756D', rings(5, [24, 19]) + path('M14 35c1-10 19-10 20 0')],
  age: [
    '#A8672F',
    path('M14 34v-8a2 2 0 0 1 2-2h16a2 2 0 0 1 2 2v8M12 34h24M19 24v-4M24 24v-4M29 24v-4M19 16v-1M24 16v-1M29 16v-1'),
  ],
  type: ['#2B7FB8', path('M24 12c4 6 9 10 9 15a9 9 0 0 1-18 0c0-5 5-9 9-15M20 28q1 3 4 4')],
  sensitivity: ['#A8558F', path('M14 35l13-13M18 31c-3-10 4-18 17-18 0 13-7 20-17 18')],
});

/** The concerns and the questions of the skin analysis. */
export function drawSkinIcon(name: string): string | undefined {
  const [colour, lines] = icons[name] ?? [];
  if (!colour) return undefined;
  return picture(
    144,
    144,
    `<circle cx="72" cy="72" r="72" fill="${shade(colour, 0.87)}"/>` +
      `<g transform="scale(3)" fill="none" stroke="${colour}" stroke-width="1.8" stroke-linecap="round" stroke-linejoin="round">${lines}</g>`,
  );
}

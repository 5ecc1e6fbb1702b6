import { lookup } from '../lookup';
import { picture, shade } from './svg';

const times = (count: number, draw: (at: number) => string) =>
  Array.from({ length: count }, (_, at) => draw(at)).join('');
const around = (count: number, shape: string) =>
  times(count, (at) => `<g transform="rotate(${(360 * at) / count} 36 36)">${shape}</g>`);
export const disc = (x: number, y: number, r: number, fill: string, opacity = 1) =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}" opacity="${opacity}"/>`;
export const stroke = (d: string, colour: string, width = 3) =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;
const filled = (d: string, colour: string) => `<path d="${d}" fill="${colour}"/>`;
export const spark = (x: number, y: number, r: number, colour: string) =>
  filled(
    `M${x} ${y - r}Q${x} ${y} ${x + r} ${y}Q${x} ${y} ${x} ${y + r}Q${x} ${y} ${x - r} ${y}Q${x} ${y} ${x} ${y - r}`,
    colour,
  );
export const box = (x: number, y: number, width: number, height: number, radius: number, fill: string) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}"/>`;

const sun = around(10, stroke('M36 7v7', '#F7A928', 4)) + disc(36, 36, 16, '#FFC53D');
const cloud = filled('M21 50a11 11 0 0 1 0-22 15 15 0 0 1 29-2 12 12 0 0 1 1 24z', '#fff');

/** On a square of 72. */
export const motifs = lookup<Record<string, string>>({
  lab:
    stroke(
      'M10 22v-5a7 7 0 0 1 7-7h5M50 10h5a7 7 0 0 1 7 7v5M62 50v5a7 7 0 0 1-7 7h-5M22 62h-5a7 7 0 0 1-7-7v-5',
      '#2B7FB8',
    ) +
    `<ellipse cx="36" cy="37" rx="15" ry="18" fill="#F6CDB4"/>` +
    filled('M20 37c-3-27 35-27 32 0-5-3-9-7-11-12-5 6-12 10-21 12', '#4A2F2A') +
    stroke('M30 38v1M42 38v1', '#0C333A', 2.6) +
    stroke('M32 46q4 3 8 0', '#CF1F66', 2.2),
  foundation:
    disc(52, 26, 10, '#F1CFB0') +
    disc(56, 40, 10, '#D9A77F') +
    disc(50, 53, 10, '#A9714B') +
    box(20, 9, 12, 18, 3, '#4A2F2A') +
    box(13, 25, 26, 38, 7, '#E3B48D') +
    box(18, 37, 16, 14, 3, '#FFF6EE'),
  routine:
    box(11, 14, 10, 10, 2, '#00756D') +
    box(7, 23, 18, 39, 5, '#fff') +
    box(32, 8, 6, 16, 3, '#0C333A') +
    box(27, 23, 16, 39, 5, '#35CCC0') +
    box(45, 41, 22, 7, 2, '#00756D') +
    box(45, 47, 22, 15, 4, '#fff') +
    spark(56, 24, 8, '#FFC53D'),
  tintly:
    filled('M28 33V19q0-4 4-6l9-4q3-1 3 2v22z', '#D3186A') +
    box(26, 31, 20, 10, 1, '#EBC36B') +
    box(23, 40, 26, 24, 4, '#4A2340') +
    spark(58, 22, 8, '#F58FA8') +
    spark(13, 34, 6, '#F58FA8'),
  hueroom: ['#F58FA8', '#55BBD9', '#E8913A', '#8B7BE0']
    .map((colour, at) => disc(at % 2 ? 46 : 26, at < 2 ? 26 : 46, 16, colour, 0.85))
    .join(''),
  spring: around(5, `<ellipse cx="36" cy="20" rx="11" ry="14" fill="#F58FA8"/>`) + disc(36, 36, 8, '#FFE08A'),
  summer: sun,
  fall:
    filled('M15 55C7 28 28 10 62 10c0 34-18 53-47 45', '#E8913A') + stroke('M10 62l38-38M26 46h14M33 39V27', '#9C4F12'),
  winter: around(6, stroke('M36 36V8M29 13l7 7 7-7', '#5B8DE0', 3.4)),
  adviser:
    disc(36, 9, 8, '#3A2623') +
    disc(36, 29, 19, '#3A2623') +
    filled('M9 72c0-26 54-26 54 0z', '#35CCC0') +
    box(31, 42, 10, 15, 5, '#E2AB8C') +
    disc(36, 33, 15, '#F3C9AE') +
    filled('M20 32c0-24 32-24 32 0-6-3-12-6-16-11-4 5-10 8-16 11', '#3A2623') +
    stroke('M30 34v1M42 34v1', '#0C333A', 2.6) +
    stroke('M32 41q4 3 8 0', '#CF1F66', 2),
  done: disc(36, 36, 34, '#00756D') + stroke('M22 37l10 10 19-21', '#fff', 6),
  summary: spark(30, 40, 26, '#9C86E8') + spark(56, 17, 12, '#35CCC0'),
  sun,
  cloud,
  rain: cloud + stroke('M26 56l-2 7M38 56l-2 7M50 56l-2 7', '#4FA3E3'),
  wind: stroke('M8 30h36a8 8 0 1 0-8-9M8 40h48a8 8 0 1 1-8 9M14 50h18', '#fff', 4),
  moon: filled('M44 10a26 26 0 1 0 18 38A22 22 0 0 1 44 10', '#FFE9A8') + spark(58, 22, 6, '#fff'),
});

/** A soft gradient with two highlights. */
const ground = (width: number, height: number, colour: string) =>
  `<linearGradient id="g" x2="1" y2="1"><stop stop-color="${shade(colour, 0.55)}"/><stop offset="1" stop-color="${colour}"/></linearGradient>` +
  `<rect width="${width}" height="${height}" fill="url(#g)"/>` +
  disc(width * 0.95, 0, height * 0.36, '#fff', 0.3) +
  disc(0, height, height * 0.42, '#fff', 0.25);

/** The beauty profile: a motif by name, or `capsule`, `ground`, `field`, `badge` and `sky` with a `colour` and a `motif`. */
export function drawProfilePicture(name: string, query: Record<string, string>): string | undefined {
  const colour = /^[\da-f]{6}$/i.test(query.colour ?? '') ? `#${query.colour}` : '#D7F5F2';
  const motif = motifs[query.motif ?? ''] ?? '';
  if (name === 'capsule')
    return picture(112, 156, `${ground(112, 156, colour)}<g transform="translate(20 14)">${motif}</g>`);
  if (name === 'ground') return picture(343, 200, ground(343, 200, colour));
  if (name === 'field') return picture(343, 102, box(0, 0, 343, 102, 0, colour) + disc(320, 100, 70, '#fff', 0.12));
  if (name === 'badge')
    return picture(96, 96, `${disc(48, 48, 48, '#fff')}<g transform="translate(12 12)">${motif}</g>`);
  if (name === 'sky') {
    return picture(
      160,
      120,
      `${disc(142, 16, 52, '#fff', 0.25)}<g transform="translate(106 -20)" opacity=".55">${motif}</g>`,
    );
  }
  return motifs[name] && picture(72, 72, motifs[name]);
}

import { box, disc, motifs, spark, stroke } from './profile';
import { lines, picture, text } from './svg';

const motif = (name: string, x: number, y: number, size: number) =>
  `<g transform="translate(${x - size / 2} ${y - size / 2}) scale(${size / 72})">${motifs[name]}</g>`;
const badge = (name: string, x: number, y: number, r: number, colour: string) =>
  disc(x, y, r, colour) + motif(name, x, y, r * 1.35);
const bar = (x: number, y: number, width: number, colour = '#DFE8E9') => box(x, y, width, 9, 4.5, colour);

const ground =
  '<linearGradient id="g" x2=".4" y2="1"><stop stop-color="#2C2260"/><stop offset="1" stop-color="#0A4A52"/></linearGradient>' +
  box(0, 0, 375, 812, 0, 'url(#g)') +
  disc(360, 70, 170, '#9C86E8', 0.16) +
  disc(0, 620, 190, '#35CCC0', 0.12);

const services = [
  ['lab', '#CFEAFB'],
  ['foundation', '#F9E3D3'],
  ['tintly', '#FFE3EE'],
  ['hueroom', '#E9E4FA'],
] as const;

const halo = disc(160, 160, 150, '#fff', 0.06) + disc(160, 160, 112, '#fff', 0.08);
const sparks = spark(296, 34, 13, '#FFCB3D') + spark(22, 286, 9, '#35CCC0');

/** On a square of 320. */
const tutorials = [
  badge('summary', 160, 160, 62, '#fff') +
    services.map(([name, colour], at) => badge(name, at % 2 ? 246 : 74, at < 2 ? 74 : 246, 42, colour)).join(''),
  box(84, 16, 152, 288, 28, '#fff') +
    box(93, 25, 134, 200, 20, '#CFEAFB') +
    motif('lab', 160, 125, 140) +
    disc(160, 264, 23, '#35CCC0') +
    disc(160, 264, 15, '#fff') +
    badge('foundation', 262, 212, 38, '#F9E3D3') +
    badge('tintly', 58, 96, 32, '#FFE3EE'),
  (['routine', 'foundation', 'tintly'] as const)
    .map((name, at) => {
      const y = 40 + at * 84;
      const words = bar(112, y + 22, 110, '#0C333A') + bar(112, y + 42, 76);
      return (
        box(28, y, 264, 72, 20, '#fff') +
        badge(name, 68, y + 36, 27, '#CDEFEA') +
        words +
        motif('done', 260, y + 36, 28)
      );
    })
    .join(''),
];

const ring = (x: number, share: number, colour: string) =>
  `<g fill="none" stroke-width="9" transform="rotate(-90 ${x} 66)"><circle cx="${x}" cy="66" r="30" stroke="#E9F0F0"/>` +
  `<circle cx="${x}" cy="66" r="30" stroke="${colour}" stroke-linecap="round" stroke-dasharray="${188 * share} 188"/></g>`;

/** Sketches of the profile's sections, on 327 x 132. */
const sections = [
  services
    .map(
      ([name, colour], at) =>
        box(12 + at * 77, 12, 71, 108, 18, colour) +
        motif(name, 47 + at * 77, 56, 54) +
        bar(27 + at * 77, 96, 40, '#fff'),
    )
    .join(''),
  box(12, 12, 303, 108, 18, '#FFF1CC') +
    motif('sun', 64, 66, 72) +
    text(146, 82, '29°', { size: 44, colour: '#0C333A' }) +
    bar(200, 48, 92, '#fff') +
    bar(200, 72, 60, '#F7A928'),
  [0, 1, 2].map((at) => badge('routine', 62 + at * 102, 56, 38, '#CDEFEA') + bar(40 + at * 102, 106, 44)).join(''),
  ['spring', 'summer', 'fall', 'winter'].map((name, at) => badge(name, 49 + at * 76, 66, 33, '#F4F0FC')).join(''),
  ring(50, 0.8, '#35CCC0') +
    ring(128, 0.35, '#9C86E8') +
    disc(204, 66, 33, '#DFB38E') +
    badge('lab', 279, 66, 33, '#CFEAFB'),
];

const dimCard = (y: number) =>
  `<g opacity=".08">${box(24, y, 327, 96, 24, '#fff')}</g><g opacity=".1">${disc(72, y + 48, 26, '#fff')}${bar(114, y + 32, 160, '#fff')}${bar(114, y + 54, 110, '#fff')}</g>`;

/** One highlighted section, with a caption. The app shows the last slide's button in the middle, the others' below. */
function tourSlide(at: number, caption: string): string {
  const isLast = at === sections.length - 1;
  const top = isLast ? 110 : 290;
  const words = lines(caption, 26).map((line, row) =>
    text(187, top + 186 + row * 28, line, { size: 21, colour: '#fff', weight: 700 }),
  );
  return (
    ground +
    (isLast ? [580] : [178]).map(dimCard).join('') +
    `<g transform="translate(24 ${top})">${box(-5, -5, 337, 142, 29, '#35CCC0')}${box(0, 0, 327, 132, 24, '#fff')}${sections[at] ?? ''}</g>` +
    stroke(`M179 ${top + 156}l8-8 8 8`, '#35CCC0') +
    words.join('')
  );
}

/** The beauty profile's tutorial: its `ground`, and the picture `at` an index of the `tutorial` or the `tour`. */
export function drawTourPicture(name: string, query: Record<string, string>): string | undefined {
  const at = Number(query.at) || 0;
  if (name === 'ground') return picture(375, 812, ground);
  if (name === 'tutorial') return picture(320, 320, halo + (tutorials[at] ?? '') + sparks);
  return name === 'tour' ? picture(375, 812, tourSlide(at, query.caption ?? '')) : undefined;
}

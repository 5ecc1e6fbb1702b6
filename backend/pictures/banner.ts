import { type Look, lookOf } from './banner-looks';
import { fitText } from './fit-text';
import { drawPack } from './packshot';
import { packs } from './shapes';
import { picture, shade, text } from './svg';

type Query = Record<string, string>;

const WIDTH = 800;

/** The layout of a banner. */
interface Plan {
  /** Left edge and width of the text, and its top; without a top it is centred. */
  words: { x: number; width: number; top?: number };
  titleSize: number;
  lineSize: number;
  /** The maximum rows of the title and of the line below it. */
  rows: number;
  /** The position of the products, and their scale. */
  stage: { x: number; y: number; scale: number };
}

/**
 * A tile is shown at half the screen's width: its text is twice as large. One without products is a label, a fifth of the
 * screen wide.
 */
function planOf(height: number, isTile: boolean, isBare: boolean, hasLine: boolean, reach: number): Plan {
  if (height > 600) {
    const scale = Math.min(1.5, (height - (hasLine ? 480 : 300)) / 400);
    const stage = { x: 400, y: height - 56, scale };
    return {
      words: { x: 60, width: 680, top: 56 },
      titleSize: isTile ? 100 : 84,
      lineSize: isTile ? 54 : 42,
      rows: 2,
      stage,
    };
  }
  const scale = Math.min(0.76, height / 450);
  const stage = { x: WIDTH - 20 - 235 * scale, y: height / 2 + 185 * scale, scale };
  const words = { x: 44, width: stage.x - reach * scale - 44 };
  if (height < 260) {
    return { words, titleSize: Math.min(56, height * 0.33), lineSize: Math.min(30, height * 0.23), rows: 1, stage };
  }
  if (isTile && isBare) return { words: { x: 40, width: WIDTH - 80 }, titleSize: 125, lineSize: 0, rows: 2, stage };
  return isTile
    ? { words, titleSize: 80, lineSize: 0, rows: 3, stage }
    : { words, titleSize: Math.min(62, height * 0.17), lineSize: 31, rows: 2, stage };
}

/** How far the products stand out to the left of their stage's point: jars are wider than bottles. */
function reachOf({ shown }: Look): number {
  const left = shown[1];
  return left ? 135 + 0.8 * packs[left.kind.shape].shadow + 20 : 235;
}

/** Three products before a disc, the first one in front. */
function drawStage({ shown }: Look, { x, y, scale }: Plan['stage']): string {
  const places = [
    { across: 0, size: 1, up: 0 },
    { across: -135, size: 0.8, up: 14 },
    { across: 135, size: 0.8, up: 14 },
  ];
  const packs = places.map(({ across, size, up }, at) => {
    const variant = shown[at]?.variants[0];
    if (!variant) return '';
    const place = `translate(${across} ${-up}) scale(${size}) translate(-300 -500)`;
    return `<g transform="${place}">${drawPack(variant, `p${at}`)}</g>`;
  });
  const discs =
    '<circle cy="-190" r="330" fill="#fff" opacity=".18"/><circle cy="-190" r="235" fill="#fff" opacity=".4"/>';
  return `<g transform="translate(${x} ${y}) scale(${scale})">${discs}${packs.reverse().join('')}</g>`;
}

function drawWords(title: string, line: string, colour: string, plan: Plan, height: number): string {
  const { x, width, top } = plan.words;
  const head = fitText(title, plan.titleSize, width, plan.rows);
  const below = fitText(plan.lineSize ? line : '', plan.lineSize, width, plan.rows);
  const rows = [
    ...head.rows.map((words) => ({ words, size: head.size, weight: 700, step: head.size * 1.16 })),
    ...below.rows.map((words, at) => ({ words, size: below.size, weight: 500, step: below.size * (at ? 1.3 : 1.6) })),
  ];
  let y = top ?? (height - rows.reduce((sum, { step }) => sum + step, 0)) / 2 - head.size * 0.22;
  return rows
    .map(({ words, size, weight, step }) => {
      y += step;
      return text(x, y, words, { size, colour, weight, anchor: 'start' });
    })
    .join('');
}

/** A banner: words on the left and products on the right, or below them where it is tall. */
export function drawBanner(name: string, query: Query): string {
  const look = lookOf(name);
  const { title = look.title, line = '', dark, bare } = query;
  const height = Number(query.height) || 400;
  const plan = planOf(height, name.endsWith('-tile'), Boolean(bare), line !== '', reachOf(look));
  // The app's white texts are shown on the dark ones.
  const [from, to] = dark ? [look.ink, shade(look.ink, 0.2)] : look.ground;
  const ground = `<linearGradient id="ground" x2="1" y2=".6"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`;
  return picture(
    WIDTH,
    height,
    `<defs>${ground}</defs><rect width="${WIDTH}" height="${height}" fill="url(#ground)"/>` +
      // An empty title leaves space for the app's own text; without any, the products are in the middle. A bare one has
      // no products: the app shows controls on it.
      (bare ? '' : drawStage(look, title === undefined ? { ...plan.stage, x: WIDTH / 2 } : plan.stage)) +
      drawWords(title ?? '', line, dark ? '#FFFFFF' : look.ink, plan, height),
  );
}

/** The preview image of a video's player: it fills the frame. */
export const drawVideo = (name: string, query: Query): string =>
  drawBanner(name, query)
    .replace(/width="800" height="\d+"/, 'width="100%" height="100%" preserveAspectRatio="xMidYMid slice"')
    .replace(
      '</svg>',
      '<circle cx="400" cy="200" r="46" fill="#0C333A" opacity=".8"/><path d="M386 176 L426 200 L386 224 Z" fill="#fff"/></svg>',
    );

import { both, fill, type Layer, oval, ovals, soft, stroke } from './layers';
import type { FacePart, Look, Paint } from './types';

// The drawn face, and the places where colours go. There is no face tracking: the shopper lines up with the guide.

const FACE =
  'M180,104C238,104 268,146 268,212C268,262 256,296 232,324C214,345 197,356 180,356' +
  'C163,356 146,345 128,324C104,296 92,262 92,212C92,146 122,104 180,104Z';
const EYES = both('M120,219C128,206 150,203 162,221C150,229 130,229 120,219Z');
const BROWS = both('M112,194C124,181 146,181 165,189C166,192 165,194 163,194C146,188 127,187 112,194Z');
const LIPS =
  'M152,301C161,297 168,289 175,290L180,292L185,290C192,289 199,297 208,301C200,314 191,319 180,319C169,319 160,314 152,301Z';
const MOUTH = 'M152,301C164,304 172,302 180,304C188,302 196,304 208,301';
const LASHES = both('M123,214L116,209M128,210L123,204M134,208L131,201M141,207L140,200');
const HAIR_OUTLINE =
  'M124,428C88,432 52,412 48,372C42,318 62,268 62,204C62,116 98,56 180,56C262,56 298,116 298,204' +
  'C298,268 318,318 312,372C308,412 272,432 236,428';
const HAIRLINE = 'C269,222 268,208 264,196C250,156 214,140 196,112C174,146 126,156 96,196C92,208 91,222 92,236';
/** Around the face, over a camera's image. */
const HOOD = `${HAIR_OUTLINE}C228,370 262,310 268,236${HAIRLINE}C98,310 132,370 124,428Z`;
const FRINGE = `M92,236C70,190 84,76 180,76C276,76 290,190 268,236${HAIRLINE}Z`;
const STRANDS =
  'M188,78C160,122 104,126 82,190M176,70C130,86 88,112 74,176M204,80C226,120 268,134 280,192M214,72C256,88 280,124 287,170' +
  both('M78,240C78,290 58,330 66,384M92,300C96,336 82,366 92,406');

const SKIN = '#F0C9AC';
const SHADOW = '#C98F6E';
const INK = '#2B1B19';
const OWN_HAIR = '#3D2A26';

const lids = (size: number) => {
  const [out, up] = [size * 12, size * 17];
  return both(`M${120 - out},${218 - out}C124,${204 - up} 156,${200 - up} 163,220C150,203 128,206 120,219Z`);
};

const painters: Record<FacePart, (paint: Paint) => Layer[]> = {
  foundation: ({ color, strength }) => [fill(FACE, color, strength * 0.6)],
  blush: ({ color, strength }) => soft((size) => ovals(127, 265, 8 + 21 * size, 5 + 19 * size), color, strength),
  eyeshadow: ({ color, strength }) => soft(lids, color, strength * 2.4),
  eyeliner: ({ color, strength }) => [
    fill(both('M107,209L119,213C131,201 152,202 163,221C150,206 130,208 120,220Z'), color, Math.sqrt(strength)),
  ],
  mascara: ({ color, strength }) => [stroke(LASHES, color, 2, Math.sqrt(strength))],
  brow: ({ color, strength }) => [fill(BROWS, color, strength), stroke(BROWS, color, 1.6, strength)],
  lipliner: ({ color, strength }) => [stroke(LIPS, color, 2, strength)],
  lipstick: ({ color, strength }) => [fill(LIPS, color, Math.sqrt(strength))],
  hair: ({ color, strength, smoothing = 0 }) => [fill(HOOD, color, strength * 0.6), fill(FACE, SKIN, smoothing * 0.15)],
};

function painted(look: Look, ...parts: FacePart[]): Layer[] {
  return parts.flatMap((part) => (look[part] ? painters[part](look[part]) : []));
}

/** The colours alone, to draw over a camera's image. Real lips and skin show through. */
export const colorLayers = (look: Look): Layer[] =>
  painted(look, ...(Object.keys(painters) as FacePart[])).map((layer) => ({ ...layer, opacity: layer.opacity * 0.7 }));

/** Shows where to place face, eyes and mouth. */
export const guideLayers: Layer[] = [stroke(FACE, '#FFFFFF', 1.5, 0.8), stroke(EYES + MOUTH, '#FFFFFF', 1, 0.6)];

/** The drawn face with a look, without a background. */
export function modelLayers(look: Look): Layer[] {
  const { hair } = look;
  const dyed = (d: string) => [fill(d, OWN_HAIR), ...(hair ? [fill(d, hair.color, Math.sqrt(hair.strength))] : [])];
  const neck =
    'M150,320L210,320C210,372 214,392 250,406C300,424 326,436 334,480L26,480C34,436 60,424 110,406C146,392 150,372 150,320Z';
  return [
    ...dyed(`${HAIR_OUTLINE}Z`),
    fill('M108,250L252,250C256,320 240,370 236,428L124,428C120,370 104,320 108,250Z', '#000000', 0.22),
    fill(neck, SKIN),
    ...(look.foundation ? [fill(neck, look.foundation.color, look.foundation.strength * 0.5)] : []),
    fill('M150,330L210,330L211,356C196,380 166,380 149,356Z', SHADOW, 0.45),
    stroke(both('M132,420C146,418 160,422 169,429'), SHADOW, 1.6, 0.5),
    fill('M104,408C120,470 240,470 256,408C302,424 328,436 336,481L24,481C32,436 58,424 104,408Z', '#CDEBE7'),
    fill(FACE, SKIN),
    ...painted(look, 'foundation'),
    ...soft((size) => ovals(128, 264, 28 * size, 22 * size), '#EBA08E', 0.3),
    ...soft((size) => oval(180, 244, 7 * size, 26 * size) + oval(180, 166, 40 * size, 18 * size), '#FFFFFF', 0.28),
    ...soft(lids, SHADOW, 0.35),
    ...painted(look, 'blush', 'eyeshadow'),
    fill(EYES, '#FFFFFF'),
    fill(ovals(141, 217.3, 9.2), '#5B3A2C'),
    fill(ovals(141, 217.3, 4.6), INK),
    fill(oval(144, 214, 2.1) + oval(222, 214, 2.1), '#FFFFFF'),
    fill(both('M117,218C128,203 151,202 163,221C150,207 130,209 120,220Z'), INK),
    stroke(both('M122,222C132,229 148,229 160,223'), SHADOW, 1, 0.8),
    stroke(LASHES, INK, 1.1, 0.75),
    fill(BROWS, '#6A4A3E', 0.85),
    stroke('M168,268C172,269 175,273 180,273C185,273 188,269 192,268', SHADOW, 2),
    stroke('M171,226C173,242 170,252 167,260', SHADOW, 2, 0.3),
    fill(LIPS, '#DB9A8C'),
    ...painted(look, 'eyeliner', 'mascara', 'brow', 'lipstick', 'lipliner'),
    stroke(MOUTH, '#4A1518', 1.3, 0.55),
    ...soft((size) => oval(182, 310, 12 * size, 3 * size), '#FFFFFF', 0.55),
    ...dyed(FRINGE),
    stroke(STRANDS, '#FFFFFF', 2.2, 0.06 + (hair?.shine ?? 0) * 0.22),
    fill(ovals(99, 276, 4.5), '#F4D58A'),
  ];
}

export const MODEL_GROUND: Layer[] = [
  fill('M0,0L360,0L360,480L0,480Z', '#FBE4E6'),
  ...soft((size) => oval(180, 220, 120 + 140 * size), '#FFFFFF', 0.7),
];

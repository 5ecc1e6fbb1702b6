import { lookup } from '../lookup';
import { picture, shade } from './svg';

const drop = 'M24 12c4 6 9 10 9 15a9 9 0 0 1-18 0c0-5 5-9 9-15';
const sun = 'M24 18a6 6 0 1 0 .01 0M24 11v3M24 34v3M11 24h3M34 24h3M15 15l2 2M31 31l2 2M15 33l2-2M31 17l2-2';
const smile = 'M18 21v1M30 21v1M18 28q6 6 12 0';
const star = 'M22 14q1 10 10 11-9 1-10 11-1-10-10-11 9-1 10-11M33 13v6M30 16h6';

/** A skin tone, and lines on a grid of 48. */
const discs = lookup<Record<string, [string, string]>>({
  dry: ['#F3D9C3', 'M14 18l7 3 3-7M21 21l2 7-8 4M23 28l8 1 3-8M31 29l1 6'],
  normal: ['#EBC7A8', smile],
  combination: ['#E6BD9B', 'M15 16h18v5h-6v12h-6V21h-6z'],
  oily: ['#DFB38E', `${drop}M20 28q1 3 4 4`],
  sensitive: ['#F4CBC0', 'M14 35l13-13M18 31c-3-10 4-18 17-18 0 13-7 20-17 18'],
  pores: ['#EBC7A8', 'M24 24v.5M24 15v.5M24 33v.5M16 19v.5M32 19v.5M16 29v.5M32 29v.5'],
  spots: ['#E6BD9B', 'M20 16a5 5 0 1 0 .01 0M30 26a3 3 0 1 0 .01 0M31 17v.5M19 32v.5'],
  lines: ['#F3D9C3', 'M14 18q5-3 10 0t10 0M14 24q5-3 10 0t10 0M14 30q5-3 10 0t10 0'],
  acne: ['#DFB38E', 'M12 30h5c2-11 12-11 14 0h5M24 13v3M16 16l2 2M32 16l-2 2'],
  moisture: ['#F3D9C3', `${drop}M24 23v8M20 27h8`],
  sun_care: ['#EBC7A8', sun],
  long_wear: ['#E6BD9B', 'M24 13a11 11 0 1 0 .01 0M24 18v6l4 3'],
  oil_control: ['#DFB38E', `${drop}M13 36l22-22`],
  bright: ['#F8E4D3', star],
  natural: ['#E6BD9B', smile],
  sun_kissed: ['#CF9C74', sun],
  artist: ['#F0D2BC', 'M34 14L23 25M23 25c-5-3-6 4-10 8 8 2 14-3 10-8'],
});

const others = lookup<Record<string, string>>({
  ground: picture(
    375,
    700,
    '<rect width="375" height="700" fill="#F6ECE1"/><path fill="#F0D2BC" opacity=".6" d="M0 500q100-70 200-20t175-50v270H0z"/>',
  ),
  card: picture(
    60,
    40,
    '<rect width="60" height="40" rx="6" fill="#35CCC0"/><circle cx="14" cy="14" r="6" fill="#fff"/><path stroke="#fff" stroke-width="3" stroke-linecap="round" d="M9 31h26"/>',
  ),
});

/** The answers and the campaign of the foundation finder. */
export function drawFoundationPicture(name: string): string | undefined {
  const [tone, lines] = discs[name] ?? [];
  if (!tone) return others[name];
  return picture(
    144,
    144,
    `<rect width="144" height="144" fill="${tone}"/><path transform="scale(3)" d="${lines}" fill="none" ` +
      `stroke="${shade(tone, -0.55)}" stroke-width="1.8" stroke-linecap="round" stroke-linejoin="round"/>`,
  );
}

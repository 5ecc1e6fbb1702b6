import { lookup } from '../lookup';
import { billMode, cardMode, cashMode, paymentIconName, tillMode } from '../shop/payment-modes';
import { picture, shade, text } from './svg';
import { setIn } from './wrap';

const colours = ['#1F5FAF', '#0B8577', '#B8356B', '#6B4FBB', '#B25E09'];

/** Payment methods without a brand: a language-independent icon, as strokes on a grid of 24. */
const signs = lookup<Record<string, string>>({
  [cardMode]: 'M3 5.5h18v13H3zM3 10h18M6.5 15h4',
  OnlineBanking: 'M3.5 9.5 12 4l8.5 5.5zM6 12v5M10 12v5M14 12v5M18 12v5M3.5 20h17',
  [billMode]: 'M6 3h12v18l-2-1.5-2 1.5-2-1.5-2 1.5-2-1.5L6 21zM9 8h6M9 12h6',
  [cashMode]: 'M2.5 6.5h19v11h-19zM12 9.5a2.5 2.5 0 1 0 0 5 2.5 2.5 0 0 0 0-5zM6 12h.1M18 12h.1',
  [tillMode.code]: 'M5 12v8h14v-8M10 20v-5h4v5M5 4h14l2 5a3 3 0 0 1-6 0 3 3 0 0 1-6 0 3 3 0 0 1-6 0z',
});

function drawName(name: string, colour: string): string {
  const { size, rows } = setIn(name, 38, 124, 2);
  const step = size * 1.1;
  const top = 48 + size * 0.35 - ((rows.length - 1) * step) / 2;
  return rows.map((row, at) => text(72, top + at * step, row, { size, colour, weight: 700 })).join('');
}

/** A payment method on a small card: its icon, or the name of its brand. */
export function drawPaymentIcon(key: string): string | undefined {
  const name = paymentIconName(key);
  if (!name) return undefined;
  const colour = colours[name.length % colours.length] ?? '#0B8577';
  const strokes = signs[key];
  const look = `fill="none" stroke="${colour}" stroke-width="1.7" stroke-linecap="round" stroke-linejoin="round"`;
  const face = strokes
    ? `<path transform="translate(36 12) scale(3)" d="${strokes}" ${look}/>`
    : drawName(name, colour);
  return picture(144, 96, `<rect width="144" height="96" rx="14" fill="${shade(colour, 0.88)}"/>${face}`);
}

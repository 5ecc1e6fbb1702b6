import { paymentIconName } from '../shop/payment-modes';
import { lines, picture, shade, text } from './svg';

const colours = ['#1F5FAF', '#0B8577', '#B8356B', '#6B4FBB', '#B25E09'];

/** A way to pay as its name on a small card. */
export function drawPaymentIcon(key: string): string | undefined {
  const name = paymentIconName(key);
  if (!name) return undefined;
  const colour = colours[name.length % colours.length] ?? '#0B8577';
  const rows = lines(name, 10);
  const words = rows.map((row, at) =>
    text(72, 69 - rows.length * 13 + at * 26, row, { size: 23, colour, weight: 700 }),
  );
  return picture(144, 96, `<rect width="144" height="96" rx="14" fill="${shade(colour, 0.88)}"/>${words.join('')}`);
}

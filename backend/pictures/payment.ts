import { lookup } from '../lookup';
import { cardMode, cashMode, paymentIconName } from '../shop/payment-modes';
import { lines, picture, shade, text } from './svg';

/** What has no logo of its own. */
const signs = lookup<Record<string, string>>({
  [cardMode]:
    '<rect x="34" y="24" width="76" height="48" rx="7" fill="#1F5FAF"/><rect x="34" y="35" width="76" height="10" fill="#0B2F5C"/><rect x="42" y="55" width="24" height="7" rx="3" fill="#FFFFFF"/>',
  [cashMode]:
    '<rect x="30" y="26" width="84" height="44" rx="6" fill="#0B8577"/><circle cx="72" cy="48" r="12" fill="#FFFFFF"/><circle cx="42" cy="48" r="4" fill="#FFFFFF"/><circle cx="102" cy="48" r="4" fill="#FFFFFF"/>',
});

const colours = ['#1F5FAF', '#0B8577', '#B8356B', '#6B4FBB', '#B25E09'];

/** A way to pay as its sign or its name on a small card. */
export function drawPaymentIcon(key: string): string | undefined {
  const name = paymentIconName(key);
  if (!name) return undefined;
  const colour = colours[name.length % colours.length] ?? '#0B8577';
  const rows = lines(name, 10);
  const words = rows.map((row, at) =>
    text(72, 69 - rows.length * 13 + at * 26, row, { size: 23, colour, weight: 700 }),
  );
  const content = signs[key] ?? words.join('');
  return picture(144, 96, `<rect width="144" height="96" rx="14" fill="${shade(colour, 0.88)}"/>${content}`);
}

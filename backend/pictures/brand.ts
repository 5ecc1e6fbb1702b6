import { brands } from '../shop/brands';
import { suppliers } from '../shop/products';
import { lines, picture, text } from './svg';

/** The name of a brand or supplier as its logo: square, or as a small one for lines of a list. */
export function drawBrand(code: string, query: Record<string, string> = {}): string | undefined {
  const brand = brands.find((one) => one.code === code);
  const name = brand?.name ?? suppliers[code as keyof typeof suppliers]?.name;
  if (!name) return undefined;
  const [ink, accent] = brand?.colours ?? ['#3A3A4A', '#DDDDE5'];
  // As wide as a page, in dark or light letters for the background below.
  if (query.wide) {
    const colour = query.wide === 'light' ? '#FFFFFF' : ink;
    return picture(390, 80, text(195, 54, name.toUpperCase(), { size: 38, colour, weight: 600, spacing: 5 }));
  }
  const rows = lines(name, 11);
  const size = Math.min(38, 300 / Math.max(...rows.map(({ length }) => length)));
  const middle = query.small ? 60 : 104;
  const top = middle - ((rows.length - 1) * size) / 2 + size / 3;
  return picture(
    200,
    query.small ? 120 : 200,
    `<rect width="200" height="200" fill="#FFFFFF"/><rect x="70" y="160" width="60" height="5" rx="2.5" fill="${accent}"/>` +
      rows.map((row, at) => text(100, top + at * size * 1.1, row, { size, colour: ink, weight: 600 })).join(''),
  );
}

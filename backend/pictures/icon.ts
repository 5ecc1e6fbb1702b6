import { categories, pathTo } from '../shop/categories';
import { kinds } from '../shop/kinds';
import { packs } from './shapes';
import { picture, roundLight, shade, text } from './svg';

const colours = ['#F58FA8', '#E2568B', '#9C86E8', '#55BBD9', '#F7B955', '#6CC287', '#4FA3E3', '#3FBFB2', '#5B7394'];

/** A category as one of its products, on a soft background of its own colour. */
export function drawIcon(code: string, query: Record<string, string>): string {
  const category = categories.get(code);
  const kind = kinds.find((one) => category && pathTo(one.category).includes(category));
  const peers = [...categories.values()].filter(({ level }) => level === category?.level);
  const place = category ? peers.indexOf(category) : 0;
  const colour = colours[place % colours.length] ?? '#3FBFB2';
  const dark = shade(colour, -0.45);
  const pack = packs[kind?.shape ?? 'box'];
  return picture(
    160,
    160,
    `<defs>${roundLight('body', colour)}</defs>` +
      `<circle cx="80" cy="80" r="78" fill="${shade(colour, query.selected === undefined ? 0.84 : 0.74)}"/>` +
      `<g transform="translate(8 8) scale(.24)">${pack.draw({ body: 'url(#body)', cap: dark, ink: dark, colour: '#D6336C' })}</g>`,
  );
}

/** A market as the two letters of its country. */
export const drawFlag = (country: string): string =>
  picture(
    160,
    160,
    `<circle cx="80" cy="80" r="78" fill="#D7F5F2"/>${text(80, 101, country, { size: 60, colour: '#063F47', weight: 700 })}`,
  );

import { brands } from '../shop/brands';
import { categories } from '../shop/categories';
import { inLanguage } from '../shop/languages';
import { type Product, products } from '../shop/products';
import { packs } from './shapes';
import { lines, picture, roundLight, shade, text } from './svg';

interface Campaign {
  title: string;
  line: string;
  colours: readonly [string, string];
  shown: Product[];
}

function campaign(name: string, query: Record<string, string>): Campaign {
  const [kind, code = ''] = name.split('-');
  const brand = brands.find((one) => one.code === code);
  const category = categories.get(code);
  if (kind === 'brand' && brand) {
    return {
      title: brand.name,
      line: query.line ?? 'Discover the range',
      colours: brand.colours,
      shown: products.filter((one) => one.brand === brand),
    };
  }
  if (kind === 'category' && category) {
    const shown = products.filter(({ department }) => department === code);
    return {
      title: query.title ?? inLanguage(category.name, 'en'),
      line: query.line ?? 'New in and best loved',
      colours: ['#2F6F62', '#DCEBDD'],
      shown,
    };
  }
  const place = [...name].reduce((sum, letter) => sum + letter.charCodeAt(0), 0);
  const palette = [
    ['#7A3E62', '#F9DDE4'],
    ['#2F6F62', '#E5F2EE'],
    ['#8A5A1C', '#FFF0C9'],
    ['#34568B', '#E4ECF7'],
  ] as const;
  return {
    title: query.title ?? 'Feel good days',
    line: query.line ?? 'Your favourites at special prices',
    colours: palette[place % palette.length] ?? palette[0],
    shown: products.filter((_, at) => (at + place) % 11 === 0),
  };
}

/** Three products side by side, about 520 wide and 330 high. */
const drawProducts = ({ shown, colours: [ink] }: Campaign) =>
  shown
    .slice(0, 3)
    .map((product, at) => {
      const [pale] = product.flavour.colours;
      const pack = packs[product.kind.shape];
      const [body, cap] = [`b${at}`, `c${at}`];
      const colours = {
        body: `url(#${body})`,
        cap: `url(#${cap})`,
        ink,
        colour: product.variants[0].shade?.hex ?? product.flavour.colours[1],
      };
      return `<defs>${roundLight(body, pale)}${roundLight(cap, product.brand.colours[0])}</defs><g transform="translate(${330 + at * 108} ${at === 1 ? 62 : 92}) scale(.5)">${pack.draw(colours)}</g>`;
    })
    .join('');

/** A campaign's banner: words on the left and products on the right, or below them where it is tall. */
export function drawBanner(name: string, query: Record<string, string>): string {
  const shown = campaign(name, query);
  // White texts of the app stand on the dark ones.
  const [ink, ground] = query.dark ? ([...shown.colours].reverse() as [string, string]) : shown.colours;
  const height = Number(query.height) || 400;
  const isTall = height > 600;
  const scale = isTall ? 1.35 : height / 400;
  const place = isTall ? `-396 ${height - 560}` : `${800 * (1 - scale)} 0`;
  const size = isTall ? 72 : Math.min(44, height * 0.2);
  const rows = lines(shown.title, isTall ? 16 : Math.round(616 / size));
  const top = isTall ? 150 : (height - rows.length * size * 1.15 - size * 0.7) / 2 + size * 0.8;
  const below = top + rows.length * size * 1.15;
  return picture(
    800,
    height,
    `<rect width="800" height="${height}" fill="${query.dark ? ground : shade(ground, 0.25)}"/><g transform="translate(${place}) scale(${scale})"><circle cx="640" cy="200" r="230" fill="${ground}"/>${drawProducts(shown)}</g>` +
      rows
        .map((row, at) => text(48, top + at * size * 1.15, row, { size, colour: ink, weight: 600, anchor: 'start' }))
        .join('') +
      text(48, below - size * 0.3, shown.line, { size: size * 0.5, colour: ink, anchor: 'start' }),
  );
}

/** A video's player at rest: it fills the frame that it is shown in. */
export const drawVideo = (name: string, query: Record<string, string>): string =>
  drawBanner(name, query)
    .replace(/width="800" height="\d+"/, 'width="100%" height="100%" preserveAspectRatio="xMidYMid slice"')
    .replace(
      '</svg>',
      '<circle cx="400" cy="200" r="46" fill="#16142A" opacity=".8"/><path d="M386 176 L426 200 L386 224 Z" fill="#fff"/></svg>',
    );

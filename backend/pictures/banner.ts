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
      line: 'Discover the range',
      colours: brand.colours,
      shown: products.filter((one) => one.brand === brand),
    };
  }
  if (kind === 'category' && category) {
    const shown = products.filter(({ department }) => department === code);
    return {
      title: inLanguage(category.name, 'en'),
      line: 'New in and best loved',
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

/** A campaign's banner: words on the left, three products on the right. */
export function drawBanner(name: string, query: Record<string, string>): string {
  const { title, line, colours, shown } = campaign(name, query);
  const [ink, ground] = colours;
  const row = shown.slice(0, 3).map((product, at) => {
    const [pale] = product.flavour.colours;
    const pack = packs[product.kind.shape];
    const [body, cap] = [`b${at}`, `c${at}`];
    return `<defs>${roundLight(body, pale)}${roundLight(cap, product.brand.colours[0])}</defs><g transform="translate(${330 + at * 108} ${at === 1 ? 62 : 92}) scale(.5)">${pack.draw(
      {
        body: `url(#${body})`,
        cap: `url(#${cap})`,
        ink,
        colour: product.variants[0].shade?.hex ?? product.flavour.colours[1],
      },
    )}</g>`;
  });
  return picture(
    800,
    400,
    `<rect width="800" height="400" fill="${shade(ground, 0.25)}"/><circle cx="640" cy="200" r="230" fill="${ground}"/><rect y="340" width="800" height="60" fill="${shade(ground, -0.06)}"/>` +
      row.join('') +
      lines(title, 14)
        .map((words, at) => text(48, 150 + at * 50, words, { size: 44, colour: ink, weight: 600, anchor: 'start' }))
        .join('') +
      text(48, 172 + lines(title, 14).length * 50, line, { size: 20, colour: ink, anchor: 'start' }),
  );
}

import { categories, pathTo } from '../shop/categories';
import { inLanguage, type LanguageCode, languageNames } from '../shop/languages';
import { type Product, products } from '../shop/products';
import { lookOf } from './banner-looks';
import { fitText } from './fit-text';
import { drawPack } from './packshot';
import { picture, text } from './svg';

function drawOffer(product: Product, at: number, language: LanguageCode, ink: string): string {
  const name = fitText(inLanguage(product.name, language), 24, 310, 2);
  return [
    `<g transform="translate(${40 + (at % 2) * 370} ${170 + Math.floor(at / 2) * 470})">`,
    '<rect width="350" height="450" rx="20" fill="#fff"/>',
    `<g transform="translate(175 300) scale(.62) translate(-300 -500)">${drawPack(product.variants[0], `p${at}`)}</g>`,
    text(175, 352, product.brand.name, { size: 26, colour: ink, weight: 700 }),
    ...name.rows.map((words, row) => text(175, 388 + row * 32, words, { size: name.size, colour: '#4A6065' })),
    '</g>',
  ].join('');
}

/** A page of a catalogue: four products of a category under its name. */
export function drawCataloguePage(code: string, query: Record<string, string>): string | undefined {
  const category = categories.get(code);
  if (!category) return undefined;
  const language = Object.hasOwn(languageNames, query.language ?? '') ? (query.language as LanguageCode) : 'en';
  const { ink, ground } = lookOf(`category-${code}`);
  const all = products.filter(({ kind }) => pathTo(kind.category).some((one) => one.code === code));
  const shown = all.filter((_, at) => at % Math.max(1, Math.floor(all.length / 4)) === 0).slice(0, 4);
  return picture(
    800,
    1130,
    [
      `<rect width="800" height="1130" fill="${ground[0]}"/><rect width="800" height="130" fill="${ground[1]}"/>`,
      text(40, 84, inLanguage(category.name, language), { size: 54, colour: ink, weight: 700, anchor: 'start' }),
      ...shown.map((product, at) => drawOffer(product, at, language, ink)),
    ].join(''),
  );
}

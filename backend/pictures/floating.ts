import { findVariant, products } from '../shop/products';
import { packs } from './shapes';
import { picture, roundLight, text } from './svg';

/** A small advertisement that floats over a page: words on a pill, and a product that sticks out of it. */
export function drawFloating(name: string, { title = '', line = '' }: Record<string, string>): string {
  const code = products.find(({ department }) => department === name)?.variants[0].code;
  const { product } = findVariant(code) ?? {};
  const pack = packs[product?.kind.shape ?? 'jar'];
  const [pale = '#FFFFFF', accent = '#F2B84B'] = product?.flavour.colours ?? [];
  const size = Math.min(34, 400 / Math.max(title.length, 10));
  return picture(
    340,
    150,
    `<defs>${roundLight('body', pale)}${roundLight('cap', accent)}</defs>` +
      '<rect x="4" y="44" width="332" height="88" rx="44" fill="#16142A" opacity=".12"/>' +
      '<rect x="4" y="38" width="332" height="88" rx="44" fill="#1B1464"/><circle cx="60" cy="82" r="38" fill="#35CCC0"/>' +
      `<g transform="translate(2 8) scale(.2)">${pack.draw({ body: 'url(#body)', cap: 'url(#cap)', ink: '#1B1464', colour: accent })}</g>` +
      text(112, 80, title, { size, colour: '#FFFFFF', weight: 600, anchor: 'start' }) +
      text(112, 106, line, { size: 17, colour: '#A8EDE6', anchor: 'start' }),
  );
}

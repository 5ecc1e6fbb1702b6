import { inLanguage } from '../shop/languages';
import { findVariant, type Variant } from '../shop/products';
import { packs } from './shapes';
import { lines, picture, roundLight, shade, text } from './svg';

const size = 600;

/** Text on a pack: the brand, what it is, and how much. */
function label({ product, size: amount, shade: colour }: Variant, ink: string): string {
  const { x, y, width } = packs[product.kind.shape].label;
  const { name } = product.brand;
  const brandSize = Math.min(30, (width * 1.55) / name.length);
  const kind = lines(inLanguage(product.kind.name, 'en'), Math.max(9, Math.round(width / 9)));
  const flavour = inLanguage(product.flavour.words[0] ?? product.kind.name, 'en');
  const small = Math.min(15, width / 8);
  const rows = [flavour, ...kind.slice(0, 3), amount ?? (colour ? inLanguage(colour.name, 'en') : '')];
  return (
    text(x, y, name, { size: brandSize, colour: ink, weight: 600, spacing: 0.5 }) +
    rows.map((row, at) => text(x, y + 26 + at * (small + 5), row, { size: small, colour: ink })).join('')
  );
}

/** A product in front of nothing, beside what it is made of, or from behind. */
export function drawPackshot(name: string): string | undefined {
  const [code, view] = name.split('-');
  const variant = findVariant(code);
  if (!variant) return undefined;
  const { product, shade: tone } = variant;
  const pack = packs[product.kind.shape];
  const [pale, accent] = product.flavour.colours;
  const [ink, capColour] = product.brand.colours;
  const colour = tone?.hex ?? accent;
  const dark = ['lipstick', 'pencil', 'compact', 'flacon'].includes(product.kind.shape);
  const bodyColour = dark ? ink : pale;
  const defs = `<defs>${roundLight('body', bodyColour)}${roundLight('cap', dark ? capColour : ink)}<radialGradient id="floor"><stop offset="0" stop-color="#000" stop-opacity=".22"/><stop offset="1" stop-color="#000" stop-opacity="0"/></radialGradient></defs>`;
  const onBody =
    product.kind.shape === 'pencil' || product.kind.shape === 'brush'
      ? ink
      : dark && product.kind.shape !== 'compact'
        ? '#FFFFFF'
        : shade(ink, -0.1);

  const scene =
    view === 'side'
      ? `<rect width="${size}" height="${size}" fill="${shade(pale, 0.2)}"/><circle cx="430" cy="190" r="150" fill="${shade(accent, 0.72)}"/><circle cx="130" cy="440" r="70" fill="${shade(accent, 0.6)}"/><rect y="480" width="${size}" height="120" fill="${shade(accent, 0.78)}"/>`
      : `<rect width="${size}" height="${size}" fill="#FFFFFF"/>`;
  const back = [0, 1, 2, 3, 4, 5, 6]
    .map(
      (row) =>
        `<rect x="${pack.label.x - pack.label.width * 0.4}" y="${pack.label.y - 14 + row * 14}" width="${pack.label.width * (row % 3 === 2 ? 0.5 : 0.8)}" height="5" rx="2" fill="${onBody}" opacity=".45"/>`,
    )
    .join('');
  return picture(
    size,
    size,
    `${defs}${scene}<g transform="translate(-45 -35) scale(1.15)"><ellipse cx="300" cy="503" rx="${pack.shadow * 1.25}" ry="16" fill="url(#floor)"/>` +
      pack.draw({ body: 'url(#body)', cap: 'url(#cap)', ink, colour }) +
      (view === 'back' ? back : label(variant, onBody)) +
      '</g>',
  );
}

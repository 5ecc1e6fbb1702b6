import { inLanguage } from '../shop/languages';
import { findVariant, type Variant } from '../shop/products';
import { packs } from './shapes';
import { lines, picture, roundLight, shade, text } from './svg';

const size = 600;

/** Text on a pack: the brand, the product, and the size. */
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

/** Lines of small print on the back of a pack. */
function smallPrint({ product }: Variant, ink: string): string {
  const { x, y, width } = packs[product.kind.shape].label;
  const line = (row: number) =>
    `<rect x="${x - width * 0.4}" y="${y - 14 + row * 14}" width="${width * (row % 3 === 2 ? 0.5 : 0.8)}" height="5" rx="2" fill="${ink}" opacity=".45"/>`;
  return [0, 1, 2, 3, 4, 5, 6].map(line).join('');
}

/**
 * A product with its shadow, on 600 x 600 and standing on the line y = 500. `id` keeps the gradients of several apart.
 */
export function drawPack(variant: Variant, id: string, print = label): string {
  const { product, shade: tone } = variant;
  const { shape } = product.kind;
  const [pale, accent] = product.flavour.colours;
  const [ink, capColour] = product.brand.colours;
  const isDark = ['lipstick', 'pencil', 'compact', 'flacon'].includes(shape);
  const floor = `<radialGradient id="${id}floor"><stop offset="0" stop-color="#000" stop-opacity=".22"/><stop offset="1" stop-color="#000" stop-opacity="0"/></radialGradient>`;
  const isLabelDark = shape === 'lipstick' || shape === 'flacon';
  return (
    `<defs>${roundLight(`${id}body`, isDark ? ink : pale)}${roundLight(`${id}cap`, isDark ? capColour : ink)}${floor}</defs>` +
    `<ellipse cx="300" cy="503" rx="${packs[shape].shadow * 1.25}" ry="16" fill="url(#${id}floor)"/>` +
    packs[shape].draw({ body: `url(#${id}body)`, cap: `url(#${id}cap)`, ink, colour: tone?.hex ?? accent }) +
    print(variant, isLabelDark ? '#FFFFFF' : shade(ink, -0.1))
  );
}

/** The member card is sold like a product. From behind it shows its barcode. */
function memberCard(view?: string): string {
  const bars = [...Array(46).keys()].map(
    (at) => `<rect x="${186 + at * 5}" y="330" width="${1 + ((at * 7) % 3)}" height="52"/>`,
  );
  const front =
    '<g clip-path="url(#card)" fill="#FFFFFF" opacity=".14"><circle cx="470" cy="190" r="130"/><circle cx="360" cy="120" r="80"/></g>' +
    text(110, 245, 'tolvary', { size: 44, colour: '#FFFFFF', weight: 700, anchor: 'start' }) +
    text(110, 400, '9932 0000 1001', { size: 26, colour: '#FFFFFF', anchor: 'start', spacing: 2 });
  const back = `<rect x="70" y="205" width="460" height="52" fill="#0C333A"/><rect x="166" y="312" width="268" height="88" rx="8" fill="#FFFFFF"/><g fill="#0C333A">${bars.join('')}</g>`;
  return (
    '<clipPath id="card"><rect x="70" y="165" width="460" height="290" rx="26"/></clipPath>' +
    '<rect x="70" y="173" width="460" height="290" rx="26" opacity=".12"/><rect x="70" y="165" width="460" height="290" rx="26" fill="#00756D"/>' +
    (view === 'back' ? back : front)
  );
}

/** A product on a transparent background, beside its ingredients, or from behind. */
export function drawPackshot(name: string): string | undefined {
  const [code, view] = name.split('-');
  const variant = findVariant(code);
  if (!variant) return undefined;
  const [pale, accent] = variant.product.flavour.colours;
  const scene =
    view === 'side'
      ? `<rect width="${size}" height="${size}" fill="${shade(pale, 0.2)}"/><circle cx="430" cy="190" r="150" fill="${shade(accent, 0.72)}"/><circle cx="130" cy="440" r="70" fill="${shade(accent, 0.6)}"/><rect y="480" width="${size}" height="120" fill="${shade(accent, 0.78)}"/>`
      : `<rect width="${size}" height="${size}" fill="#FFFFFF"/>`;
  if (variant.product.traits.isMemberCard) return picture(size, size, scene + memberCard(view));
  const pack = drawPack(variant, '', view === 'back' ? smallPrint : label);
  return picture(size, size, `${scene}<g transform="translate(-45 -35) scale(1.15)">${pack}</g>`);
}

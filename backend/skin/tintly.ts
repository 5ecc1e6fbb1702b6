import { products } from '../shop/products';

// An occasion, the range that its colours come from, and which shades of that range.
const occasions = [
  ['everyday', 'lips', [3, 2, 1, 5]],
  ['work', 'blush', [0, 1, 2]],
  ['date', 'lips', [0, 4, 1, 2]],
  ['party', 'eyes', [2]],
] as const;

/** The colours that a member picked in the try-on, by occasion, each with the products that come in it. */
export const tintlyEvents = () =>
  occasions.map(([type, range, shades]) => ({
    type,
    colors: shades.map((at) => {
      const variants = products.flatMap(({ kind, variants }) => (kind.shades === range && variants[at]) || []);
      return { colorCode: variants[0]?.shade?.hex, productCodes: variants.slice(0, 3).map(({ code }) => code) };
    }),
  }));

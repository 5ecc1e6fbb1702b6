import { lookup } from '../lookup';
import { type Category, mainCategories, pathTo } from './categories';
import { isGiftSet } from './kinds';
import { type Product, products } from './products';

/** The whole shop, best sellers first. */
export const best = [...products].sort((a, b) => a.rank - b.rank);

/** Those of a category, or of the whole shop. */
export const bestOf = (category: Category | undefined): Product[] =>
  category ? best.filter(({ kind }) => pathTo(kind.category).includes(category)) : best;

/** Presents are searched for, and some products cannot simply be added to the bag. */
const isRecommended = ({ variants, traits, kind }: Product) =>
  variants[0].stock > 5 &&
  !isGiftSet(kind) &&
  !(traits.prescription || traits.preOrder || traits.approved || traits.adultOnly || traits.subscription === 'only');

/** Those that other strips of the home page show: the rankings, the most reviewed products and the new ones. */
const shownElsewhere = new Set([
  ...mainCategories.flatMap((category) => bestOf(category).slice(0, 10)),
  ...[...products].sort((a, b) => b.reviews - a.reviews).slice(0, 20),
  ...products.filter(({ traits }) => traits.isNew),
]);

/** The other products, one of each main category after another. */
const mixed = (() => {
  const shelves = mainCategories.map((category) =>
    bestOf(category).filter((one) => isRecommended(one) && !shownElsewhere.has(one)),
  );
  const rows = Array.from({ length: Math.max(...shelves.map(({ length }) => length)) }, (_, at) => at);
  return rows.flatMap((row) => shelves.flatMap((shelf) => shelf[row] ?? []));
})();

/** Ten products for a shopper about whom nothing is known. Each place of the app has its own ten. */
export const forAnybody = (place: number): Product[] => mixed.slice(place * 10, place * 10 + 10);

/** The places of `forAnybody`. */
export const places = { home: 0, browsing: 1, bag: 2, search: 3 };

/** Where a shopper looks next once a main category has nothing else to offer. */
const neighbours = lookup<Record<string, string>>({
  skincare: 'makeup',
  makeup: 'skincare',
  hair: 'body',
  body: 'hair',
  baby: 'body',
  vitamins: 'health',
  health: 'vitamins',
  personal: 'body',
  men: 'hair',
  devices: 'skincare',
  fragrance: 'body',
});

/** Begins elsewhere in the list for each product, so that neighbours on the shelf do not recommend the same. */
function turned(list: Product[], { code }: Product): Product[] {
  const from = list.length > 0 ? ((Number(code.replace(/\D/g, '')) / 20) * 3) % list.length : 0;
  return [...list.slice(from), ...list.slice(0, from)];
}

/** What the strips of a product's page show. No product is in two of them, nor in that of the shopper's browsing. */
export function relatedProducts(product: Product) {
  const browsed = new Set(forAnybody(places.browsing));
  const others = best.filter((one) => one !== product && isRecommended(one) && !browsed.has(one));
  const group = product.kind.category.parent;
  const ofGroup = others.filter(({ kind }) => kind.category.parent === group);
  const ofKind = ofGroup.filter(({ kind }) => kind === product.kind);
  const inDepartment = others.filter((one) => one.department === product.department && !ofGroup.includes(one));
  const beside = others.filter(({ department }) => department === neighbours[product.department]);
  const companions = [...turned(inDepartment, product), ...turned(beside, product)];
  // A toothbrush goes with toothpaste, a shampoo with a conditioner.
  const [partner = companions.shift(), ...ofOtherKinds] = turned(
    ofGroup.filter(({ kind }) => kind !== product.kind),
    product,
  );
  // Two products to take in its place are enough; the others of the shelf go with it.
  const besides = Math.min(4, Math.max(0, ofKind.length + ofOtherKinds.length - 2));
  const alike = [...ofKind, ...ofOtherKinds.slice(besides)].slice(0, 8);
  return {
    /** To take in its place. Where the shelf has nothing else, the department helps out. */
    alike: alike.length > 0 ? alike : companions.splice(0, 2),
    /** To take as well. */
    together: partner ? [partner] : [],
    complementary: [...ofOtherKinds.slice(0, besides), ...companions.slice(0, 4)],
    more: companions.slice(4, 14),
  };
}

import { lookup } from '../lookup';
import { brands } from '../shop/brands';
import { categories, pathTo } from '../shop/categories';
import { type Product, products } from '../shop/products';
import { shade } from './svg';

/** The look of a banner: its text colour, its background from light to strong, and its products. */
export interface Look {
  ink: string;
  ground: readonly [string, string];
  shown: Product[];
  /** The default text. */
  title?: string;
}

const colours = {
  peach: { ink: '#5C1033', ground: ['#FFE9D6', '#FF9FB2'] },
  sun: { ink: '#5E2F00', ground: ['#FFF6C2', '#FFC145'] },
  orchid: { ink: '#48104F', ground: ['#FCE4F6', '#DFA0EC'] },
  sky: { ink: '#0C3260', ground: ['#E2F4FF', '#8CC8F7'] },
  leaf: { ink: '#12432A', ground: ['#EEFAD7', '#93DBA4'] },
} as const;
type Colour = keyof typeof colours;

/** Campaigns by their code: their colour, and the category that their products come from. */
const campaigns = lookup<Record<string, [Colour, category: string]>>({
  glow: ['peach', 'serums'],
  sun: ['sun', 'suncare'],
  lips: ['orchid', 'lips'],
  family: ['sky', 'baby'],
  wellness: ['leaf', 'vitamins'],
  express: ['sun', 'personal'],
  notwell: ['leaf', 'health'],
  tonight: ['orchid', 'makeup'],
});

/** Three products that look different, if possible. */
function threeOf(all: Product[]): Product[] {
  const differing = new Map(all.map((product) => [product.kind.shape, product]));
  return [...new Set([...differing.values(), ...all])].slice(0, 3);
}

const productsOf = (code: string) =>
  products.filter(({ kind }) => pathTo(kind.category).some((category) => category.code === code));

/**
 * The look of "brand-B101", "brand-B101-masks", "category-hair" or "glow-tile". Any other name has one too, which is
 * always the same.
 */
export function lookOf(name: string): Look {
  const [kind = '', code = '', group = ''] = name.split('-');
  const brand = kind === 'brand' ? brands.find((one) => one.code === code) : undefined;
  if (brand) {
    const [ink, accent] = brand.colours;
    const isGroup = categories.has(group);
    const shown = threeOf((isGroup ? productsOf(group) : products).filter((product) => product.brand === brand));
    return { ink, ground: [shade(accent, 0.8), shade(accent, 0.3)], shown, title: isGroup ? undefined : brand.name };
  }
  const seed = [...name].reduce((sum, letter) => sum + letter.charCodeAt(0), 0);
  const names = Object.keys(colours) as Colour[];
  const [colour, category] = campaigns[kind] ?? campaigns[code] ?? [names[seed % names.length] ?? 'peach', code];
  const fitting = categories.has(category) ? productsOf(category) : products.filter((_, at) => (at + seed) % 11 === 0);
  return { ...colours[colour], shown: threeOf(fitting) };
}

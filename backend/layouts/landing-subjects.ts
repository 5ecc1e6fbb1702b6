import { lookup } from '../lookup';
import { notFound } from '../refusal';
import { type Brand, brands } from '../shop/brands';
import { type Category, categories, pathTo } from '../shop/categories';
import type { Text } from '../shop/languages';
import { type Product, products, suppliers } from '../shop/products';
import { type Campaign, campaigns } from './campaigns';
import { landingTexts as words } from './landing-texts';

/** What one banner advertises. Its code names the picture. */
export type Theme = Campaign;

/** The subject of a landing page. */
export interface Subject {
  kind: 'brand' | 'category' | 'promotion';
  code: string;
  name: Text;
  /** The best sellers first. */
  products: Product[];
  /** The link to all its products. */
  all: Pick<Campaign, 'path' | 'id'>;
  /** Its own banner, and one for each group of its products. */
  lead: Theme;
  groups: Theme[];
  brand?: Brand;
}

const best = [...products].sort((one, other) => one.rank - other.rank);
const isIn = ({ kind }: Product, code: string) => pathTo(kind.category).some((one) => one.code === code);
const everywhere = (name: string): Text => [name, name, name, name, name];
const search = (facets: string) => ({ path: 'SEARCH', id: `:mostRelevant${facets}` });

/** Banners for the first groups of the products. */
function groupsOf(own: Product[], theme: (group: string) => Omit<Theme, 'title'>): Theme[] {
  const groups = new Set(own.flatMap(({ kind }) => kind.category.parent ?? []));
  return [...groups].slice(0, 3).map(({ code, name }) => ({ ...theme(code), title: name }));
}

const wholeGroup = (code: string) => ({ code: `category-${code}`, path: 'C', id: code, line: words.discover });

function ofBrand(brand: Brand): Subject {
  const own = best.filter((product) => product.brand === brand);
  const facet = `:productBrandCode:${brand.code}`;
  const [code, name, all] = [`brand-${brand.code}`, everywhere(brand.name), search(facet)];
  return {
    kind: 'brand',
    code: brand.code,
    name,
    products: own,
    all,
    brand,
    lead: { code, ...all, title: name, line: words.discover },
    groups: groupsOf(own, (group) => ({
      code: `${code}-${group}`,
      ...search(`${facet}:category:${group}`),
      line: name,
    })),
  };
}

function ofCategory({ code, name }: Category): Subject {
  const own = best.filter((product) => isIn(product, code));
  const all = search(`:category:${code}`);
  return {
    kind: 'category',
    code,
    name,
    products: own,
    all,
    lead: { code: `category-${code}`, ...all, title: name, line: words.newIn },
    groups: groupsOf(own, wholeGroup),
  };
}

function ofSupplier(code: string, supplierName: string): Subject {
  const own = best.filter(({ traits }) => traits.supplier === code);
  const [name, all] = [everywhere(supplierName), search(`:supplierName:${code}`)];
  const lead = { code: `category-${own[0]?.kind.category.code}`, ...all, title: name, line: words.discover };
  return { kind: 'category', code, name, products: own, all, lead, groups: groupsOf(own, wholeGroup) };
}

/** The categories that each campaign advertises. */
const advertised = lookup<Record<string, string[]>>({
  glow: ['serums', 'masks', 'moisturisers', 'toners'],
  sun: ['suncare', 'moisturisers', 'bodycare'],
  lips: ['lips', 'face', 'eyes'],
  family: ['bath', 'hairwash', 'diapers', 'oral'],
  wellness: ['daily', 'supplements', 'firstaid'],
});

function ofCampaign(campaign: Campaign): Subject {
  const codes = advertised[campaign.code] ?? ['skincare'];
  const own = codes.flatMap((code) => best.filter((product) => isIn(product, code)));
  const all = { path: 'C', id: codes[0] ?? '' };
  return {
    kind: 'promotion',
    code: campaign.id,
    name: campaign.title,
    products: own,
    all,
    lead: { ...campaign, ...all },
    groups: groupsOf(own, wholeGroup),
  };
}

/** Pages that the app opens without a code, and one for developers: they are about the first campaign. */
const general = /^$|^(Brand|Category|Promotion)LandingPage$|^promo-placeholders$/;

/** By its code, or a brand by its name or path, or a supplier by its path. */
export function subjectOf(code: string): Subject {
  const category = categories.get(code);
  if (category) return ofCategory(category);
  const supplier = Object.entries(suppliers).find(([id]) => code === id || code.startsWith(`/all-suppliers/s/${id}/`));
  if (supplier) return ofSupplier(supplier[0], supplier[1].name);
  const brand = brands.find((one) => code.includes(one.code) || code === one.name);
  if (brand) return ofBrand(brand);
  const campaign = campaigns.find(({ id }) => code.includes(id)) ?? (general.test(code) ? campaigns[0] : undefined);
  if (!campaign) throw notFound('Page');
  return ofCampaign(campaign);
}

import type { Call } from '../call';
import { lookup } from '../lookup';
import { brands } from '../shop/brands';
import { categories, pathTo } from '../shop/categories';
import { findCoupon, isForProduct } from '../shop/coupons';
import { isDevice } from '../shop/kinds';
import { currentPrice, runningSale } from '../shop/prices';
import { type Product, suppliers } from '../shop/products';
import { offers, searchTexts } from '../shop/texts';
import { asksForRewards, codesOf, type Pair, readRange, type SearchQuery, writeQuery } from './query';

interface Facet {
  /** The values of a product; a filter keeps the products that have one of the chosen ones. */
  values(product: Product, call: Call): string[];
  /** How a value is shown. Without it the filter works but is not offered. */
  label?(value: string, call: Call): string;
  /** Values that are bounds of a range: the first and the last are offered. */
  range?: boolean;
  /** Only offered in searches for rewards. */
  isForRewards?: boolean;
}

const yes = (is: boolean | undefined) => [String(Boolean(is))];
const available = (call: Call, product: Product) => product.variants.some((variant) => call.shop.limitOf(variant) > 0);
const offerOf = ({ offer, markdown, flashSale }: Product, call: Call) =>
  [offer, markdown ? 'markdown' : undefined, flashSale === runningSale(call.shop) ? 'flashSale' : undefined].filter(
    (code) => code !== undefined,
  );
/** Links contain a supplier's code or name. */
const supplierOf = ({ traits: { supplier } }: Product) =>
  supplier ? [supplier, suppliers[supplier as keyof typeof suppliers].name] : [];

const facets = lookup<Record<string, Facet>>({
  category: {
    values: ({ kind }) => pathTo(kind.category).map(({ code }) => code),
    label: (code, call) => {
      const category = categories.get(code);
      return category
        ? pathTo(category)
            .map(({ name }) => call.text(name))
            .join('> ')
        : code;
    },
  },
  masterBrandName: {
    values: ({ brand }) => [brand.code],
    label: (code) => brands.find((brand) => brand.code === code)?.name ?? code,
  },
  priceValue: {
    values: (product, call) => [String(listPrice(product, call))],
    label: (value) => value,
    range: true,
  },
  ovraMemRedemptionPoints: {
    values: ({ traits }) => (traits.points ? [String(traits.points)] : []),
    label: (value) => value,
    range: true,
    isForRewards: true,
  },
  promotionTagCodes: {
    values: offerOf,
    label: (code, { text }) => text(offers[code] ?? [code, code, code, code, code]),
  },
  isInStock: { values: (product, call) => yes(available(call, product)), label: (value) => value },
  isStorePickupAllowed: { values: ({ traits }) => yes(!traits.supplier), label: (value) => value },
  isConveniencePickupAllowed: {
    values: ({ traits, kind }, { market }) => (market.id === 'tvytw' ? yes(!traits.supplier && !isDevice(kind)) : []),
    label: (value) => value,
  },
  averageRating: {
    values: ({ rating }) => [5, 4, 3, 2, 1].filter((stars) => rating >= stars - 0.25).map(String),
    label: (value) => value,
  },

  code: { values: ({ code, variants }) => [code, ...variants.map((variant) => variant.code)] },
  allPromotionCodes: { values: offerOf },
  supplierName: { values: supplierOf },
  ovraIsPointRedemption: { values: ({ traits }) => yes(traits.points !== undefined) },
  isSDD: { values: ({ traits }) => yes(traits.supplier !== undefined) },
});

/** Aliases of the filters. */
const aliases = lookup<Record<string, string>>({
  brand: 'masterBrandName',
  productBrandCode: 'masterBrandName',
  inStockFlag: 'isInStock',
  allCategories: 'category',
});
const facetOf = (key: string) => facets[aliases[key] ?? key];

/** A category chosen inside another one narrows it. */
const narrowest = (codes: string[]) =>
  codes.filter((code) => !codes.some((other) => other !== code && isInside(other, code)));
const isInside = (code: string, outer: string) => {
  const category = categories.get(code);
  return !!category && pathTo(category).some((one) => one.code === outer);
};

function accepts(product: Product, key: string, wanted: string[], call: Call): boolean {
  // A code without a coupon is a voucher's, which is valid for everything.
  if (key === 'redeemDigitalCoupon') {
    return wanted.map(findCoupon).some((coupon) => !coupon || isForProduct(coupon, product));
  }
  const facet = facetOf(key);
  // Filters by fields of other backends, such as the store of an express search, keep every product.
  if (!facet) return true;
  const values = facet.values(product, call);
  if (facet.range) {
    return values.some((value) =>
      wanted.some((range) => {
        const [from, to] = readRange(range);
        return Number(value) >= from && Number(value) <= to;
      }),
    );
  }
  const plain = (key === 'category' ? narrowest(wanted) : wanted)
    .flatMap((value) => (key === 'code' ? codesOf(value) : value.split(',')))
    .map((value) => value.toLowerCase());
  return values.some((value) => plain.includes(value.toLowerCase()));
}

/** Values of one filter are joined by "or", filters by "and". */
export function keep(product: Product, pairs: Pair[], call: Call): boolean {
  const keys = [...new Set(pairs.map(({ key }) => key))];
  return keys.every((key) =>
    accepts(
      product,
      key,
      pairs.filter((pair) => pair.key === key).map(({ value }) => value),
      call,
    ),
  );
}

const toggle = (query: SearchQuery, pair: Pair): string => {
  const others = query.pairs.filter(({ key, value }) => key !== pair.key || value !== pair.value);
  return writeQuery({ ...query, pairs: others.length < query.pairs.length ? others : [...others, pair] });
};

/** Categories are offered level by level: the top ones, then those inside the chosen one. */
const isOffered = (code: string, chosen: string[]) => {
  const parent = categories.get(code)?.parent;
  return !parent || chosen.includes(parent.code);
};

/**
 * The filters for the products found. A filter's counts ignore its own choice, so that a second brand can be added to
 * the first and a price range can be widened again.
 */
export function facetRecords(candidates: Product[], query: SearchQuery, call: Call) {
  const isForRewards = call.query.ovraIsPointRedemption === 'true' || asksForRewards(query);
  return Object.entries(facets).flatMap(([code, facet]) => {
    if (!facet.label || (facet.isForRewards && !isForRewards)) return [];
    const chosen = query.pairs.filter(({ key }) => key === code).map(({ value }) => value);
    const pairs = code === 'category' ? query.pairs : query.pairs.filter(({ key }) => key !== code);
    const counts = new Map<string, number>();
    for (const product of candidates.filter((one) => keep(one, pairs, call))) {
      for (const value of facet.values(product, call)) counts.set(value, (counts.get(value) ?? 0) + 1);
    }
    let entries = [...counts];
    if (code === 'category') entries = entries.filter(([value]) => isOffered(value, chosen));
    if (facet.range) {
      entries.sort(([a], [b]) => Number(a) - Number(b));
      entries = entries.length > 1 ? entries.filter((_, at) => at === 0 || at === entries.length - 1) : entries;
    } else if (code === 'averageRating') entries.sort(([a], [b]) => Number(b) - Number(a));
    else entries.sort(([, a], [, b]) => b - a);
    const name = call.text(searchTexts[code] ?? [code, code, code, code, code]);
    const values = entries.map(([value, count]) => ({
      code: value,
      name: facet.label?.(value, call),
      count,
      selected: chosen.includes(value),
      query: { query: { value: toggle(query, { key: code, value }) } },
    }));
    return values.length > 0 ? [{ code, name, displayName: name, values }] : [];
  });
}

export const breadcrumbs = (query: SearchQuery, call: Call) =>
  query.pairs.flatMap(({ key, value }) => {
    const label = facetOf(key)?.label;
    if (!label) return [];
    const name = call.text(searchTexts[aliases[key] ?? key] ?? [key, key, key, key, key]);
    return [{ facetCode: key, facetName: name, facetValueName: label(value, call).split('> ').at(-1) }];
  });

/** The price on the product's tile, by which lists are sorted and filtered. */
export const listPrice = (product: Product, call: Call) =>
  currentPrice(product.variants[0], call.market, runningSale(call.shop));

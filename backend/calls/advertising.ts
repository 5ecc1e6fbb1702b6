import type { AdPlacements } from '@/records/advertisement';
import type { Call, Calls } from '../call';
import { findProducts } from '../search/search';
import { type Product, products } from '../shop/products';

/** The tracking addresses for when an ad or one of its products is shown, tapped or bought. */
function beacons(call: Call, ad: string, events: string[]) {
  const url = (event: string) => `${call.origin}/medias/icons/beacon.svg?ad=${ad}&event=${event}`;
  return Object.fromEntries(events.map((event) => [`On${event}Beacon`, url(event)]));
}

function ad(call: Call, format: string, sold: Product[]) {
  const id = `${format}-${call.query['event-type']}`;
  return {
    format,
    ...beacons(call, id, ['Load', 'View', 'Click', 'FileClick', 'BundleBasketChange']),
    products: sold.map(({ code }) => ({
      ProductId: code.replace('BP_', ''),
      ...beacons(call, `${id}-${code}`, ['BasketChange', 'Click', 'Load', 'View', 'Wishlist']),
    })),
  };
}

/** Brands pay to have their new products shown beside search results. */
function placements(call: Call): AdPlacements['placements'] {
  const { keywords, category } = call.query;
  const wanted = keywords ?? (category && `:mostRelevant:category:${category.split('>').at(-1)}`);
  if (!wanted) return [];
  const { found } = findProducts(wanted, call);
  const departments = new Set(found.map(({ department }) => department));
  const sold = products
    .filter((one) => one.traits.isNew && departments.has(one.department) && !found.slice(0, 20).includes(one))
    .slice(0, 4);
  if (sold.length === 0) return [];
  return [
    { 'list-top': [ad(call, 'custom_tolvarycustomfs', sold.slice(0, 2))] },
    { 'list-grid': [ad(call, 'sponsored_products', sold.slice(2))] },
  ];
}

export const advertisingCalls = {
  CriteoContentApi: (call) => ({ placements: placements(call) }),
} satisfies Calls;

import type { ColourEvent } from '@/analytics/tintly-logger';
import type { Call } from '../call';
import { Refusal } from '../refusal';
import { hotLooks } from '../shop/hot-looks';
import { findVariant, products, type Variant } from '../shop/products';
import { dayOf } from './history';

/** The occasion for a range of shades. */
const occasions: Partial<Record<string, string>> = { lips: 'date', blush: 'work', eyes: 'party', liner: 'party' };
const occasionOf = ({ product }: Variant) => occasions[product.kind.shades ?? ''] ?? 'everyday';

const inShade = (range: string, at: number) =>
  products.flatMap(({ kind, variants }) => (kind.shades === range && variants[at]) || []);

/** Mei's earlier choices: an occasion, the range of its colours, and the chosen shades. */
const earlierPicks = (
  [
    ['everyday', 'lips', [3, 2, 1, 5]],
    ['work', 'blush', [0, 1, 2]],
    ['date', 'lips', [0, 4, 1, 2]],
    ['party', 'eyes', [2]],
  ] as const
).flatMap(([type, range, shades]) =>
  shades.flatMap((at) =>
    inShade(range, at)
      .slice(0, 1)
      .map((variant) => ({ type, variant })),
  ),
);

/** Stores what a member tries on, which the app reports in batches. */
export function keepColourEvents({ shop, member, body }: Call) {
  if (!member) throw new Refusal('E1001', 'Only the colours of members are kept');
  if (!Array.isArray(body.events)) throw new Refusal('E400', 'The events are missing');
  const events: ColourEvent[] = body.events;
  shop.colourEvents.unshift(...events.map((event) => ({ ...event, owner: member.uid, date: shop.now() })).reverse());
  return {};
}

const grouped = <Item, Key>(items: Item[], keyOf: (item: Item) => Key) =>
  [...new Set(items.map(keyOf))].map((key) => [key, items.filter((item) => keyOf(item) === key)] as const);

/** Newest first. */
const eventsOf = ({ shop, member }: Call, name: string) =>
  shop.colourEvents.filter(({ owner, event }) => owner === member?.uid && event === name);

/** The member's colours by occasion, the latest first; null before the first try-on. */
export function tintlyResult(call: Call, hasPickedBefore: boolean) {
  const tried = eventsOf(call, 'AR_pdp');
  const picks = [
    ...tried
      .flatMap(({ param }) => findVariant(String(param.productCode)) ?? [])
      .map((variant) => ({ type: occasionOf(variant), variant })),
    ...(hasPickedBefore ? earlierPicks : []),
  ];
  if (picks.length === 0) return null;
  const events = grouped(picks, ({ type }) => type).map(([type, ofOccasion]) => ({
    type,
    colors: grouped(ofOccasion, ({ variant }) => variant.shade?.hex).map(([colorCode, ofColour]) => ({
      colorCode,
      productCodes: [...new Set(ofColour.map(({ variant }) => variant.code))],
    })),
  }));
  return { lastUpdated: dayOf(tried[0]?.date ?? new Date(Number(call.shop.now()) - 11 * 86_400_000)), events };
}

/** The ready-made looks that the member has tried. */
export const hotLookHistory = (call: Call, hasTriedBefore: boolean) =>
  [
    ...eventsOf(call, 'AR_hot_looks').map(({ param, date }) => ({ id: param.hotlookName, date })),
    ...(hasTriedBefore ? [{ id: hotLooks[1]?.id, date: call.shop.now() }] : []),
  ].map(({ id, date }) => ({ hotLookName: id, isBrowsed: true, isCrown: false, lastClickedTime: Number(date) }));

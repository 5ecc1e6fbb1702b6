import type { Product, Variant } from '../shop/products';
import type { Shop } from './shop';

const leftOut = [
  // Not what a shopper changes: sign-ins, codes, and what the shop sends out.
  ...['tokens', 'refreshTokens', 'loyaltyTokens', 'resetTokens', 'oneTimeCodes', 'outbox', 'openedAt'],
  // What the app just asks for again when an answer was lost: nobody uses the first ones.
  ...['tillCodes', 'foundationResults', 'skinAnalyses'],
];

/** What any look at a bag notes on it: the flash sale that its prices are from. */
const notedOnBags = 'flashSale';

/** Values that differ each time: dates, ids and the numbers of orders. */
const unique = /guest-[\w-]+|\b[\da-f]{8}-[\da-f-]{27}\b|\d{4}-\d\d-\d\d(?:T[\d:.]+Z?)?|\d{5,}/gi;

/**
 * Products are parts of the shop's tables, which refer to each other: their codes are enough. They are spaced, or they
 * would pass for numbers that differ each time.
 */
const isProduct = (value: unknown): value is Product | Variant =>
  typeof value === 'object' && value !== null && ('variants' in value || ('product' in value && 'stock' in value));

function plain(value: unknown): unknown {
  if (isProduct(value)) return [...value.code].join(' ');
  return value instanceof Map || value instanceof Set ? [...(value as Iterable<unknown>)] : value;
}

/**
 * Everything that shoppers have changed, as text: where it is the same in two shops, the same was done in both. Tests
 * compare a shop whose answers were lost with one that answered.
 */
export function shownState(shop: Shop): string {
  const parts = Object.entries(shop).filter(([name]) => !leftOut.includes(name));
  return JSON.stringify(
    Object.fromEntries(parts),
    (name, value) => (name === notedOnBags ? undefined : plain(value)),
    1,
  ).replace(unique, '#');
}

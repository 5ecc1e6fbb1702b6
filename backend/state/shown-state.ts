import type { Shop } from './shop';

const leftOut = [
  // Not what a shopper changes: sign-ins, and what the shop sends out.
  ...['tokens', 'refreshTokens', 'loyaltyTokens', 'outbox', 'openedAt'],
  // What the app just asks for again when an answer was lost: nobody uses the first ones.
  ...['tillCodes', 'foundationResults', 'skinAnalyses'],
];

/** Values that differ each time: dates, ids and the numbers of orders. */
const unique = /guest-[\w-]+|\b[\da-f]{8}-[\da-f-]{27}\b|\d{4}-\d\d-\d\d(?:T[\d:.]+Z?)?|\d{5,}/gi;

const plain = (value: unknown) =>
  value instanceof Map || value instanceof Set ? [...(value as Iterable<unknown>)] : value;

/** A product is a part of the shop's tables. Its code is spaced, or it would pass for a number that differs each time. */
const isOfTables = (name: string) => name === 'product' || name === 'variant';
const shown = (name: string, value: unknown) =>
  isOfTables(name) ? [...(value as { code: string }).code].join(' ') : plain(value);

/**
 * Everything that shoppers have changed, as text: where it is the same in two shops, the same was done in both. Tests
 * compare a shop whose answers were lost with one that answered.
 */
export function shownState(shop: Shop): string {
  const parts = Object.entries(shop).filter(([name]) => !leftOut.includes(name));
  return JSON.stringify(Object.fromEntries(parts), shown, 1).replace(unique, '#');
}
